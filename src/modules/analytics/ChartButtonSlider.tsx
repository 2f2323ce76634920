/*
 * Renders a scrolling row of chart buttons whose selection belongs to the parent: a press tracks
 * the event and reports the chart, and the new activeChart comes back as a prop. Each button
 * stores its measured layout in a shared map, from which the centring callback works out a scroll
 * offset. The layouts may not be there yet when centring is first asked for, so it is tried again
 * when the active chart changes, when the row is laid out and when the active button is laid out.
 */
import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, Text, type LayoutRectangle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { useTabRow } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ChartTypeEnum } from './shared/charts';
import type { ChartType } from './shared/ChartType';

type Props = { activeChart: ChartType; onPress: (chart: ChartType) => void };

/** A horizontal row of buttons, one for each chart. Keeps the active one in the middle. */
export function ChartButtonSlider({ activeChart, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { rowProps, width, scrollTo } = useTabRow();
  // A ref rather than state, so that storing a layout does not render the row again.
  const layouts = useRef(new Map<ChartType, LayoutRectangle>());

  const animated = !useReducedMotion();
  const center = useCallback(
    (chart: ChartType) => {
      const button = layouts.current.get(chart);
      // Does nothing until the button has been measured. With width.current at 360, a button 100
      // wide at x 300 scrolls to 300 + (100 - 360) / 2 = 170. One at x 16 would give -114, so the
      // row stays at 0.
      if (button) scrollTo(Math.max(0, button.x + (button.width - width.current) / 2), animated);
    },
    [width, scrollTo, animated],
  );
  useEffect(() => center(activeChart), [center, activeChart]);

  function choose(chart: ChartType, title: string) {
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'Chart Type Button',
      interactionFeatures: { title },
    });
    onPress(chart);
  }

  return (
    <ScrollView
      {...rowProps}
      onLayout={(event) => {
        // This prop comes after the spread and replaces the onLayout of rowProps, so that handler
        // has to be called by hand.
        rowProps.onLayout(event);
        center(activeChart);
      }}
      style={styles.slider}
      contentContainerStyle={styles.row}
    >
      {Object.values(ChartTypeEnum).map((chart) => {
        const label = t(`Analytics:sliderButtonLabel.${chart}`);
        const isSelected = chart === activeChart;
        return (
          <Pressable
            key={chart}
            role="tab"
            aria-selected={isSelected}
            onLayout={({ nativeEvent }) => {
              layouts.current.set(chart, nativeEvent.layout);
              // The first centring of the active button usually depends on this call, as the
              // effect can run before any layout is stored.
              if (isSelected) center(chart);
            }}
            onPress={() => choose(chart, label)}
            style={[styles.button, isSelected && styles.selectedButton]}
          >
            <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create({
  slider: { flexGrow: 0 },
  row: { gap: 10, paddingHorizontal: Spacing.MD },
  button: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: Spacing.MD,
    borderWidth: 1,
    borderRadius: 40,
    borderColor: ThemedColors.selectionDefaultBorder,
  },
  selectedButton: {
    borderColor: ThemedColors.selectionSelectedBorder,
    backgroundColor: ThemedColors.selectionSelectedFill,
  },
  label: { ...ThemedFonts.P2, fontFamily: FontFamily.SemiBold },
  selectedLabel: { color: ThemedColors.textOnBackground },
});
