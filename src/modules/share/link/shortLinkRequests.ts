import { useEffect } from 'react';
import { GetShortLinkDocument } from '@/api/generated/operations';
import { DataDog } from '@/core/monitoring/DataDog';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { i18nInstance } from '@/i18n/language';
import { Toast } from '@/modules/common';
import { createQueue } from '@/services/graphql/queue';
import { fetchQuery, type Refetch } from '@/services/graphql/refetch';
import { ShortLinkStore } from './ShortLinkStore';

/** It has nothing of its own to refetch: each update names its short link, and creating one is safe to repeat. */
export const shortLinkQueue = createQueue({ refetch: () => Promise.resolve() });

/** Reads a short link into the store. */
export const fetchShortLink =
  (uuid: string): Refetch =>
  async (client, signal) => {
    const { shortLink } = await fetchQuery(
      client,
      { query: GetShortLinkDocument, variables: { link: { uuid } } },
      signal,
    );
    if (shortLink) ShortLinkStore.getState().addShortLink(shortLink);
  };

type ShortLinkRequest = 'create' | 'read' | 'destination' | 'path' | 'availability';

export const showShortLinkError = (request: ShortLinkRequest): void =>
  Toast.show({
    type: 'error',
    title: i18nInstance.t('Global:error'),
    message: i18nInstance.t(`ShareLinkScreens:error.${request}`),
    timeToDismiss: 3000,
  });

/** The account as short-link mutations take it. A missing one is logged under the caller's name; the request still goes out. */
export function useShortLinkAccount(hookName: string) {
  const { accountId, accountUuid } = useSelectedAccount();
  const isMissing = !accountId || !accountUuid;
  useEffect(() => {
    if (isMissing) DataDog.log.info(`${hookName}: accountId or accountUuid is missing`);
  }, [hookName, isMissing]);
  return { accountId: String(accountId), accountUuid };
}
