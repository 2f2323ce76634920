/*
 * Shows a payment link's figures in a table of two rows, each with a lifetime and a range value.
 * The hook formats the figures and `AnalyticsFrame` picks between spinner, error, empty card and
 * table.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { AnalyticsDataTable } from './AnalyticsDataTable';
import { AnalyticsFrame } from './AnalyticsFrame';
import { usePerLinkCommerceAnalytics } from './usePerLinkAnalytics';

const texts = 'ConfigPanel:PAYMENT_ANALYTICS.dataTable';

/** A payment link's transactions and gross revenue. */
export function CommerceAnalyticsPanel() {
  const { t } = useTranslation();
  const { link } = useLinkEditorContext();
  const { tableData, ...state } = usePerLinkCommerceAnalytics(link);
  // Read before the frame has looked at the load state. This works because `commerceFigures`
  // returns both metrics, with zeros, even when there is no response yet.
  const { transactions, grossRevenue } = tableData;

  return (
    <AnalyticsFrame {...state} emptyType="per-link-commerce" loadingTestID="CommerceAnalyticsPanel-Loading">
      <AnalyticsDataTable>
        <AnalyticsDataTable.Header columns={[t(`${texts}.headerLifetime`), t(`${texts}.headerRange`)]} />
        <AnalyticsDataTable.Row
          title={t(`${texts}.rowTitleTransactions`)}
          data={[transactions.lifetime, transactions.range]}
        />
        <AnalyticsDataTable.Row
          title={t(`${texts}.rowTitleRevenue`)}
          data={[grossRevenue.lifetime, grossRevenue.range]}
        />
      </AnalyticsDataTable>
    </AnalyticsFrame>
  );
}
