/*
 * Reads the affiliate tokens, picks the Apple one and saves changes to it as a creation, an update
 * or a deletion. `saveToken` chooses the mutation by comparing the new text with the cache,
 * including changes still under way. The changes share one queue and show in the cache at once
 * through `storeToken`. If a response is lost, the token read back from the service decides
 * whether the change counts as saved.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { AffiliateProgramType } from '@/api/generated/enumerations';
import {
  CreateAffiliateTokenDocument,
  DeleteAffiliateTokenDocument,
  GetAffiliateTokensDocument,
  UpdateAffiliateTokenDocument,
  useGetAffiliateTokensQuery,
} from '@/api/generated/operations';
import type { GetAffiliateTokensQuery } from '@/api/generated/types';
import { Toast } from '@/core/handles/toast';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useTranslation } from '@/i18n/useTranslation';
import { useLoadState } from '@/modules/common';
import { createQueue } from '@/services/graphql/queue';
import { refetchQuery } from '@/services/graphql/refetch';
import { useRereadOnReturn } from '@/services/graphql/useRereadOnReturn';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { defaultErrorHandler } from '@/services/http/errorToasts';

const program = AffiliateProgramType.Apple;
/**
 * One queue for the module and not one per hook call, so a change begun on an earlier visit to the
 * screen stays in line with those of the next visit.
 */
const tokenQueue = createQueue({ refetch: refetchQuery({ query: GetAffiliateTokensDocument, variables: {} }) });

/**
 * Gives empty text alike for no response, no list and no Apple entry. It therefore can't tell "not
 * loaded" from "no token"; the hook returns `load` for that.
 */
const tokenIn = (response: GetAffiliateTokensQuery | null | undefined) =>
  response?.getAffiliateTokens?.find((known) => known.program === program)?.token ?? '';

/** Replaces the Apple token; empty text removes it. */
const storeToken = (token: string) => (cache: ApolloCache) => {
  // With `overwrite`, the returned list replaces the cached one instead of being combined with it
  // by a merge function, which could bring a removed token back.
  cache.updateQuery({ query: GetAffiliateTokensDocument, overwrite: true }, (response) => {
    // The former Apple entry is always taken out before the new one is added, so there are never
    // two. Tokens of other programmes are kept, and a cache without a list counts as an empty one.
    const others = response?.getAffiliateTokens?.filter((known) => known.program !== program) ?? [];
    const own = token === '' ? [] : [{ __typename: 'AffiliateToken' as const, program, token }];
    return { getAffiliateTokens: [...others, ...own] };
  });
};

/** The selected account's token for Apple's affiliate programme. */
export function useAffiliateToken() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const saveChange = useSaveChange();
  const { data, error, refetch } = useGetAffiliateTokensQuery();
  useRereadOnReturn(tokenQueue, data !== undefined);

  // Returns a function, so that `onSaved` can be given `report('created')` without showing the
  // toast right away. One translation serves all three cases and picks its wording by
  // `statusTypes`.
  const report = (statusTypes: 'created' | 'updated' | 'deleted') => () =>
    Toast.show({
      type: 'success',
      title: t('Settings:affiliateProgramSettings.affiliateTokenCreatedSuccess', { statusTypes }),
    });

  // Empty text deletes, any other text creates or updates. For example, "11lmaya" entered with
  // nothing stored is a creation. If "11lpots" follows while that is still being sent, the
  // optimistic cache already holds "11lmaya", so it becomes an update, and the queue keeps it
  // behind the creation.
  function saveToken(token: string) {
    const change = {
      queue: tokenQueue,
      refetchOnSuccess: true,
      optimisticUpdate: storeToken(token),
      onFailed(error: unknown) {
        CrashReporting.captureError(error);
        defaultErrorHandler();
      },
    };
    // Reads without the optimistic layer, as `readQuery` does by default. Otherwise the change
    // would find its own optimistic token and take it as proof that the service had stored it.
    const isStored = (cache: ApolloCache) => tokenIn(cache.readQuery({ query: GetAffiliateTokensDocument })) === token;

    if (token === '') {
      return saveChange({
        ...change,
        mutation: DeleteAffiliateTokenDocument,
        variables: { deleteAffiliateToken: { program } },
        // The `null` result stands in for the lost answer and makes the change a success;
        // `undefined` leaves it failed. For a deletion, `token` is empty, so it is confirmed when
        // no Apple token is found.
        recoverResponse: (cache) => (isStored(cache) ? { deleteAffiliateToken: null } : undefined),
        onSaved: report('deleted'),
      });
    }
    // Optimistic, because another visit to the screen may still be creating the token.
    if (tokenIn(client.readQuery({ query: GetAffiliateTokensDocument }, true)) === '') {
      return saveChange({
        ...change,
        mutation: CreateAffiliateTokenDocument,
        variables: { createAffiliateToken: { program, token } },
        recoverResponse: (cache) => (isStored(cache) ? { createAffiliateToken: null } : undefined),
        onSaved: report('created'),
      });
    }
    return saveChange({
      ...change,
      mutation: UpdateAffiliateTokenDocument,
      variables: { updateAffiliateToken: { program, token } },
      recoverResponse: (cache) => (isStored(cache) ? { updateAffiliateToken: null } : undefined),
      onSaved: report('updated'),
    });
  }

  return {
    token: tokenIn(data),
    load: useLoadState({ data, error, refetch }, () => tokenQueue.refresh(client)),
    saveToken,
  };
}
