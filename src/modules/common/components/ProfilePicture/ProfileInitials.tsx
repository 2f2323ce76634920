import { StyleSheet, Text, View } from 'react-native';
import { platform } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { ColorUtils } from '@/theme/ColorUtils';
import { FontFamily, FontSize } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { getColorFromTheme } from './getColorFromTheme';
import { getFormattedInitials } from './getFormattedInitials';

type Props = { size: number; fontSize?: number; username?: string; pageTitle?: string; theme?: string };

const usualFontSize = { ios: FontSize.ExtraLarge, android: FontSize.ExtraSmall }[platform];

/** Stands in for an account's picture: its initials on a disc in the colour of its theme. */
export function ProfileInitials({ size, fontSize = usualFontSize, username = '', pageTitle = '', theme = '' }: Props) {
  const backgroundColor = getColorFromTheme(theme);
  const color = ColorUtils.isDark(backgroundColor) ? Colors.White : Colors.Black;
  const initials = getFormattedInitials(pageTitle || username);
  // Only iPhones shrink a text by themselves; elsewhere letters too large for the disc would be cut off.
  const largest = size * (initials.length > 1 ? 0.42 : 0.6);
  return (
    <View testID="profile-initials-container" style={[styles.disc, { width: size, height: size, backgroundColor }]}>
      <Text
        testID="profile-initials"
        numberOfLines={1}
        allowFontScaling={false}
        adjustsFontSizeToFit={platform === 'ios'}
        style={[styles.initials, { color, fontSize: Math.min(fontSize, largest) }]}
      >
        {initials}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    padding: Spacing.XXS,
    borderRadius: BorderRadiuses.XXL,
  },
  initials: { fontFamily: FontFamily.SemiBold },
});
