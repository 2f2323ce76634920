/*
 * Draws one row of the calendar and reports presses on its days. CalendarWeek compares the day
 * strings with the selection and the allowed span and reduces the result to flags. CalendarDay
 * turns the flags into layers: a band that links selected neighbours, a disc, the number, and a
 * dot for today. Days whose flags stay equal are skipped on the next press.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { Text, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { Day } from './analyticsRange';
import type { Selection, Week } from './calendarDays';

type Props = {
  /**
   * A place can be undefined; it still takes up a column, so that the other days stay below their
   * weekday.
   */
  week: Week;
  selection: Selection;
  /** The first day that can be picked. The last one is today. */
  firstDay: Day;
  today: Day;
  /** Keep this stable: a new function re-renders every day. */
  onPress: (day: Day) => void;
};

/**
 * With only one day picked, `end` falls back to `start`, so that day is drawn as a range of one.
 */
export function CalendarWeek({ week, selection: { start, end = start }, firstDay, today, onPress }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // Compares strings, which works because the order of `YYYY-MM-DD` is the order of time:
  // `2024-02-28` comes before `2024-03-01`. Every day passed in has to keep this format.
  const isSelected = (day: Day | undefined) => day !== undefined && start <= day && day <= end;
  // Beyond either end of the row the neighbour is undefined and counts as unselected, so the band
  // doesn't continue past it. From Tuesday to Thursday, Tuesday joins the next day, Wednesday
  // both, Thursday the previous one. Keys are places, so a row that is given another week can
  // update its cells instead of replacing them.
  return (
    <View style={styles.week}>
      {week.map((day, place) =>
        day === undefined ? (
          <View key={place} style={styles.day} />
        ) : (
          <CalendarDay
            key={place}
            day={day}
            isSelected={isSelected(day)}
            isEdge={day === start || day === end}
            joinsPrevious={isSelected(day) && isSelected(week[place - 1])}
            joinsNext={isSelected(day) && isSelected(week[place + 1])}
            isToday={day === today}
            isDisabled={day < firstDay || day > today}
            onPress={onPress}
          />
        ),
      )}
    </View>
  );
}

type DayProps = {
  day: Day;
  isSelected: boolean;
  /** Whether it is the first or the last day of the range. */
  isEdge: boolean;
  /**
   * Looks only within the same row, and extends the band to that side of the cell.
   */
  joinsPrevious: boolean;
  joinsNext: boolean;
  isToday: boolean;
  isDisabled: boolean;
  /**
   * Takes the day as an argument, so that one function can serve all days and memo sees no change.
   */
  onPress: (day: Day) => void;
};

/** Memoised, so that a press re-renders only the days that it changes. */
const CalendarDay = memo(function CalendarDay({
  day,
  isSelected,
  isEdge,
  joinsPrevious,
  joinsNext,
  isToday,
  isDisabled,
  onPress,
}: DayProps) {
  const styles = useThemedStyleSheet(themedStyles);
  // The band comes first, so that the disc lies on top of it. It is cut at the centre on a side
  // without a selected neighbour: the first day keeps the right half, a day in the middle the
  // whole width, and a range of one day has no band. `Number` drops the leading zero, so
  // `2024-03-05` shows 5.
  return (
    <Pressable
      testID={day}
      role="checkbox"
      aria-label={dayjs(day).format('dddd, MMMM D, YYYY')}
      aria-checked={isSelected}
      disabled={isDisabled}
      onPress={() => onPress(day)}
      style={styles.day}
    >
      {(joinsPrevious || joinsNext) && (
        <View style={[styles.band, !joinsPrevious && styles.fromCenter, !joinsNext && styles.toCenter]} />
      )}
      <View style={[styles.disc, isSelected && styles.selectedDisc, isEdge && styles.edgeDisc]}>
        <Text
          maxFontSizeMultiplier={maxFixedFontScale}
          style={[styles.date, isDisabled && styles.disabledDate, isEdge && styles.edgeDate]}
        >
          {Number(day.slice(-2))}
        </Text>
        {isToday && <View style={[styles.todayDot, isEdge && styles.edgeTodayDot]} />}
      </View>
    </Pressable>
  );
});

/**
 * Height of the band as well as size of the disc, so that their edges meet; half of it as the
 * radius makes the disc round.
 */
const discSize = 40;

/**
 * An edge day is also a selected one, so the edge styles have to stay behind the others in the
 * style arrays to win.
 */
const themedStyles = ThemedStyleSheet.create({
  // Leaves each day 44 points on the narrowest phones.
  week: { flexDirection: 'row', paddingHorizontal: Spacing.XSM },
  day: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 46 },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: discSize,
    backgroundColor: ThemedColors.sectionFillOnBackground,
  },
  fromCenter: { left: '50%' },
  toCenter: { right: '50%' },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: discSize,
    height: discSize,
    borderRadius: discSize / 2,
  },
  selectedDisc: { backgroundColor: ThemedColors.sectionFillOnBackground },
  edgeDisc: { backgroundColor: ThemedColors.selectionSelectedFill },
  date: { ...ThemedFonts.P1, fontFamily: FontFamily.Medium },
  disabledDate: { color: ThemedColors.textDisabled },
  edgeDate: { fontFamily: FontFamily.SemiBold, color: ThemedColors.textOnBackground },
  todayDot: {
    position: 'absolute',
    bottom: 5,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: ThemedColors.textHyperlink,
  },
  edgeTodayDot: { backgroundColor: ThemedColors.textOnBackground },
});
