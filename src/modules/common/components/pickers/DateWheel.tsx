import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { wallClockAt } from '../../dates/zones';
import { clockWords } from './clockWords';
import { daysOf, partsOf, turn, type Parts, type Range } from './dateWheelRules';
import { Wheel } from './Wheel';
import { WheelBox } from './WheelBox';

type Props = {
  /** The moment that the wheels show first. */
  instant: number;
  /** In whose clock time they show it. */
  zone: string;
  range: Range;
  locale: string;
  onChange: (instant: number) => void;
};

/** Day and time, turned in the clock time of one zone, whatever the changes of its clocks. */
export function DateWheel({ instant: first, zone, range, locale, onChange }: Props) {
  const { t } = useTranslation();
  const [instant, setInstant] = useState(first);
  const words = useMemo(() => clockWords(locale), [locale]);
  const { earliest, latest } = range;
  const days = useMemo(
    () => daysOf({ earliest, latest }, zone).map((value) => ({ value, label: words.day(value) })),
    [earliest, latest, zone, words],
  );
  const { day, hour, minute } = partsOf(wallClockAt(instant, zone));

  function choose(change: Partial<Parts>) {
    const next = turn(instant, change, zone, range);
    setInstant(next);
    onChange(next);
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
        options={words.hours}
        value={hour}
        onChange={(value) => choose({ hour: value })}
        style={styles.number}
      />
      <Wheel
        label={t('CountdownTimer:minute')}
        options={words.minutes}
        value={minute}
        onChange={(value) => choose({ minute: value })}
        style={styles.number}
      />
      {words.halves && (
        <Wheel
          label={words.halves.map(({ label }) => label).join(' / ')}
          options={words.halves}
          value={hour < 12 ? 0 : 12}
          onChange={(value) => choose({ hour: (hour % 12) + value })}
          style={styles.number}
        />
      )}
    </WheelBox>
  );
}

const styles = StyleSheet.create({ day: { flex: 2.4 }, number: { flex: 1 } });
