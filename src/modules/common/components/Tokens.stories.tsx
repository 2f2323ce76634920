/*
 * A visual catalogue of the design tokens: fonts, colours, icons, brand logos and shadows. Each
 * story walks a whole token table with `Object.entries` or `Object.keys`, so an entry added to a
 * table shows up here without an edit. The components share one themed style sheet, apart from the
 * typography list, which turns the font table itself into styles.
 */
import { Text, View } from 'react-native';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Shadows } from '@/theme/Shadows';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { BrandIcon } from '../icons/BrandIcon';
import { brandLogos } from '../icons/brandLogos';
import { icons } from '../icons/iconTable';

/**
 * The table's keys become the style names, which `Typography` prints as its sample text.
 */
const fonts = ThemedStyleSheet.create(ThemedFonts);
const themedStyles = ThemedStyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  palette: { rowGap: 2 },
  name: { ...ThemedFonts.Nav3, width: 171, textAlign: 'center' },
  swatch: { width: 171, height: 20, borderRadius: 8, borderWidth: 1, borderColor: ThemedColors.border },
  card: { width: 96, height: 64, borderRadius: 12, backgroundColor: ThemedColors.container },
});

function Typography() {
  const styles = useThemedStyleSheet(fonts);
  return (
    <View style={{ gap: 12 }}>
      {Object.entries(styles).map(([name, style]) => (
        <Text key={name} style={style}>
          {name} · Links that sell
        </Text>
      ))}
    </View>
  );
}

function Colours() {
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  // `palette` narrows only the space between rows to 2; the columns keep the gap of 12 from
  // `wrap`.
  return (
    <View style={[styles.wrap, styles.palette]}>
      {Object.entries(ThemedColors).map(([name, color]) => (
        <View key={name}>
          <View style={[styles.swatch, { backgroundColor: getColor(color, scheme) }]} />
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

function Icons() {
  const styles = useThemedStyleSheet(themedStyles);
  // The table's components are drawn directly and not through `Icon`, so the token is resolved to
  // a colour here.
  const color = getColor(ThemedColors.iconDefault, useColorScheme());
  return (
    <View style={styles.wrap}>
      {Object.entries(icons).map(([name, IconComponent]) => (
        <IconComponent key={name} color={color} />
      ))}
    </View>
  );
}

function Brands() {
  const styles = useThemedStyleSheet(themedStyles);
  // The two extra names must not also be keys of `brandLogos`, or two siblings would share a React
  // key.
  return (
    <View style={styles.wrap}>
      {[...Object.keys(brandLogos), 'Tidal', 'Cash App'].map((brand) => (
        <BrandIcon key={brand} brand={brand} size={32} />
      ))}
    </View>
  );
}

function ShadowLevels() {
  const styles = useThemedStyleSheet(themedStyles);
  // The shadow comes last in the style array, so it wins over `card` where both set a property.
  return (
    <View style={styles.wrap}>
      {Object.entries(Shadows).map(([name, shadow]) => (
        <View key={name} style={[styles.card, shadow]} />
      ))}
    </View>
  );
}

export default {};

export const Fonts = { render: () => <Typography /> };
export const Palette = { render: () => <Colours /> };
export const AllIcons = { render: () => <Icons /> };
export const BrandLogos = { render: () => <Brands /> };
export const Elevation = { render: () => <ShadowLevels /> };
