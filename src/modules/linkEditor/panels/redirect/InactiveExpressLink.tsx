import { useTranslation } from '@/i18n/useTranslation';
import { Button, deviceTimezone, EXPRESS_LINK } from '@/modules/common';
import { useSetGuardedModifiers } from '../conflicts/useSetGuardedModifiers';
import { PanelText } from '../parts/PanelText';
import { showSavedToast } from '../parts/showSavedToast';
import { redirectForOneDay } from './redirectRules';

export function InactiveExpressLink() {
  const { t } = useTranslation();
  const setLinkModifiers = useSetGuardedModifiers();

  async function enable() {
    const { data } = await setLinkModifiers({
      modifiers: redirectForOneDay(Date.now(), deviceTimezone()),
      eventAttributes: { changeType: 'Enabled', linkModifier: 'Redirect' },
    });
    if (data) showSavedToast(t('ExpressLink:enableMessage'));
  }

  return (
    <>
      <PanelText helpUrl={EXPRESS_LINK}>{t('ExpressLink:inactiveMessage')}</PanelText>
      <Button fullWidth title={t('ExpressLink:enable')} onPress={() => void enable()} />
    </>
  );
}
