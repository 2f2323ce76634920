import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { GestureDetector, usePanGesture, useSimultaneousGestures, useTapGesture } from 'react-native-gesture-handler';
import { adjustableProps, type ScrollablePanConfig } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ChartAxes } from './ChartAxes';
import { ChartDrawing } from './ChartDrawing';
import { chartHeight, createPlot } from './plot';
import type { ChartGroups } from './series';

type Props = {
  /** Keep it stable: a new array redraws the chart. */
  groups: ChartGroups;
  /** The date whose column is highlighted. */
  date: string;
  /** Called while the finger moves over the dates. */
  onChangeDate: (date: string) => void;
  label: string;
  /** Reads the chosen date's values to screen readers. */
  valueText: string;
};

const steps = { ArrowLeft: -1, ArrowRight: 1, decrement: -1, increment: 1 };

/** Bars, markers and lines over dates. A tap, a horizontal drag, a key or a screen reader chooses a date. */
export function CommonChart({ groups, date, onChangeDate, label, valueText }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const [width, setWidth] = useState(0);
  const plot = useMemo(() => createPlot(groups, width), [groups, width]);
  const index = plot.dates.indexOf(date);

  function choose(chosen: string | undefined) {
    if (chosen !== undefined && chosen !== date) onChangeDate(chosen);
  }
  const chooseAt = ({ x }: { x: number }) => choose(plot.dateAt(x));
  // Vertical movements scroll the page. Browsers need `touchAction` for that, which the library's types lack.
  const tapConfig = { runOnJS: true, touchAction: 'pan-y', onActivate: chooseAt };
  const panConfig: ScrollablePanConfig = {
    touchAction: 'pan-y',
    runOnJS: true,
    activeOffsetX: [-6, 6],
    failOffsetY: [-10, 10],
    onUpdate: chooseAt,
  };
  const gesture = useSimultaneousGestures(useTapGesture(tapConfig), usePanGesture(panConfig));

  return (
    <GestureDetector gesture={gesture}>
      <View
        testID="CommonBarChart"
        collapsable={false}
        {...adjustableProps(steps, (step) => choose(plot.dates[index + step]))}
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={plot.dates.length - 1}
        aria-valuenow={index}
        aria-valuetext={valueText}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.chart}
      >
        {width > 0 && (
          <>
            <View
              style={[
                styles.band,
                { left: plot.xOf(date) - plot.bandWidth / 2, width: plot.bandWidth, height: plot.bottom - plot.top },
                { top: plot.top },
              ]}
            />
            <ChartDrawing plot={plot} groups={groups} />
            <ChartAxes plot={plot} />
          </>
        )}
      </View>
    </GestureDetector>
  );
}

const themedStyles = ThemedStyleSheet.create({
  chart: { height: chartHeight },
  band: {
    position: 'absolute',
    borderTopLeftRadius: BorderRadiuses.XS,
    borderTopRightRadius: BorderRadiuses.XS,
    backgroundColor: ThemedColors.textPrimary,
    opacity: 0.1,
  },
});
