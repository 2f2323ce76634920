/*
 * Shows a scrolling calendar for choosing a range, which reaches the opener only on saving. The
 * local selection of day strings starts from the opener's range, and presses run it through
 * `pickDay`; header, weeks and save button all render from it. Saving turns the days back into
 * dates, hands them to the opener's `setState` and closes the screen.
 */
import dayjs from 'dayjs';
import { useCallback, useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, ListFrame, ScreenFooter, useCloseScreen, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { getDateRange, type Day } from './analyticsRange';
import { CalendarDateRange } from './CalendarDateRange';
import { calendarUntil, pickDay, type CalendarRow, type Selection } from './calendarDays';
import { CalendarWeek } from './CalendarWeek';
import { useToday } from './useToday';

/** Picks the first and the last day of the analytics. */
export default function CalendarView({ route }: ScreenProps<typeof RootRoutes.AnalyticsCalendar>) {
  // The opener's state and setter arrive as route parameters. `state` is what it was on opening,
  // and serves only as the starting point.
  const { state, setState, maxRange } = route.params;
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const close = useCloseScreen();

  // The initialiser runs once, so a pick in progress isn't reset by later renders.
  const [selection, setSelection] = useState<Selection>(() => getDateRange(state.range));
  // An updater, so that a second press before the next render is judged by the first.
  const pick = useCallback((day: Day) => setSelection((current) => pickDay(current, day)), []);

  const today = useToday();
  // The rows depend on the day and the limit, not on the selection, so a press leaves the list's
  // data as it is.
  const { firstDay, rows } = useMemo(() => calendarUntil(today, maxRange), [today, maxRange]);
  // The month of the end day. It can be missing if the allowed span has become shorter since the range was picked.
  const [firstRow] = useState(() =>
    Math.max(
      0,
      rows.findIndex(({ key }) => key === selection.end?.slice(0, 7)),
    ),
  );

  const { start, end } = selection;
  function save() {
    // Besides the disabled button, this check narrows the type. `dayjs(undefined)` would mean the
    // current moment, not a missing end. A plain day string is read as local midnight, so both
    // dates name the picked days in the device's time zone.
    if (end === undefined) return;
    setState({ range: [dayjs(start).toDate(), dayjs(end).toDate()] });
    close();
  }

  // `extraData` tells the list that its items depend on the selection as well. `data` stays the
  // same array on a press, so without it the visible weeks could keep the old selection.
  return (
    <View style={styles.screen}>
      <CalendarDateRange selection={selection} maxRange={maxRange} />
      <ListFrame
        data={rows}
        extraData={selection}
        keyExtractor={keyOf}
        getItemType={typeOf}
        initialScrollIndex={firstRow}
        renderItem={({ item }) =>
          item.week ? (
            <CalendarWeek week={item.week} selection={selection} firstDay={firstDay} today={today} onPress={pick} />
          ) : (
            <Text role="heading" style={styles.month}>
              {item.title}
            </Text>
          )
        }
        contentContainerStyle={styles.months}
      />
      <ScreenFooter>
        <Button testID="save" title={t('Global:save')} fullWidth disabled={end === undefined} onPress={save} />
      </ScreenFooter>
    </View>
  );
}

/**
 * The search for the first row needs month keys such as `2024-03`, which is what an end of
 * `2024-03-05` is cut to. Without a match `findIndex` gives -1, which `Math.max` turns into the
 * top row.
 */
const keyOf = ({ key }: CalendarRow) => key;
/**
 * Lets the list reuse the views of a week for another week, and those of a heading for another
 * heading.
 */
const typeOf = ({ week }: CalendarRow) => (week ? 'week' : 'month');

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.background },
  months: { paddingBottom: Spacing.MD },
  month: { ...ThemedFonts.SubH1, paddingHorizontal: Spacing.L, paddingTop: Spacing.L, paddingBottom: Spacing.SM },
});
