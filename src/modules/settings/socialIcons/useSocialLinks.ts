/*
 * Loads the social icons and derives the fields and the placement from them. The request goes
 * through `socialIconQueue`, while the Apollo query only watches the cache, so whatever is written
 * there shows without another request.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { SocialLinksPosition } from '@/api/generated/enumerations';
import { useGetSocialIconsQuery } from '@/api/generated/operations';
import { socialIconQueue } from '@/modules/appearance/shared/socialIcons/socialIconQueue';
import { socialLinkIconsConfig } from '@/modules/appearance/shared/socialIcons/socialLinkIconsConfig';
import { useCloseScreen, useLoadState } from '@/modules/common';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';
import { defaultErrorHandler } from '@/services/http/errorToasts';

/** The icons as the service has them now. If they can't be read, the screen closes. */
export function useSocialLinks() {
  const client = useApolloClient();
  const closeScreen = useCloseScreen();
  // Data left in the cache by an earlier visit doesn't count as loaded until this visit's own read
  // succeeds.
  const [hasLoaded, setHasLoaded] = useState(false);
  // Loaded through the queue: what the last visit changed may still be on its way.
  const { data } = useGetSocialIconsQuery({ fetchPolicy: 'cache-only' });
  // Has to stay the same function between renders: the effect below depends on it and would load
  // again.
  const refresh = useCallback(() => socialIconQueue.refresh(client), [client]);
  useRereadOnReturn(socialIconQueue, hasLoaded);

  useEffect(() => {
    // Set on leaving. A read that fails later then shows no toast, and doesn't close whatever
    // screen is in front by that time.
    let isLeft = false;
    function giveUp() {
      if (isLeft) return;
      defaultErrorHandler();
      closeScreen();
    }
    refresh().then(() => setHasLoaded(true), giveUp);
    return () => {
      isLeft = true;
    };
  }, [refresh, closeScreen]);

  const account = data?.currentUser?.selectedAccount;
  return {
    load: useLoadState({ data: hasLoaded && account, refetch: refresh }),
    fields: useMemo(() => socialLinkIconsConfig(data), [data]),
    placement: account?.socialLinksPosition ?? SocialLinksPosition.Bottom,
  };
}
