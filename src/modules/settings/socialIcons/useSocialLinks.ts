import { useApolloClient } from '@apollo/client/react';
import { useEffect, useMemo } from 'react';
import { SocialLinksPosition } from '@/api/generated/enumerations';
import { useGetSocialIconsQuery } from '@/api/generated/operations';
import { socialIconQueue } from '@/modules/appearance/shared/socialIcons/socialIconQueue';
import { socialLinkIconsConfig } from '@/modules/appearance/shared/socialIcons/socialLinkIconsConfig';
import { useCloseScreen, useLoadState } from '@/modules/common';
import { defaultErrorHandler } from '@/services/http/errorToasts';

/** The icons as the service has them now. If they can't be read, the screen closes. */
export function useSocialLinks() {
  const client = useApolloClient();
  const closeScreen = useCloseScreen();
  const { data, error, refetch } = useGetSocialIconsQuery({ fetchPolicy: 'network-only' });
  const account = data?.currentUser?.selectedAccount;
  const load = useLoadState({ data: account, error, refetch }, () => socialIconQueue.refresh(client));
  const { hasFailed } = load;

  useEffect(() => {
    if (!hasFailed) return;
    defaultErrorHandler();
    closeScreen();
  }, [hasFailed, closeScreen]);

  return {
    // The spinner stays until the screen has closed.
    load: { ...load, isLoading: load.isLoading || hasFailed },
    fields: useMemo(() => socialLinkIconsConfig(data), [data]),
    placement: account?.socialLinksPosition ?? SocialLinksPosition.Bottom,
  };
}
