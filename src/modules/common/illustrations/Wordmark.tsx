/*
 * Puts the mark beside the name and derives all sizes from the height: 50 gives a mark of 31,
 * letters of 25 and a gap of 8. Screen readers get a single labelled image.
 */
import { Text, View } from 'react-native';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { FontFamilyV2 } from '@/theme/Fonts';
import { CorvaMark } from './CorvaMark';

type Props = { height: number; color?: ThemedColor };

/** The product's logo and name. The width follows from the height. */
export function Wordmark({ height, color = ThemedColors.iconDefault }: Props) {
  // The text ignores the system's font scale, which would otherwise break its proportion to the
  // mark.
  const letters = { fontFamily: FontFamilyV2.Bold, fontSize: height * 0.5, color: getColor(color, useColorScheme()) };
  return (
    <View
      accessible
      role="img"
      aria-label="Corvessa"
      style={{ flexDirection: 'row', alignItems: 'center', height, gap: height * 0.16 }}
    >
      <CorvaMark width={height * 0.62} color={color} />
      <Text allowFontScaling={false} aria-hidden style={letters}>
        Corvessa
      </Text>
    </View>
  );
}
