/*
 * Shows an account's analytics on one scrolling page and keeps the range and the active chart in a
 * single reducer state. The date picker, the chart buttons and the route change that state through
 * partial updates, which are merged in. A chart requested by the route is handled in two steps:
 * one effect selects it, marks a scroll as due and clears the parameter, and the other scrolls to
 * the range field once the layout is measured, then clears the mark.
 */
import { useEffect, useReducer, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useFlag } from '@/core/flags/useFlag';
import { merge } from '@/core/merge';
import { useUserStore } from '@/core/user/UserStore';
import type { TabProps } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { Spacing } from '@/theme/Sizes';
import { ChartButtonSlider } from './ChartButtonSlider';
import { charts } from './charts';
import { LifetimeAnalyticsOverview } from './lifetime/LifetimeAnalyticsOverview';
import { defaultDateRange, getRange } from './range/analyticsRange';
import { DateRangePicker } from './range/DateRangePicker';
import { ChartTypeEnum } from './shared/charts';
import type { AnalyticsState, ChartType } from './shared/ChartType';

/** The Analytics tab: lifetime totals, and one chart at a time over a range of days. */
export default function AnalyticsView({ route, navigation }: TabProps<typeof HomeTabRoutes.Analytics>) {
  const account = useUserStore((state) => state.user?.selectedAccount);
  // Without a selected account the id is 0 and the page still renders, so the children have to
  // cope with that id.
  const { id: accountId = 0, timezone, createdAt } = account ?? {};
  const maxRange = getRange({
    createdAt,
    showDateRange90Days: useFlag('analytics_extended_date_range_90_days'),
    showDateRangeYear: useFlag('analytics_extended_date_range_1_year'),
  }).maxRange;

  const requestedChart = route.params?.activeChart;
  // The request is read for the initial state too, so the first render mounts the requested chart
  // and doesn't query Activity first. Requests that arrive later go through the effect below.
  const [state, change] = useReducer(merge<AnalyticsState>(), undefined, () => ({
    range: defaultDateRange(),
    activeChart: knownChart(requestedChart),
  }));
  const { range, activeChart } = state;

  const list = useRef<ScrollViewInstance>(null);
  const animated = !useReducedMotion();
  const [listHeight, setListHeight] = useState(0);
  // The bottom edge of the lifetime totals, where the sticky range field begins; 0 means not
  // measured yet. With totals at y 16 and 200 high it is 216. In a list 700 high the content is
  // then at least 916, which leaves exactly the 216 of scrolling needed to bring the field to the
  // top.
  const [rangeTop, setRangeTop] = useState(0);
  const [isScrollDue, setIsScrollDue] = useState(false);
  useEffect(() => {
    if (requestedChart === undefined) return;
    // A name that isn't a chart becomes Activity. The lookup takes own keys only, so "toString"
    // doesn't pass for a chart.
    change({ activeChart: knownChart(requestedChart) });
    setIsScrollDue(true);
    // Clearing the parameter makes a second request for the same chart count as a change. The
    // effect runs again because of it and stops at the check above.
    navigation.setParams({ activeChart: undefined });
  }, [requestedChart, navigation]);
  useEffect(() => {
    // Waits for the first layout.
    if (!isScrollDue || listHeight === 0 || rangeTop === 0) return;
    list.current?.scrollTo({ y: rangeTop, animated });
    // Without this reset, a later change in the height of the totals would scroll the page again.
    setIsScrollDue(false);
  }, [isScrollDue, listHeight, rangeTop, animated]);

  // The chart is rendered with its type as key, so switching mounts a fresh one and no local state
  // carries over, even if two types share a component.
  const Chart = charts[activeChart];
  return (
    <ScrollView
      ref={list}
      stickyHeaderIndices={[1]}
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
      // The range field can reach the top above any chart, so that choosing a shorter one doesn't move the page.
      contentContainerStyle={[styles.content, { minHeight: rangeTop + listHeight }]}
    >
      <View onLayout={({ nativeEvent: { layout } }) => setRangeTop(layout.y + layout.height)} style={styles.inset}>
        <LifetimeAnalyticsOverview id={accountId} />
      </View>
      <DateRangePicker state={state} setState={change} maxRange={maxRange} />
      <ChartButtonSlider activeChart={activeChart} onPress={(chart) => change({ activeChart: chart })} />
      <View style={[styles.inset, styles.chart]}>
        <Chart
          key={activeChart}
          chartType={activeChart}
          accountId={accountId}
          timezone={timezone ?? ''}
          range={range}
        />
      </View>
    </ScrollView>
  );
}

/** A link from outside can name any chart. */
const knownChart = (chart: ChartType | undefined): ChartType =>
  chart !== undefined && Object.hasOwn(charts, chart) ? chart : ChartTypeEnum.Activity;

const styles = StyleSheet.create({
  content: { paddingVertical: Spacing.MD, paddingBottom: Spacing.XL },
  chart: { paddingTop: Spacing.L },
  inset: { paddingHorizontal: Spacing.MD },
});
