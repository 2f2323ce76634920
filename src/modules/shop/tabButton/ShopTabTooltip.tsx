import { useEffect } from 'react';
import { Dimensions, Text, View } from 'react-native';
import { useFlag } from '../../../core/flags/useFlag';
import { EventTracking } from '../../../eventTracking/EventTracking';
import { useTranslation } from '../../../i18n/useTranslation';
import { Colors } from '../../../theme/Colors';
import { ThemedColors } from '../../../theme/ColorTokens';
import { ThemedFonts } from '../../../theme/Fonts';
import { Spacing } from '../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../theme/ThemedStyleSheet';
import { Tooltip } from '../../common/components/Tooltip';
import { Icon } from '../../common/icons/Icon';
import { useGetIsCohort4BEnabled } from '../shared/useGetIsCohort4BEnabled';
import { useIsEligibleForShops } from '../shared/useIsEligibleForShops';
import { useStoreSettings } from '../shared/useStoreSettings';
import { ShopPicture } from './ShopPicture';
import { tooltipTexts } from './tooltipTexts';

/** On a wide screen the card stays as wide as on a large phone. */
const width = Math.min(430, Dimensions.get('window').width);

/** Stands above the shop's tab and advertises the next step towards a shop. */
export function ShopTabTooltip({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const badge = useStoreSettings().settings?.onboardingTabBadge;
  const texts = tooltipTexts(badge, useCanApply());
  const bannerName = texts?.bannerName;

  useEffect(() => {
    if (badge && bannerName) EventTracking.trackEvent('ShopBannerViewed', { bannerName });
  }, [badge, bannerName]);

  if (!texts) return null;
  return (
    <Tooltip
      height={width / 3}
      width={width - 20}
      xOffset={80}
      right={-0.65 * width}
      top={-160}
      tipDirection="down"
      onDismiss={onDismiss}
    >
      <View style={styles.content}>
        <View style={styles.texts}>
          <View style={styles.heading}>
            <View style={styles.icon}>
              <Icon name="shop" size={Spacing.L} color={ThemedColors.buttonPrimaryFilledOnBackground} />
            </View>
            <Text numberOfLines={1} style={styles.title}>
              {t(texts.title)}
            </Text>
          </View>
          <Text style={styles.description}>{t(texts.description)}</Text>
        </View>
        <View style={styles.picture}>
          <ShopPicture />
        </View>
      </View>
    </Tooltip>
  );
}

function useCanApply(): boolean {
  const isInvited = useGetIsCohort4BEnabled();
  const hasStore = useFlag('mobile_store_enabled');
  const isEligible = useIsEligibleForShops({ skip: !isInvited || hasStore });
  return isInvited && !hasStore && isEligible;
}

const themedStyles = ThemedStyleSheet.create({
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacing.MD,
    backgroundColor: Colors.Hydrangea,
  },
  texts: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: Spacing.SM },
  icon: { marginRight: Spacing.SMD },
  title: {
    ...ThemedFonts.H1,
    lineHeight: 26,
    flexShrink: 1,
    color: ThemedColors.buttonPrimaryFilledOnBackground,
  },
  description: {
    ...ThemedFonts.LinkBlockURL,
    maxWidth: 200,
    color: ThemedColors.buttonPrimaryFilledOnBackground,
  },
  picture: { width: '30%', aspectRatio: 1 },
});
