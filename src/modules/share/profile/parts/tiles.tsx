/*
 * Draws the rounded square icons for the share rows: a plain icon, one brand's logo, or a grid of
 * four small logos. `square` derives the shape from the size and `brandColors` picks a brand's
 * colours, so the small tiles in the grid look like the large ones.
 */
import { View } from 'react-native';
import { BrandIcon, brandLogos, Icon, type IconName } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

const TILE_SIZE = 36;
const SNAPCHAT_YELLOW = '#FFFC00';

/**
 * The radius keeps its proportion to the size: 36 gives about 10.
 */
const square = (size: number) => ({ width: size, height: size, borderRadius: size * 0.28 });

/** Undefined for the brands that are black and white, and so follow the colour scheme. */
export function brandColors(brand: string): { fill: string; logo: string } | undefined {
  // Comes before the lookup, because this logo is black and not white as on the other coloured
  // tiles.
  if (brand === 'snapchat') return { fill: SNAPCHAT_YELLOW, logo: Colors.Black };
  const fill = brandLogos[brand]?.color;
  // A brand that `brandLogos` doesn't know ends up here too, and gives undefined.
  return fill ? { fill, logo: Colors.White } : undefined;
}

export function IconTile({ name, color }: { name: IconName; color?: ThemedColor }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={[styles.tile, styles.neutral, square(TILE_SIZE)]}>
      <Icon name={name} size={20} color={color} />
    </View>
  );
}

/** A platform's logo on its colour, like its app icon. */
export function BrandTile({ brand, size = TILE_SIZE }: { brand: string; size?: number }) {
  const styles = useThemedStyleSheet(themedStyles);
  // Fill and logo colour switch together: without brand colours, both come from the theme. At the
  // default size of 36 the logo measures 22.
  const colors = brandColors(brand);
  return (
    <View style={[styles.tile, square(size), colors ? { backgroundColor: colors.fill } : styles.monochrome]}>
      <BrandIcon
        brand={brand}
        size={Math.round(size * 0.62)}
        color={colors?.logo ?? ThemedColors.iconPrimaryButtonDefault}
      />
    </View>
  );
}

export function SocialsTile() {
  const styles = useThemedStyleSheet(themedStyles);
  // Two small tiles and one gap of `XXS` fill the width of 36 exactly, so four brands wrap into
  // two rows. A fifth would add a third row.
  return (
    <View style={styles.grid}>
      {['instagram', 'facebook', 'snapchat', 'twitch'].map((brand) => (
        <BrandTile key={brand} brand={brand} size={(TILE_SIZE - Spacing.XXS) / 2} />
      ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center' },
  neutral: { backgroundColor: ThemedColors.sectionStyleFill },
  monochrome: { backgroundColor: ThemedColors.iconDefault },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: Spacing.XXS,
    width: TILE_SIZE,
  },
});
