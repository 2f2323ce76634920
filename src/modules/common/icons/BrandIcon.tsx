/*
 * Draws a company's logo as a glyph of a brand font, or a disc with the company's initials if
 * `brandLogos` has no entry for it. `BrandIcon` picks the logo and resolves the colour, then hands
 * plain values to `Glyph` or `Initials`. The font loads when a `Glyph` first mounts, so initials
 * never wait for it, and a module-level flag lets later logos draw at once.
 */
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
  /** A key of `brandLogos`, or a company name, whose initials are then shown. */
  brand: string;
  size?: number;
  /** Overrides the brand colour. */
  color?: ThemedColor | string;
};

/** Another company's logo. Hidden from screen readers: the parent must have the label. */
export function BrandIcon({ brand, size = 24, color }: Props) {
  const scheme = useColorScheme();
  // `brand` may be any company name, so only own keys count: a name such as "constructor" would
  // otherwise find an inherited property instead of falling back to initials.
  const logo = Object.hasOwn(brandLogos, brand) ? brandLogos[brand] : undefined;
  // The caller's colour wins over the logo's own, and the theme's default comes last, as for a
  // company without a logo.
  const chosen = color ?? logo?.color ?? ThemedColors.iconDefault;
  const resolvedColor = typeof chosen === 'string' ? chosen : getColor(chosen, scheme);
  return (
    <View
      style={[styles.frame, { width: size, height: size }]}
      aria-hidden
      importantForAccessibility="no-hide-descendants"
    >
      {logo ? (
        <Glyph text={logo.glyph} size={size} color={resolvedColor} />
      ) : (
        <Initials of={brand} size={size} color={resolvedColor} />
      )}
    </View>
  );
}

type LogoProps = { size: number; color: string };

function Glyph({ text, size, color }: LogoProps & { text: string }) {
  const ready = useBrandFont();
  // Without the font the glyph would show as a wrong or missing character. The parent's frame has
  // a fixed size, so nothing moves when the logo appears.
  if (!ready) return null;
  // The widest logos overhang the frame, and phones clip a text to its own box.
  const box = { width: size * 1.25, lineHeight: size, textAlign: 'center' } as const;
  return (
    <Text allowFontScaling={false} style={[box, { fontFamily: brandFontName, fontSize: size * 0.92, color }]}>
      {text}
    </Text>
  );
}

function Initials({ of: name, size, color }: LogoProps & { of: string }) {
  // Takes the first letters of the first two words: "Acme Foods Ltd" gives "AF", and "acme" gives
  // "A". An empty name gives an empty disc.
  const letters = name
    .trim()
    .split(/\s+/, 2)
    .map((word) => word.charAt(0).toUpperCase())
    .join('');
  const disc = { width: size, height: size, borderRadius: size / 2, backgroundColor: color };
  const textColor = ColorUtils.isDark(color) ? Colors.White : Colors.Black;
  return (
    <View style={[styles.frame, disc]}>
      <Text allowFontScaling={false} style={{ fontFamily: FontFamily.Bold, fontSize: size * 0.42, color: textColor }}>
        {letters}
      </Text>
    </View>
  );
}

const brandFontName = 'BrandLogos';
/**
 * Shared by all logos and set only after a successful load, so after a failure the next logo to
 * mount tries again.
 */
let isBrandFontReady = false;

/** Loads the logo font when the first logo mounts. */
function useBrandFont(): boolean {
  const [ready, setReady] = useState(isBrandFontReady);
  useEffect(() => {
    if (isBrandFontReady) return;
    let mounted = true;
    loadFont(brandFontName, brandFont).then(() => {
      // Set even if this logo has unmounted meanwhile, since the font stays loaded for the others.
      // Only the state update needs a mounted component.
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
