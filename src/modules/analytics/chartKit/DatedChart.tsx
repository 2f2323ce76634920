import { useMemo, useState, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { formatValue } from '../shared/formatValue';
import { NoDataFound, type NoDataType } from '../shared/NoDataFound';
import { CommonChart } from './CommonChart';
import { Legend } from './Legend';
import { datesOf, legendOn, type ChartGroups } from './series';

type Props = {
  /** Keep it stable: a new array redraws the chart. */
  groups: ChartGroups;
  /** Names the chart for screen readers. */
  label: string;
  /** Pills above the chart. They stay when it is empty. */
  inlineButtons?: ReactNode;
  /** Defaults to whether there is no point at all. */
  isEmpty?: boolean;
  emptyType: NoDataType;
};

/** A chart over dates. The legend above it shows the values of the chosen date. */
export function DatedChart({ groups, label, inlineButtons, isEmpty, emptyType }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const dates = useMemo(() => datesOf(groups), [groups]);
  const [chosenDate, setChosenDate] = useState<string>();
  // Other data may lack the chosen date. It is shown again once the data have it.
  const date = chosenDate !== undefined && dates.includes(chosenDate) ? chosenDate : dates[0];
  const [legendHeight, setLegendHeight] = useState(0);

  if (isEmpty || date === undefined) {
    return (
      <View style={styles.section}>
        {inlineButtons}
        <NoDataFound type={emptyType} />
      </View>
    );
  }
  const entries = legendOn(groups, date);
  const dateText = formatValue(date, 'date', true);
  const values = entries.map((entry) => `${entry.label}: ${entry.value}`);
  return (
    <View style={styles.section}>
      {inlineButtons}
      <View
        // Shorter values can take fewer lines. The legend keeps its height, or the chart would move under the finger.
        onLayout={({ nativeEvent: { layout } }) => setLegendHeight((height) => Math.max(height, layout.height))}
        style={[styles.legend, { minHeight: legendHeight }]}
      >
        <Text style={styles.date}>{dateText}</Text>
        <Legend entries={entries} />
      </View>
      <CommonChart
        groups={groups}
        date={date}
        onChangeDate={setChosenDate}
        label={label}
        valueText={[dateText, ...values].join(', ')}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  section: { gap: Spacing.MD },
  legend: { gap: Spacing.SM },
  date: { ...ThemedFonts.P2, fontFamily: FontFamily.Bold },
});
