/*
 * Shows the time until an end as days, hours, minutes and seconds with colons between them. Each
 * tick recomputes the remainder from the clock instead of subtracting a second, so late or skipped
 * ticks cause no drift. The ticker runs while the app is active and stops once the end has passed.
 * Each tick both updates the display and reports to the optional callback.
 */
import { Fragment, useEffect, useEffectEvent, useState } from 'react';
import { AppState, Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, FontSize, maxFixedFontScale } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { prefixUnits, timeLeft } from './timeLeft';

type Props = {
  /** A timestamp in milliseconds, a Date, or an ISO 8601 string. */
  endTime: number | Date | string;
  /** Called every second with whether the end time has passed. */
  onEndTime?: (isPast: boolean) => void;
};

/**
 * The order here is the order on screen. `as const` keeps each unit a literal type, so that
 * `left[unit]` is known to be a number and can't be the boolean `isPast`.
 */
const units = [
  { unit: 'days', label: 'CountdownTimer:day' },
  { unit: 'hours', label: 'CountdownTimer:hour' },
  { unit: 'minutes', label: 'CountdownTimer:minute' },
  { unit: 'seconds', label: 'CountdownTimer:second' },
] as const;

export function CountdownTimer({ endTime, onEndTime }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { t } = useTranslation();
  // Converting to a number keeps the effect in the hook stable: a parent that passes a new but
  // equal Date on each render doesn't restart the ticker.
  const left = useTimeLeft(new Date(endTime).getTime(), onEndTime);
  return (
    <View accessible role="timer" style={styles.row}>
      {units.map(({ unit, label }, index) => (
        <Fragment key={unit}>
          {index > 0 && <CountdownUnit value=":" />}
          <CountdownUnit value={prefixUnits(left[unit])} unit={t(label)} />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Draws both the numbers and the colons. Without a unit it is a separator, which gets half the
 * width of a number's column and no caption.
 */
export function CountdownUnit({ value, unit }: { value: string; unit?: string }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={unit === undefined ? styles.separator : styles.column}>
      <Text maxFontSizeMultiplier={maxFixedFontScale} style={styles.value}>
        {value}
      </Text>
      {unit !== undefined && (
        <Text maxFontSizeMultiplier={maxFixedFontScale} style={styles.unit}>
          {unit.toUpperCase()}
        </Text>
      )}
    </View>
  );
}

/** Ticks only while the app is in the foreground, and catches up as soon as it returns. */
function useTimeLeft(end: number, onEndTime?: (isPast: boolean) => void) {
  const [left, setLeft] = useState(() => timeLeft(end - Date.now()));
  // Calls the latest callback without making it a dependency of the effect. Otherwise an inline
  // callback would restart the ticker whenever the parent renders.
  const notify = useEffectEvent((isPast: boolean) => onEndTime?.(isPast));

  useEffect(() => {
    let ticker: ReturnType<typeof setInterval> | undefined;

    const stop = () => clearInterval(ticker);
    const tick = () => {
      // With 1.5 seconds left at the start, successive ticks see 1500, 500 and -500 ms, so the
      // callback gets false, false and true, and the ticker stops.
      const now = timeLeft(end - Date.now());
      setLeft(now);
      if (now.isPast) stop();
      notify(now.isPast);
    };
    const start = () => {
      // Clears a ticker that may still be running, since two at once would report twice a second.
      // On the first start there is none, and clearing undefined does nothing.
      stop();
      // The interval must exist before the immediate tick. If the end has already passed, that
      // tick calls `stop`, which has to find this interval to clear it.
      ticker = setInterval(tick, 1000);
      tick();
    };

    start();
    // Any state other than 'active' stops the ticker, including the brief 'inactive' on iOS.
    const subscription = AppState.addEventListener('change', (state) => (state === 'active' ? start() : stop()));
    return () => {
      stop();
      subscription.remove();
    };
  }, [end]);

  return left;
}

const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: Spacing.LG + 8,
    paddingVertical: Spacing.L,
    borderWidth: 1,
    borderRadius: BorderRadiuses.SM,
    borderColor: ThemedColors.border,
  },
  column: { flex: 2, alignItems: 'center' },
  separator: { flex: 1, alignItems: 'center' },
  value: {
    marginBottom: Spacing.XS,
    fontFamily: FontFamily.SemiBold,
    fontSize: 24,
    lineHeight: 32,
    // Fixed-width digits, or the row would jitter every second.
    fontVariant: ['tabular-nums'],
    color: ThemedColors.textPrimary,
  },
  unit: {
    fontFamily: FontFamily.Medium,
    fontSize: FontSize.ExtraSmall,
    lineHeight: 18,
    color: ThemedColors.textSecondary,
  },
});
