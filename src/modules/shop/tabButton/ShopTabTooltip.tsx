import { useEffect } from 'react';
import { Pressable, Text, useWindowDimensions, View, type GestureResponderEvent } from 'react-native';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Tooltip } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useCanApplyToShops } from '../shared/useCanApplyToShops';
import { useHintTurn } from '../shared/useHint';
import { useShopSettings } from '../shared/useShopSettings';
import { ShopPicture } from './ShopPicture';
import { tooltipTexts } from './tooltipTexts';

type Props = { onPress: (event: GestureResponderEvent) => void; onDismiss: () => void };

/** The tooltip above the Shop tab that promotes the next step in setting up a shop. */
export default function ShopTabTooltip({ onPress, onDismiss }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { width, fontScale } = useWindowDimensions();
  const { onboardingTabBadge: badge } = useShopSettings();
  const texts = tooltipTexts(badge, useCanApplyToShops());
  const bannerName = texts?.bannerName;
  const isShown = useHintTurn(texts !== undefined);

  useEffect(() => {
    if (isShown && badge && bannerName) EventTracking.trackEvent('ShopBannerViewed', { bannerName });
  }, [isShown, badge, bannerName]);

  if (!texts || !isShown) return null;
  return (
    <Tooltip {...placeAboveShopTab(width, fontScale)} tipDirection="down" onDismiss={onDismiss}>
      <Pressable role="button" onPress={onPress} style={styles.content}>
        <View style={styles.heading}>
          <Icon name="shop" size={Spacing.L} color={color} />
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
            {t(texts.title)}
          </Text>
        </View>
        <View style={styles.body}>
          <Text style={styles.description}>{t(texts.description)}</Text>
          <View style={styles.picture}>
            <ShopPicture />
          </View>
        </View>
      </Pressable>
    </Tooltip>
  );
}

/** Keeps the tooltip on screen and no wider than a large phone, with its tip pointing at the second of five tabs. */
function placeAboveShopTab(screenWidth: number, fontScale: number) {
  const [margin, tipAndGap] = [10, 12];
  const height = 130 * Math.max(1, fontScale);
  const tabWidth = screenWidth / 5;
  const tabMiddle = 1.5 * tabWidth;
  const width = Math.min(430, screenWidth) - 2 * margin;
  const left = Math.max(margin, tabMiddle - width / 2);
  return {
    width,
    height,
    top: -height - tipAndGap,
    right: 2 * tabWidth - (left + width),
    xOffset: left + width / 2 - tabMiddle,
  };
}

const color = ThemedColors.buttonPrimaryFilledOnBackground;

const themedStyles = ThemedStyleSheet.create({
  content: { flex: 1, gap: Spacing.SM, padding: Spacing.MD, backgroundColor: Colors.Hydrangea },
  // The right margin leaves room for the close button.
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SM, marginRight: Spacing.MD },
  title: { ...ThemedFonts.H1, lineHeight: 26, flexShrink: 1, color },
  body: { flex: 1, flexDirection: 'row', gap: Spacing.SMD },
  description: { ...ThemedFonts.LinkBlockURL, flex: 1, color },
  picture: { width: 80, height: 80, marginTop: -Spacing.SM },
});
