/*
 * Draws rows as a numbered list, each with an optional mark, a title and its figures. The window's
 * width and the font scale decide whether the figures stand in columns or flow as text, and the
 * rows together decide whether there is room for marks. Both choices hold for the whole list, so
 * that its rows line up.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, FontSize, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ListRow } from './shares';

/** Numbered rows, whose figures stand below each other where the text leaves room for columns. */
export function ListView({ rows }: { rows: readonly ListRow[] }) {
  const styles = useThemedStyleSheet(themedStyles);
  const { width, fontScale } = useWindowDimensions();
  // The first row stands for all, so rows should have equally many fields. Three fields need 300
  // points of width at normal text size: a window of 390 has columns at a font scale of 1, but not
  // at 1.5, where 390 / 1.5 = 260.
  const columnCount = rows[0]?.fields.length ?? 0;
  // Narrower columns would break words.
  const hasColumns = width / fontScale >= 100 * columnCount;
  // One marked row is enough to reserve the space in every row. A row without a mark then keeps
  // its title in line with the others.
  const hasMarks = rows.some(({ icon, emoji }) => icon ?? emoji);
  return (
    <View testID="ListView">
      {rows.map(({ title, icon, emoji, fields }, index) => (
        // Two cities can share a name.
        <View key={index} accessible style={[styles.row, index > 0 && styles.divided]}>
          {hasMarks && (
            <View style={styles.mark}>
              {icon ?? (
                <Text allowFontScaling={false} style={styles.emoji}>
                  {emoji}
                </Text>
              )}
            </View>
          )}
          <View style={styles.texts}>
            <Text style={styles.title}>
              {index + 1}. {title}
            </Text>
            <View style={styles.fields}>
              {fields.map(({ label, value }, place) => (
                <Text
                  key={label}
                  style={[styles.field, hasColumns && (place === 0 ? styles.firstColumn : styles.column)]}
                >
                  <Text style={styles.value}>{value}</Text>
                  {/* Three labels don't fit on one line in every language. */}
                  {hasColumns && fields.length > 2 ? '\n' : ' '}
                  {label}
                </Text>
              ))}
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The flex values share out the width only when there are columns. With three fields, the first
 * gets 1.4 of 3.4 parts, about 41%; with two, 1.4 of 2.4, about 58%. Marks have a fixed width, so
 * titles start at the same place whatever the icon or emoji.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD, paddingVertical: Spacing.SMD },
  divided: { borderTopWidth: 1, borderColor: ThemedColors.border },
  mark: { alignItems: 'center', width: 28 },
  emoji: { fontSize: 24, color: ThemedColors.textPrimary },
  texts: { flex: 1, gap: Spacing.XS },
  title: ThemedFonts.SubH2,
  fields: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.SM },
  // Its label is the longest.
  firstColumn: { flex: 1.4 },
  column: { flex: 1 },
  field: {
    fontFamily: FontFamily.Regular,
    fontSize: FontSize.ExtraSmall,
    lineHeight: 17,
    color: ThemedColors.textSecondary,
  },
  value: { fontFamily: FontFamily.SemiBold, color: ThemedColors.textPrimary, fontVariant: ['tabular-nums'] },
});
