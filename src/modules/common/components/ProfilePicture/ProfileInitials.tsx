/*
 * Draws up to two initials, centered on a circle of the given size. The theme key decides the
 * background, the background decides whether the letters are white or black, and the number of
 * letters limits the font size. System font scaling is off, since the circle doesn't grow with the
 * text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { platform } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { ColorUtils } from '@/theme/ColorUtils';
import { FontFamily, FontSize } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { getColorFromTheme } from './getColorFromTheme';
import { getFormattedInitials } from './getFormattedInitials';

type Props = { size: number; fontSize?: number; username?: string; pageTitle?: string; theme?: string };

const defaultFontSize = { ios: FontSize.ExtraLarge, android: FontSize.ExtraSmall }[platform];

/** The fallback for a missing profile picture: initials on a circle in the theme's color. */
export function ProfileInitials({
  size,
  fontSize = defaultFontSize,
  username = '',
  pageTitle = '',
  theme = '',
}: Props) {
  const backgroundColor = getColorFromTheme(theme);
  // Derived from the background, so a theme needs no letter color of its own.
  const color = ColorUtils.isDark(backgroundColor) ? Colors.White : Colors.Black;
  // The page title wins, and an empty one falls back to the username. The result also sets the cap
  // below: at size 30, two letters get at most 30 * 0.42 = 12.6 and one letter 30 * 0.6 = 18.
  const initials = getFormattedInitials(pageTitle || username);
  // Only iOS shrinks the text to fit; elsewhere oversized letters would be clipped.
  const maxFontSize = size * (initials.length > 1 ? 0.42 : 0.6);
  return (
    <View testID="profile-initials-container" style={[styles.circle, { width: size, height: size, backgroundColor }]}>
      <Text
        testID="profile-initials"
        numberOfLines={1}
        allowFontScaling={false}
        adjustsFontSizeToFit={platform === 'ios'}
        style={[styles.initials, { color, fontSize: Math.min(fontSize, maxFontSize) }]}
      >
        {initials}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    padding: Spacing.XXS,
    borderRadius: BorderRadiuses.XXL,
  },
  initials: { fontFamily: FontFamily.SemiBold },
});
