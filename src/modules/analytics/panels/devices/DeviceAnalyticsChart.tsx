/*
 * Hands an account's device shares to the common pie panel, as one pie for views, one for clicks,
 * and a list of rows.
 */
import type { GetAccountDevicesAnalyticsQuery } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { PanelProps } from '../PanelProps';
import { PieChartAnalytics } from '../shares/PieChartAnalytics';
import { pieOf } from '../shares/shares';
import { deviceRows } from './deviceRows';

/** Views and clicks by kind of device. */
export function DeviceAnalyticsChart({ analytics, request }: PanelProps<GetAccountDevicesAnalyticsQuery>) {
  const { t } = useTranslation();
  // Without data this is an empty list, so the props below need no checks of their own.
  const devices = analytics?.devices?.devices ?? [];
  return (
    <PieChartAnalytics
      request={request}
      isEmpty={devices.length === 0}
      pies={{ views: pieOf(devices, 'views'), clicks: pieOf(devices, 'clicks') }}
      rows={deviceRows(devices, t)}
    />
  );
}
