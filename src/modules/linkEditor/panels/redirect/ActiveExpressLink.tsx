import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, CountdownTimer, DateInput, EXPRESS_LINK, Icon, TimezonePicker, Toast } from '@/modules/common';
import { useActiveLinks } from '@/modules/links/shared/loading/useActiveLinks';
import { isRedirecting } from '@/modules/links/shared/rules/linkRules';
import { Spacing } from '@/theme/Sizes';
import { useLinkEditorContext } from '../../LinkEditorProvider';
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

  const { link } = useLinkEditorContext();
  const { links } = useActiveLinks();
  /** A page has one redirect, and another link may have got it since this one has expired. */
  const isReplaced = hasExpired && links.some((other) => other.id !== link.id && isRedirecting(other));

  function extend(newEnd: number) {
    if (newEnd === end) return;
    if (!isReplaced) return change(redirectUntil(newEnd, zone));
    Toast.show({ type: 'error', message: t('ExpressLink:overlay.otherActiveExpressLink.message') });
  }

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
          onChange={extend}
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
