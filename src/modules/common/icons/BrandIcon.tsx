import brandFont from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome6_Brands.ttf';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { loadFont } from '@/platform/fonts';
import { Colors } from '@/theme/Colors';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { ColorUtils } from '@/theme/ColorUtils';
import { FontFamily } from '@/theme/Fonts';
import { brandLogos } from './brandLogos';

type Props = {
  /** A key of the table of marks, or the company's name, whose initials then stand in. */
  brand: string;
  size?: number;
  /** In place of the company's own colour. */
  color?: ThemedColor | string;
};

/** The mark of another company. Screen readers pass it over: whatever it stands in carries the label. */
export function BrandIcon({ brand, size = 24, color }: Props) {
  const scheme = useColorScheme();
  const mark = Object.hasOwn(brandLogos, brand) ? brandLogos[brand] : undefined;
  const chosen = color ?? mark?.color ?? ThemedColors.iconDefault;
  const shownColor = typeof chosen === 'string' ? chosen : getColor(chosen, scheme);
  return (
    <View
      style={[styles.frame, { width: size, height: size }]}
      aria-hidden
      importantForAccessibility="no-hide-descendants"
    >
      {mark ? (
        <Glyph text={mark.glyph} size={size} color={shownColor} />
      ) : (
        <Initials of={brand} size={size} color={shownColor} />
      )}
    </View>
  );
}

type DrawingProps = { size: number; color: string };

function Glyph({ text, size, color }: DrawingProps & { text: string }) {
  const ready = useBrandFont();
  if (!ready) return null;
  return (
    <Text
      allowFontScaling={false}
      style={{ fontFamily: brandFontName, fontSize: size * 0.92, lineHeight: size, color }}
    >
      {text}
    </Text>
  );
}

function Initials({ of: name, size, color }: DrawingProps & { of: string }) {
  const letters = name
    .trim()
    .split(/\s+/, 2)
    .map((word) => word.charAt(0).toUpperCase())
    .join('');
  const disc = { width: size, height: size, borderRadius: size / 2, backgroundColor: color };
  const ink = ColorUtils.isDark(color) ? Colors.White : Colors.Black;
  return (
    <View style={[styles.frame, disc]}>
      <Text allowFontScaling={false} style={{ fontFamily: FontFamily.Bold, fontSize: size * 0.42, color: ink }}>
        {letters}
      </Text>
    </View>
  );
}

const brandFontName = 'BrandMarks';
let isBrandFontReady = false;

/** The logo font is fetched with the first mark that shows. */
function useBrandFont(): boolean {
  const [ready, setReady] = useState(isBrandFontReady);
  useEffect(() => {
    if (isBrandFontReady) return;
    let mounted = true;
    loadFont(brandFontName, brandFont).then(() => {
      isBrandFontReady = true;
      if (mounted) setReady(true);
    }, CrashReporting.captureError);
    return () => {
      mounted = false;
    };
  }, []);
  return ready;
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
