/*
 * Opens the share flow for one link: it shows the link's title and short URL, a menu of further
 * steps and a share button. The short link from `useShortLink` feeds all three, so the button
 * stays disabled and the destination blank until it is there.
 */
import { useRef } from 'react';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, ModalScreen, ScreenFrame } from '@/modules/common';
import { titleOrUrl } from '@/modules/links/shared/urls/linkUrls';
import { ShareLinkRoutes } from '@/navigation/routes/nestedRoutes';
import { openShare } from '../shared/openShare';
import { getOptionText, getOtherText } from './destinationTexts';
import { ShareLinkMenu, type MenuRoute } from './ShareLinkMenu';
import type { ShareLinkScreenProps } from './ShareLinkScreenProps';
import { TitleBlock } from './TitleBlock';
import { useDestinationChoice } from './useDestinationChoice';
import { useShortLink } from './useShortLink';

const SELECTION_DEBOUNCE_MS = 1000;

export function ShareLinkView({ navigation, route }: ShareLinkScreenProps<typeof ShareLinkRoutes.Main>) {
  const { link } = route.params;
  const { t } = useTranslation();
  const { username } = useSelectedAccount();
  const { shortLink, loading, hasError, retry } = useShortLink({ link });
  // Empty without a short link and also when its `sourceUrl` is null. Both cases disable sharing.
  const uri = shortLink?.sourceUrl ?? '';
  const title = titleOrUrl(link);
  const { option, otherUrl } = useDestinationChoice(link, shortLink);
  // A matching option comes first, then the other URL. With neither, this is undefined and the
  // menu keeps a blank line.
  const destination = option ? getOptionText(t, link, option) : otherUrl && getOtherText(t, otherUrl);
  // A ref, because a second tap can come before a render. Starting at 0 lets the first tap
  // through.
  const lastSelectedAt = useRef(0);

  function select(name: MenuRoute) {
    // Two quick taps would stack two screens.
    const isRepeat = Date.now() - lastSelectedAt.current < SELECTION_DEBOUNCE_MS;
    // Ignored taps count too, so each one restarts the pause: of taps at 0, 800 and 1600 ms only
    // the first opens a screen.
    lastSelectedAt.current = Date.now();
    if (isRepeat) return;
    // The notify screen takes just the link's id, the others the whole link.
    if (name === ShareLinkRoutes.NotifySubscribers) navigation.navigate(name, { id: link.id });
    else navigation.navigate(name, { link });
  }

  const shareButton = (
    <Button
      fullWidth
      title={t('ShareLinkScreens:shareLink.shareButtonLabel')}
      disabled={!uri}
      onPress={() => void openShare({ username, uri })}
    />
  );
  return (
    <ModalScreen title="ShareLinkScreens:shareLink.heading" closeButtonType="close">
      <ScreenFrame hasFooterDivider footer={shareButton}>
        <TitleBlock title={title} shortUrl={uri} loadingShortUrl={loading} hasFailed={hasError} onRetry={retry} />
        <ShareLinkMenu destination={destination} onSelect={select} />
      </ScreenFrame>
    </ModalScreen>
  );
}
