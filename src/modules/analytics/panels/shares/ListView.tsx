import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, FontSize, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ListRow } from './shares';

/** Numbered rows, whose figures stand below each other. */
export function ListView({ rows }: { rows: readonly ListRow[] }) {
  const styles = useThemedStyleSheet(themedStyles);
  const hasMarks = rows.some(({ icon, emoji }) => icon ?? emoji);
  return (
    <View testID="ListView">
      {rows.map(({ title, icon, emoji, fields }, index) => (
        // Two cities can share a name.
        <View key={index} accessible style={[styles.row, index > 0 && styles.divided]}>
          {hasMarks && <View style={styles.mark}>{icon ?? <Text style={styles.emoji}>{emoji}</Text>}</View>}
          <View style={styles.texts}>
            <Text style={styles.title}>
              {index + 1}. {title}
            </Text>
            <View style={styles.fields}>
              {fields.map(({ label, value }) => (
                <Text key={label} style={styles.field}>
                  <Text style={styles.value}>{value}</Text>
                  {/* Three labels don't fit on one line in every language. */}
                  {fields.length > 2 ? '\n' : ' '}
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

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD, paddingVertical: Spacing.SMD },
  divided: { borderTopWidth: 1, borderColor: ThemedColors.border },
  mark: { alignItems: 'center', width: 28 },
  emoji: { fontSize: 24, color: ThemedColors.textPrimary },
  texts: { flex: 1, gap: Spacing.XS },
  title: ThemedFonts.SubH2,
  fields: { flexDirection: 'row', gap: Spacing.SM },
  field: {
    flex: 1,
    fontFamily: FontFamily.Regular,
    fontSize: FontSize.ExtraSmall,
    lineHeight: 17,
    color: ThemedColors.textSecondary,
  },
  value: { fontFamily: FontFamily.SemiBold, color: ThemedColors.textPrimary, fontVariant: ['tabular-nums'] },
});
