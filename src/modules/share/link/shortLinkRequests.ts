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

const errorMessages = {
  create: 'Error getting or creating the short link, please try again later.',
  read: 'Error getting the short link, please try again later.',
  destination: "Error updating the short link's destination please try again later.",
  path: "Error updating the short link's path please try again later.",
  availability: 'Error checking if the path is available, please try again later.',
};

export const showShortLinkError = (request: keyof typeof errorMessages): void =>
  Toast.show({
    type: 'error',
    title: i18nInstance.t('Global:error'),
    message: errorMessages[request],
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
