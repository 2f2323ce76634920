/*
 * Switches one card between a pie, a list and, where given, a line chart of the days. Two states
 * steer it: the view, chosen by the upper pills, and the metric, chosen by the pills inside the
 * pie. Callers prepare the pies and rows beforehand, so this code merely picks what to draw. The
 * chart type from the request names the empty notice and the title of the line chart.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Spacing } from '@/theme/Sizes';
import { InlineButtons } from '../../chartKit/InlineButtons';
import { PerDayLineChart } from '../../chartKit/PerDayLineChart';
import type { ChartSeries } from '../../chartKit/series';
import { Card } from '../Card';
import { PanelFrame } from '../PanelFrame';
import type { PanelRequest } from '../PanelProps';
import { ListView } from './ListView';
import { PieChart } from './PieChart';
import type { DataType, ListRow, PieEntry } from './shares';

type PieChartView = 'compare' | 'list' | 'per_day';

type Props = {
  request: PanelRequest;
  /**
   * Concerns the whole panel. A pie whose values are all zero shows its own notice instead, and
   * the pills stay usable.
   */
  isEmpty: boolean;
  /** Names the pie's view. */
  pieLabel?: 'compare' | 'chart';
  /** With views and clicks, pills choose between them. */
  pies: { views?: readonly PieEntry[]; clicks: readonly PieEntry[] };
  /**
   * Independent of the chosen metric: the rows stay the same whether the pie shows views or
   * clicks.
   */
  rows: readonly ListRow[];
  /** Adds a view of the days. Keep it stable: a new array redraws the chart. */
  perDay?: readonly ChartSeries[];
};

/** Shows how a total divides among devices, referrers or platforms: as a pie, or as a list. */
export function PieChartAnalytics({ request, isEmpty, pieLabel = 'compare', pies, rows, perDay }: Props) {
  const { t } = useTranslation();
  const [view, setView] = useState<PieChartView>('compare');
  // Held here and not in the pie, which is removed while another view is shown, so the choice
  // survives a visit to the list. A panel that passes no views keeps the initial value, and the
  // pie falls back to the clicks.
  const [dataType, setDataType] = useState<DataType>('views');
  const { chartType } = request;
  return (
    <PanelFrame request={request} isEmpty={isEmpty}>
      <Card>
        <View style={styles.content}>
          <InlineButtons
            views={[
              { key: 'compare', label: t(`Analytics:ViewType.${pieLabel}`) },
              { key: 'list', label: t('Analytics:ViewType.list') },
              ...(perDay ? [{ key: 'per_day' as const, label: t('Analytics:ViewType.per_day') }] : []),
            ]}
            activeView={view}
            onChange={setView}
          />
          {view === 'compare' && (
            <PieChart
              entries={pies[dataType] ?? pies.clicks}
              inlineButtons={
                pies.views && (
                  <InlineButtons
                    views={[
                      { key: 'views', label: t('Analytics:ViewType.views') },
                      { key: 'clicks', label: t('Analytics:ViewType.clicks') },
                    ]}
                    activeView={dataType}
                    onChange={setDataType}
                  />
                )
              }
              emptyType={chartType}
            />
          )}
          {view === 'list' && <ListView rows={rows} />}
          {view === 'per_day' && perDay && (
            <PerDayLineChart
              series={perDay}
              label={t(`Analytics:listConfig.${chartType}.title`)}
              emptyType={chartType}
            />
          )}
        </View>
      </Card>
    </PanelFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.MD } });
