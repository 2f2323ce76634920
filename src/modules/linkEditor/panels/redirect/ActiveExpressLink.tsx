/*
 * Shows a redirect that is set on the open link, running or expired, and lets the user move its
 * end, change its zone or turn it off. Each edit builds a complete new redirect, end and zone
 * together, and saves it; the display then follows the redirect prop. The countdown reports to the
 * parent, whose new render switches the message once the end has passed.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, CountdownTimer, DateInput, EXPRESS_LINK, Icon, TimezonePicker } from '@/modules/common';
import { isRedirecting } from '@/modules/links/shared/rules/linkRules';
import { Spacing } from '@/theme/Sizes';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { useSetGuardedModifiers } from '../conflicts/useSetGuardedModifiers';
import { PanelText } from '../parts/PanelText';
import { showSavedToast } from '../parts/showSavedToast';
import { disableRedirect, moveRedirectToZone, redirectUntil, type Redirect } from './redirectRules';
import { useSetRedirect } from './useSetRedirect';

type Props = {
  redirect: Redirect;
  /** Called every second with whether the redirect has expired. */
  onEndTime: (hasExpired: boolean) => void;
};

export function ActiveExpressLink({ redirect, onEndTime }: Props) {
  const { t } = useTranslation();
  const { link } = useLinkEditorContext();
  const setLinkModifiers = useSetGuardedModifiers();
  const setRedirect = useSetRedirect();
  const zone = redirect.forwardingTimezone;
  // An end that can't be parsed gets no countdown, and an empty field in which to set a new one.
  const end = Date.parse(redirect.forwardingEnd) || undefined;

  // Goes through the redirect setter, which also clears expired redirects on other links. Turning
  // the redirect off needs no such clearing and uses the guarded setter directly.
  const change = (newRedirect: Redirect) => void setRedirect(newRedirect, 'Changed');

  async function disable() {
    const { data } = await setLinkModifiers(disableRedirect);
    // The toast is held back until the save has returned data; a result without data shows nothing
    // here.
    if (data) showSavedToast(t('ExpressLink:disableMessage'));
  }

  // Both pickers ignore a value equal to the current one, so no save is made for it. A new zone
  // keeps the local time and thereby moves the instant: 06:00 in Paris becomes 06:00 in New York.
  return (
    <>
      <PanelText helpUrl={EXPRESS_LINK}>
        {t(isRedirecting(link) ? 'ExpressLink:activeMessage' : 'ExpressLink:expiredMessage')}
      </PanelText>
      {end !== undefined && <CountdownTimer endTime={end} onEndTime={onEndTime} />}
      <View>
        <DateInput
          title={t('ExpressLink:activeUntil')}
          titleMarginTop={0}
          date={end}
          timezone={zone}
          onChange={(newEnd) => newEnd !== end && change(redirectUntil(newEnd, zone))}
        />
        <TimezonePicker
          inputMarginTop={Spacing.SM}
          timezone={zone}
          onChange={(newZone) => newZone !== zone && change(moveRedirectToZone(redirect, newZone))}
        />
      </View>
      <Button
        type="outline"
        fullWidth
        title={t('ExpressLink:disable')}
        Icon={DisableIcon}
        onPress={() => void disable()}
      />
    </>
  );
}

const DisableIcon = () => <Icon name="cancel" size={16} />;
