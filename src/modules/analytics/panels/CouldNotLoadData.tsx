/*
 * Fills a card with the common error section and translated texts, and passes the caller's retry
 * handler on to it.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame } from '@/modules/common';
import { Card } from './Card';

export function CouldNotLoadData({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <Card>
      <SectionFrame
        hasFailed
        errorTitle={t('Analytics:error.title')}
        errorText={t('Analytics:error.message')}
        onRetry={onRetry}
      />
    </Card>
  );
}
