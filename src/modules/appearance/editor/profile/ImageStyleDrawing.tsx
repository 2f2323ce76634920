/*
 * Draws a tile's content from plain views: a page, and on it a picture whose shape and place
 * depend on the mode. Sizes are percentages, so the drawing adapts to the tile around it.
 */
import { View } from 'react-native';
import { AvatarMode } from '@/api/generated/enumerations';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** A page in small: with a round picture, or with one that is as wide as the page. */
export function ImageStyleDrawing({ mode }: { mode: AvatarMode }) {
  const styles = useThemedStyleSheet(themedStyles);
  // Any mode other than `Hero` gets the classic drawing.
  const isHero = mode === AvatarMode.Hero;
  return (
    <View style={[styles.page, isHero && styles.heroPage]}>
      <View style={[styles.picture, isHero ? styles.hero : styles.classic]} />
    </View>
  );
}

/**
 * `heroPage` overrides the centring of `page`, so the hero picture stands on the bottom edge. That
 * is why `hero` rounds its top corners alone.
 */
const themedStyles = ThemedStyleSheet.create({
  page: {
    alignSelf: 'stretch',
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemedColors.selectionStyleFill,
  },
  heroPage: { justifyContent: 'flex-end' },
  picture: { width: '70%', backgroundColor: Colors.White, boxShadow: `0 1px 4px ${Colors.BlackTransparent50}` },
  classic: { height: '70%', borderRadius: BorderRadiuses.XXL },
  hero: { height: '80%', borderTopLeftRadius: BorderRadiuses.SM, borderTopRightRadius: BorderRadiuses.SM },
});
