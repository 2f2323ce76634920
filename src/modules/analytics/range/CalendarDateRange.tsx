/*
 * Draws the header of the calendar: a note on the longest range, the selection as text and the
 * weekday names. It keeps no state; the text follows the selection passed in, and screen readers
 * announce it politely when it changes.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, FontSize, maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { Selection } from './calendarDays';
import { convertDate } from './convertDate';

/**
 * Only the position links a name to its column, so this order has to match the order of the days
 * in a week's row.
 */
const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** Stays above the calendar: the picked range and the names of the columns. */
export function CalendarDateRange({ selection, maxRange }: { selection: Selection; maxRange: number }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { start, end } = selection;
  // A selection without an end is half picked and shows its one day. With an end, both days are
  // shown with a dash between them.
  const range = (end === undefined ? [start] : [start, end]).map(convertDate).join(' - ');
  // The note adds 1 to `maxRange` to count both ends: days that lie 6 apart span 7 days.
  return (
    <View style={styles.container}>
      <View style={styles.texts}>
        <Text style={styles.note}>
          {t('Analytics:datePicker.humanReadableMaxRange', { humanReadableMaxRange: maxRange + 1 })}
        </Text>
        <Text aria-live="polite" numberOfLines={1} adjustsFontSizeToFit style={styles.range}>
          {t('Analytics:datePicker.range', { range })}
        </Text>
      </View>
      {/* The days' labels name their weekday. */}
      <View aria-hidden style={styles.weekdays}>
        {weekdays.map((name) => (
          <Text key={name} maxFontSizeMultiplier={maxFixedFontScale} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * `weekdays` and `weekday` repeat the side padding and the `flex: 1` of the rows in CalendarWeek.
 * If one side changes alone, the names no longer stand above their columns.
 */
const themedStyles = ThemedStyleSheet.create({
  container: {
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.divider,
    backgroundColor: ThemedColors.container,
  },
  // The longest range needs the width up to the right edge. On a second line it would push the calendar down.
  texts: { gap: Spacing.XS, paddingLeft: Spacing.L, paddingBottom: Spacing.SM },
  note: { fontFamily: FontFamily.Regular, fontSize: FontSize.ExtraSmall, color: ThemedColors.textSecondary },
  range: { ...ThemedFonts.H1, lineHeight: 28 },
  weekdays: { flexDirection: 'row', paddingHorizontal: Spacing.XSM, paddingVertical: Spacing.SM },
  weekday: { ...ThemedFonts.Micro, flex: 1, textAlign: 'center', color: ThemedColors.textSecondary },
});
