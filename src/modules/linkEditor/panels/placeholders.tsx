/*
 * Panels without settings of their own: two show the shared coming-soon notice, one of them with
 * its own description, and one renders nothing.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { ComingSoon } from '@/modules/common';

/** For settings that only the website offers. */
export const PlaceholderPanel = () => <ComingSoon />;

export function UnsupportedPanel() {
  const { t } = useTranslation();
  return <ComingSoon description={t('ComingSoon:linkDescription')} />;
}

export const EmptyPanel = () => null;
