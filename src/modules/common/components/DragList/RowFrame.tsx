import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { BorderRadiuses, Spacing } from '../../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';
import type { DragRow } from './dragRules';

/** The space below every row but a collection's title. */
export const rowSpacing = Spacing.SM;

type Props = { kind: DragRow<unknown>['kind']; children?: ReactNode };

/** The part of a collection's box that belongs to one of its rows. Together they look like one box. */
export function RowFrame({ kind, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  if (kind === 'item') return <View style={styles.item}>{children}</View>;
  return (
    <View
      style={[
        styles.box,
        (kind === 'collection' || kind === 'foldedCollection') && styles.top,
        (kind === 'collectionEnd' || kind === 'foldedCollection') && styles.bottom,
        kind === 'collectionEnd' && styles.end,
        kind === 'member' && styles.member,
      ]}
    >
      {children}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  box: {
    borderColor: ThemedColors.sectionDefaultBorder,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    backgroundColor: ThemedColors.sectionStyleFill,
  },
  top: { borderTopWidth: 1, borderTopLeftRadius: BorderRadiuses.ML, borderTopRightRadius: BorderRadiuses.ML },
  bottom: {
    borderBottomWidth: 1,
    borderBottomLeftRadius: BorderRadiuses.ML,
    borderBottomRightRadius: BorderRadiuses.ML,
    marginBottom: rowSpacing,
  },
  // As high as its corners are round, and over the space that the last member leaves below itself.
  end: { height: BorderRadiuses.ML, marginTop: -rowSpacing },
  member: { paddingHorizontal: Spacing.SM, paddingBottom: rowSpacing },
  item: { marginBottom: rowSpacing },
});
