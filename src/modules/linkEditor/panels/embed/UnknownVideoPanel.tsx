import { useTranslation } from '@/i18n/useTranslation';
import { PanelText } from '../parts/PanelText';

/** For a video link whose URL is of no known platform. How it can be displayed depends on the platform. */
export function UnknownVideoPanel() {
  const { t } = useTranslation();
  return <PanelText>{t('ConfigPanel:VIDEO_LINK.message')}</PanelText>;
}
