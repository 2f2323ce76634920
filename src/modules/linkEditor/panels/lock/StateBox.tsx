import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/modules/common';

type Props = { isActive: boolean; message: string | undefined };

/** Says whether a lock is in force and, if not, why. */
export function StateBox({ isActive, message }: Props) {
  const { t } = useTranslation();
  if (isActive) return <Alert type="success" title={t('ConfigPanel:GATED_LINK.state.active.heading')} />;
  return <Alert type="warning" title={t('ConfigPanel:GATED_LINK.state.invalid.heading')} message={message} />;
}
