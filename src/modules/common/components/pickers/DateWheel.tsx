/*
 * Shows an instant as day, hour and minute wheels, with a day period wheel where the locale's
 * labels include one. Every change goes through `choose`, which applies it to the latest instant,
 * renders the result and reports it. The wheels' values are read back from that instant, so a
 * wheel returns to a valid row if the rules adjusted its change.
 */
import { useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { wallClockAt } from '../../dates/zones';
import { daysOf, partsOf, applyWheelChange, type Parts, type Range } from './dateWheelRules';
import { Wheel } from './Wheel';
import { WheelBox } from './WheelBox';
import { getWheelLabels } from './wheelLabels';

type Props = {
  /** The initial timestamp. */
  instant: number;
  /** The IANA time zone that the wheels display. */
  zone: string;
  range: Range;
  locale: string;
  onChange: (instant: number) => void;
};

/** Day, hour and minute wheels in the wall-clock time of `zone`, correct across daylight saving changes. */
export function DateWheel({ instant: initialInstant, zone, range, locale, onChange }: Props) {
  const { t } = useTranslation();
  // The prop counts only on mount, so a parent that passes the reported instant back doesn't
  // disturb the wheels.
  const [instant, setInstant] = useState(initialInstant);
  /** Two wheels may report before the next render, and the second change must build on the first. */
  const latestInstant = useRef(initialInstant);
  const labels = useMemo(() => getWheelLabels(locale), [locale]);
  const { earliest, latest } = range;
  // Depends on the two numbers, because a parent such as `DateInput` creates a new range object on
  // each render, which would rebuild the whole list of days.
  const days = useMemo(
    () => daysOf({ earliest, latest }, zone).map((value) => ({ value, label: labels.day(value) })),
    [earliest, latest, zone, labels],
  );
  const { day, hour, minute } = partsOf(wallClockAt(instant, zone));

  function choose(change: Partial<Parts>) {
    latestInstant.current = applyWheelChange(latestInstant.current, change, zone, range);
    setInstant(latestInstant.current);
    onChange(latestInstant.current);
  }

  // `firstHour` is 0 or 12, and the place within the half-day is kept: 15:00 with 0 becomes 15 %
  // 12 + 0 = 3, and midnight with 12 becomes noon. The hour comes from the ref, as the hour wheel
  // may have changed it since the last render.
  function choosePeriod(firstHour: number) {
    const { hour: latestHour } = partsOf(wallClockAt(latestInstant.current, zone));
    choose({ hour: (latestHour % 12) + firstHour });
  }

  return (
    <WheelBox>
      <Wheel
        label={t('CountdownTimer:day')}
        options={days}
        value={day}
        onChange={(value) => choose({ day: value })}
        style={styles.day}
      />
      <Wheel
        label={t('CountdownTimer:hour')}
        options={labels.hours}
        value={hour}
        onChange={(value) => choose({ hour: value })}
        style={styles.number}
      />
      <Wheel
        label={t('CountdownTimer:minute')}
        options={labels.minutes}
        value={minute}
        onChange={(value) => choose({ minute: value })}
        style={styles.number}
      />
      {labels.dayPeriods && (
        <Wheel
          label={labels.dayPeriods.map(({ label }) => label).join(' / ')}
          options={labels.dayPeriods}
          value={hour < 12 ? 0 : 12}
          onChange={choosePeriod}
          style={styles.number}
        />
      )}
    </WheelBox>
  );
}

const styles = StyleSheet.create({ day: { flex: 3 }, number: { flex: 1 } });
