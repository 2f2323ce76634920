/*
 * Places the axis labels as absolutely positioned texts, using the coordinates of the same plot
 * that the drawing uses, so that labels and lines meet without measuring each other. Counts stand
 * left of the plot area, rates right of it if there is a rate axis, and dates below. The labels
 * are hidden from screen readers.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { formatValue } from '../shared/formatValue';
import { chartHeight, type Plot } from './plot';

/** The labels of the axes. */
export const ChartAxes = memo(function ChartAxes({ plot }: { plot: Plot }) {
  const styles = useThemedStyleSheet(themedStyles);
  const { dates, countAxis, rateAxis, left, right, bottom, datesPerLabel, xAt } = plot;
  // With 8 dates and datesPerLabel at 3, the indexes 1, 4 and 7 get a label.
  const lastIndex = dates.length - 1;
  return (
    <View aria-hidden style={styles.labels}>
      {countAxis.ticks.map(({ value, y }) => (
        <Text
          key={`count ${value}`}
          allowFontScaling={false}
          style={[styles.label, styles.count, { width: left - gap, top: y - lineHeight / 2 }]}
        >
          {formatValue(value, 'count', true)}
        </Text>
      ))}
      {rateAxis?.ticks.map(({ value, y }) => (
        <Text
          key={`rate ${value}`}
          allowFontScaling={false}
          style={[styles.label, { left: right + gap, top: y - lineHeight / 2 }]}
        >
          {formatValue(value, 'percent', true)}
        </Text>
      ))}
      {dates.map((date, index) =>
        // Counted from the end, so that the last date always has a label.
        (lastIndex - index) % datesPerLabel === 0 ? (
          <Text
            key={date}
            allowFontScaling={false}
            numberOfLines={1}
            style={[styles.label, styles.date, { left: xAt(index) - dateWidth / 2, top: bottom + gap }]}
          >
            {formatValue(date, 'date', true)}
          </Text>
        ) : null,
      )}
    </View>
  );
});

/**
 * Half of it is taken off a tick's y to centre the label there: y 50 gives top 43. The constants
 * must stay above themedStyles, which reads them as soon as the module loads.
 */
const lineHeight = 14;
const gap = 6;
/**
 * A fixed width lets a date be centred without measuring its text: at x 100 it reaches from 70 to
 * 130.
 */
const dateWidth = 60;

const themedStyles = ThemedStyleSheet.create({
  labels: { position: 'absolute', left: 0, right: 0, height: chartHeight },
  // Scaled text would overlap. The legend shows the same values in text that scales.
  label: {
    position: 'absolute',
    fontFamily: FontFamily.Regular,
    fontSize: 10,
    lineHeight,
    color: ThemedColors.textSecondary,
    fontVariant: ['tabular-nums'],
  },
  count: { textAlign: 'right' },
  date: { width: dateWidth, textAlign: 'center' },
});
