/*
 * Supplies the account's integrations, a way to create one, and the load state of the page. The
 * queue made here is shared with the neighbouring hooks, which gives their reads and writes a
 * single order. Creating a record waits for the refetch that follows it, and a refetch that fails
 * is remembered until a later refresh succeeds.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { IntegrationType } from '@/api/generated/enumerations';
import {
  GetMailingListIntegrationsDocument,
  SetMailingListIntegrationDocument,
  useGetMailingListIntegrationsQuery,
} from '@/api/generated/operations';
import { useTranslation } from '@/i18n/useTranslation';
import { useLoadState, withLoadingOverlay } from '@/modules/common';
import { createQueue } from '@/services/graphql/queue';
import { refetchQuery } from '@/services/graphql/refetch';
import { useRefreshOnOpen } from '@/services/graphql/useRefreshOnOpen';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { newIntegration } from './integrationRecord';
import { reportOutcome } from './reportOutcome';

/**
 * Used by the queue's refetch and by the cache lookup in create, so that both look at the same
 * result.
 */
const query = GetMailingListIntegrationsDocument;

/** Orders everything that reads or writes the account's mailing lists. */
export const mailingListQueue = createQueue({ refetch: refetchQuery({ query, variables: {} }) });

/** The sign-up fields of the selected account's page. */
export function useMailingListIntegrations() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const saveChange = useSaveChange();
  const { data, error } = useGetMailingListIntegrationsQuery();
  // Both hooks get false until the first data is there.
  useRefreshOnOpen(mailingListQueue, data !== undefined);
  useRereadOnReturn(mailingListQueue, data !== undefined);
  /** A new record couldn't be read. */
  const [isIncomplete, setIsIncomplete] = useState(false);

  /** Waits until the new record can be edited: only the service knows its id. */
  const create = (type: IntegrationType) =>
    withLoadingOverlay(async () => {
      const result = await saveChange({
        mutation: SetMailingListIntegrationDocument,
        variables: { integration: newIntegration(type) },
        queue: mailingListQueue,
        refetchOnSuccess: true,
        // Looks for the type, because the id of the new record isn't known here. If the query
        // isn't in the cache, the lookup gives undefined, the same as for a type that isn't found.
        recoverResponse: (cache) =>
          cache.readQuery({ query })?.getMailingListIntegrations?.some((known) => known.type === type)
            ? { setMailingListIntegration: null }
            : undefined,
        ...reportOutcome,
      });
      // Without data nothing was created and the flag keeps its value. Otherwise create resolves
      // only once the refetch has ended.
      if (result.data) setIsIncomplete(!(await result.refetched));
      return result;
    }, t('Global:saving'));

  async function refetch() {
    // Cleared after the refresh, not before: if that rejects, the page stays marked as incomplete.
    await mailingListQueue.refresh(client);
    setIsIncomplete(false);
  }

  // While the flag is set, load gets no data and the flag itself as the error, even if the query
  // still holds the earlier list.
  return {
    integrations: data?.getMailingListIntegrations ?? [],
    load: useLoadState({ data: isIncomplete ? undefined : data, error: error ?? isIncomplete, refetch }),
    create,
  };
}
