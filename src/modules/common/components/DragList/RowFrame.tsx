import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { DragRow } from './dragRules';

/** The space between rows, and between a collection's box and what it holds. */
export const rowSpacing = Spacing.SM;

type Props = { kind: DragRow<unknown>['kind']; spaceAbove?: number; children?: ReactNode };

/**
 * One row's slice of a collection's box. Every slice has rounded bottom corners, which the next slice covers, so the
 * box looks complete wherever a drag opens a gap.
 */
export function RowFrame({ kind, spaceAbove = 0, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={[styles[kind], spaceAbove > 0 && { paddingTop: spaceAbove }]}>
      {kind === 'member' && <View pointerEvents="none" style={styles.joint} />}
      {children}
    </View>
  );
}

const radius = BorderRadiuses.ML;
const fill = ThemedColors.sectionFillOnBackground;

export const collectionBox = { padding: rowSpacing, borderRadius: radius, backgroundColor: fill };

const themedStyles = ThemedStyleSheet.create({
  item: { marginBottom: rowSpacing },
  collection: collectionBox,
  foldedCollection: { ...collectionBox, marginBottom: rowSpacing },
  member: { ...collectionBox, paddingTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  // Covers the corners of the slice above. The extra point hides the seam when a slice ends between two pixels.
  joint: {
    position: 'absolute',
    top: -radius,
    left: 0,
    right: 0,
    height: radius + 1,
    borderWidth: rowSpacing,
    borderTopWidth: 0,
    borderColor: fill,
  },
  collectionEnd: { height: rowSpacing },
});
