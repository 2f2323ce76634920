/*
 * Shows a localized click count in a chip, counting missing analytics or a null count as 0, so the
 * chip is still rendered.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { formatValue } from '@/modules/analytics/shared/formatValue';
import { InfoChip } from '@/modules/common';

type Props = { analytics: { clicks: number | null } | null };

export function ClicksChip({ analytics }: Props) {
  const { t } = useTranslation();
  const count = analytics?.clicks ?? 0;
  return <InfoChip text={t('Shop:myProducts.clicks', { count, clicks: formatValue(count, 'count', true) })} />;
}
