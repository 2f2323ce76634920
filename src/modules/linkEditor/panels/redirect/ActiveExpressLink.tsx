import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, CountdownTimer, DateInput, EXPRESS_LINK, Icon, TimezonePicker } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { useSetGuardedModifiers } from '../conflicts/useSetGuardedModifiers';
import { PanelText } from '../parts/PanelText';
import { showSavedToast } from '../parts/showSavedToast';
import { disableRedirect, moveRedirectToZone, redirectUntil, type Redirect } from './redirectRules';

export function ActiveExpressLink({ redirect }: { redirect: Redirect }) {
  const { t } = useTranslation();
  const setLinkModifiers = useSetGuardedModifiers();
  const zone = redirect.forwardingTimezone;
  // An end that can't be parsed gets no countdown, and an empty field in which to set a new one.
  const end = Date.parse(redirect.forwardingEnd) || undefined;
  const [hasExpired, setHasExpired] = useState(() => end !== undefined && end < Date.now());

  const change = (modifiers: Redirect) =>
    void setLinkModifiers({ modifiers, eventAttributes: { changeType: 'Changed', linkModifier: 'Redirect' } });

  async function disable() {
    const { data } = await setLinkModifiers(disableRedirect);
    if (data) showSavedToast(t('ExpressLink:disableMessage'));
  }

  return (
    <>
      <PanelText helpUrl={EXPRESS_LINK}>
        {t(hasExpired ? 'ExpressLink:expiredMessage' : 'ExpressLink:activeMessage')}
      </PanelText>
      {end !== undefined && <CountdownTimer endTime={end} onEndTime={setHasExpired} />}
      <View>
        <DateInput
          title={t('ExpressLink:activeUntil')}
          titleMarginTop={0}
          date={end}
          timezone={zone}
          onChange={(instant) => instant !== end && change(redirectUntil(instant, zone))}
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
