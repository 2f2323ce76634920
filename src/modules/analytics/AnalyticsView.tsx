import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { useUserStore } from '@/core/user/UserStore';
import type { TabProps } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import type { AnalyticsState, ChartType } from '@/navigation/routes/RootParameters';
import { Spacing } from '@/theme/Sizes';
import { ChartButtonSlider } from './ChartButtonSlider';
import { charts } from './charts';
import { LifetimeAnalyticsOverview } from './lifetime/LifetimeAnalyticsOverview';
import { defaultDateRange, getRange } from './range/analyticsRange';
import { DateRangePicker } from './range/DateRangePicker';
import { ChartTypeEnum } from './shared/charts';

/** The Analytics tab: lifetime totals, and one chart at a time over a range of days. */
export default function AnalyticsView({ route, navigation }: TabProps<typeof HomeTabRoutes.Analytics>) {
  const account = useUserStore((state) => state.user?.selectedAccount);
  const { id: accountId = 0, timezone, createdAt } = account ?? {};
  const maxRange = getRange({
    createdAt,
    showDateRange90Days: useFlag('analytics_extended_date_range_90_days'),
    showDateRangeYear: useFlag('analytics_extended_date_range_1_year'),
  }).maxRange;

  const requestedChart = route.params?.activeChart;
  const [state, setState] = useState<AnalyticsState>(() => ({
    range: defaultDateRange(),
    activeChart: knownChart(requestedChart),
  }));
  const change = (values: Partial<AnalyticsState>) => setState((current) => ({ ...current, ...values }));
  const { range, activeChart } = state;

  const list = useRef<ScrollViewInstance>(null);
  const chartTop = useRef(0);
  useEffect(() => {
    if (requestedChart === undefined) return;
    setState((current) => ({ ...current, activeChart: knownChart(requestedChart) }));
    list.current?.scrollTo({ y: chartTop.current });
    navigation.setParams({ activeChart: undefined });
  }, [requestedChart, navigation]);

  const Chart = charts[activeChart];
  return (
    <ScrollView
      ref={list}
      stickyHeaderIndices={[1]}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <View style={styles.inset}>
        <LifetimeAnalyticsOverview id={accountId} />
      </View>
      <View onLayout={({ nativeEvent }) => (chartTop.current = nativeEvent.layout.y)}>
        <DateRangePicker state={state} setState={change} maxRange={maxRange} />
      </View>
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
