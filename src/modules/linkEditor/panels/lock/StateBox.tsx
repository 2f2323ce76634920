import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/modules/common';

type Props = { gateType: 'passcode' | 'age'; isActive: boolean };

/** Says whether a lock is in force and, if not, what it lacks. */
export function StateBox({ gateType, isActive }: Props) {
  const { t } = useTranslation();
  if (isActive) return <Alert type="success" title={t('ConfigPanel:GATED_LINK.state.active.heading')} />;
  return (
    <Alert
      type="warning"
      title={t('ConfigPanel:GATED_LINK.state.invalid.heading')}
      message={t(`ConfigPanel:GATED_LINK.state.invalid.message.${gateType}`)}
    />
  );
}
