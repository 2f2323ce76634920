import { useEffect } from 'react';
import { Text, View } from 'react-native';
import Animated, {
  FadeInDown,
  FadeOutUp,
  interpolateColor,
  LinearTransition,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Switch } from '@/modules/common';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { usePublication } from './usePublication';

const unpublishedColor = '#e8e4dc';

/** Publishes a hidden shop, and is gone once that is done. */
export function PublishShopToggle() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { isPublished, isPublishing, publishSoon } = usePublication();
  const colorStyle = useBannerColor(isPublishing);
  if (isPublished) return null;

  const texts = `ShopScreen:publishShopToggle.${isPublishing ? 'enabled' : 'disabled'}` as const;
  const title = t(`${texts}.title`);
  return (
    <Animated.View
      entering={FadeInDown.duration(600)}
      exiting={FadeOutUp}
      layout={LinearTransition}
      style={styles.position}
    >
      <Animated.View collapsable={false} style={[styles.banner, colorStyle]}>
        <Icon name={isPublishing ? 'sparkles' : 'eyeOff'} color={ThemedColors.iconOnLightBackground} />
        <View accessibilityLiveRegion="polite" style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.description}>{t(`${texts}.description`)}</Text>
        </View>
        <Switch
          size="extra-small"
          accessibilityLabel={title}
          value={isPublishing}
          disabled={isPublishing}
          thumbColor={ThemedColors.iconOnBackground}
          onValueChange={publishSoon}
        />
      </Animated.View>
    </Animated.View>
  );
}

function useBannerColor(isPublishing: boolean) {
  const publishedColor = getColor(ThemedColors.successLight, useColorScheme());
  const progress = useSharedValue(isPublishing ? 1 : 0);
  useEffect(() => {
    progress.set(isPublishing ? withTiming(1, { duration: 500 }) : 0);
  }, [isPublishing, progress]);
  return useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [unpublishedColor, publishedColor]),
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
