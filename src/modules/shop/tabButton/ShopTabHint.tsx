import { useEffect } from 'react';
import { Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { useCachedLinkList } from '@/modules/links/shared/cache/useCachedLinkList';
import { ThemedColors } from '@/theme/ColorTokens';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useCanApplyToShops } from '../shared/useCanApplyToShops';
import { useShopSettings } from '../shared/useShopSettings';
import { hintTexts } from './hintTexts';

/**
 * Names the next step in setting up a shop. It takes the place of the tab's own icon and label, so that it can come at any
 * time: nothing moves, and a press does the same as before. Whoever has no link yet is to add one first.
 */
export default function ShopTabHint() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { onboardingTabBadge: badge } = useShopSettings();
  const texts = hintTexts(badge, useCanApplyToShops());
  const bannerName = texts?.bannerName;
  const hasLinks = Boolean(useCachedLinkList()?.totalCount);

  useEffect(() => {
    if (hasLinks && badge && bannerName) EventTracking.trackEvent('ShopBannerViewed', { bannerName });
  }, [hasLinks, badge, bannerName]);

  if (!texts || !hasLinks) return null;
  return (
    <Animated.View entering={FadeIn} style={styles.area}>
      <View style={styles.box}>
        <Icon name="shop" size={20} color={color} />
        <Text numberOfLines={2} adjustsFontSizeToFit maxFontSizeMultiplier={maxFixedFontScale} style={styles.title}>
          {t(texts.title)}
        </Text>
      </View>
    </Animated.View>
  );
}

const color = ThemedColors.buttonPrimaryFilledOnBackground;

const themedStyles = ThemedStyleSheet.create({
  // Lets presses through to the tab's button.
  area: {
    position: 'absolute',
    inset: 0,
    padding: Spacing.XXS,
    pointerEvents: 'none',
    backgroundColor: ThemedColors.container,
  },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XXS,
    paddingHorizontal: Spacing.XXS,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.neutral,
  },
  title: { ...ThemedFonts.Nav3, lineHeight: 12, color, textAlign: 'center' },
});
