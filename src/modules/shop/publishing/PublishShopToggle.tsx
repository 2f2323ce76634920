/*
 * Shows a banner with a switch that publishes the shop, and folds it away once the shop is
 * published. It tells two moments apart: texts, icon, colour and switch turn live as soon as
 * publishing starts, while the banner closes only when usePublication reports the shop as
 * published. If publishing ends without success, the same values turn back and the switch can be
 * used again.
 */
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import Animated, {
  FadeInDown,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { Collapsible, Icon, Switch } from '@/modules/common';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { usePublication } from './usePublication';

const hiddenColor = '#e8e4dc';

/** Publishes a hidden shop, and is gone once that is done. */
export function PublishShopToggle() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { isPublished, isPublishing, publishSoon } = usePublication();
  // Also disables the switch, so the banner can publish a shop but not hide it again.
  const isLive = isPublished || isPublishing;
  const colorStyle = useBannerColor(isLive);
  // Keeps the literal type of the two possible prefixes, so that the keys built from it stay exact
  // rather than plain strings.
  const texts = `ShopScreen:publishShopToggle.${isLive ? 'enabled' : 'disabled'}` as const;
  const title = t(`${texts}.title`);
  return (
    <Collapsible isOpen={!isPublished}>
      <Animated.View entering={FadeInDown.duration(600)} style={styles.position}>
        <Animated.View collapsable={false} style={[styles.banner, colorStyle]}>
          <Icon name={isLive ? 'sparkles' : 'eyeOff'} color={ThemedColors.iconOnLightBackground} />
          <View accessibilityLiveRegion="polite" style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.description}>{t(`${texts}.description`)}</Text>
          </View>
          <Switch
            size="extra-small"
            aria-label={title}
            value={isLive}
            disabled={isLive}
            thumbColor={ThemedColors.iconOnBackground}
            onValueChange={publishSoon}
          />
        </Animated.View>
      </Animated.View>
    </Collapsible>
  );
}

function useBannerColor(isLive: boolean) {
  const liveColor = getColor(ThemedColors.successLight, useColorScheme());
  // Starts at the end that fits the first render, so a banner mounted while live has its colour
  // without a fade.
  const progress = useSharedValue(isLive ? 1 : 0);
  useEffect(() => {
    // Only going live is animated, over half a second. The way back, as after a refused
    // publication, jumps to 0 at once.
    progress.set(isLive ? withTiming(1, { duration: 500 }) : 0);
  }, [isLive, progress]);
  // Blends by progress: 0 gives the hidden colour, 1 the live one, and 0.5 a colour halfway
  // between.
  return useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [hiddenColor, liveColor]),
  }));
}

const themedStyles = ThemedStyleSheet.create({
  position: { marginHorizontal: Spacing.MD },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SMD,
    padding: Spacing.MD,
    borderRadius: BorderRadiuses.MD,
  },
  texts: { flex: 1, gap: Spacing.XS },
  title: { ...ThemedFonts.SubH2, color: ThemedColors.textOnContainer },
  description: { ...ThemedFonts.P2, color: ThemedColors.textOnContainer },
});
