/*
 * Offers to start a redirect on a link that has none, with a single button that saves one ending
 * at this time tomorrow.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Button, deviceTimezone, EXPRESS_LINK } from '@/modules/common';
import { PanelText } from '../parts/PanelText';
import { showSavedToast } from '../parts/showSavedToast';
import { redirectForOneDay } from './redirectRules';
import { useSetRedirect } from './useSetRedirect';

export function InactiveExpressLink() {
  const { t } = useTranslation();
  const setRedirect = useSetRedirect();

  async function enable() {
    // Clock and zone are read on the press and not on render, so a panel left open doesn't shorten
    // the day.
    const { data } = await setRedirect(redirectForOneDay(Date.now(), deviceTimezone()), 'Enabled');
    if (data) showSavedToast(t('ExpressLink:enableMessage'));
  }

  return (
    <>
      <PanelText helpUrl={EXPRESS_LINK}>{t('ExpressLink:inactiveMessage')}</PanelText>
      <Button fullWidth title={t('ExpressLink:enable')} onPress={() => void enable()} />
    </>
  );
}
