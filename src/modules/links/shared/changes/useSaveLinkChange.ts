import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { markPageChanged } from '@/modules/appearance/shared/pageChanges';
import { isNotFound } from '@/services/graphql/isNotFound';
import type { Change } from '@/services/graphql/saveChange';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { forgetDeletedLink, isLoaded } from '../loading/deletedLinks';
import { linkQueue } from '../loading/linkQueue';
import { showDeletedError, showSaveError } from './errorToasts';

/** Passed along with a single change. `onFailed` replaces its usual error toast. */
export type FailureOptions = { onFailed?: () => void };

export type LinkChange<Data, Variables> = Change<Data, Variables> & {
  /** The link that changes. If it turns out to be deleted, that is what the user is told. */
  linkId?: number;
};

/** `useSaveChange` with the link queue and the link error toast. Every link mutation goes through it. */
export function useSaveLinkChange() {
  const { cache } = useApolloClient();
  const save = useSaveChange();
  return useCallback(
    <Data, Variables>({ linkId, onSaved, onFailed = showSaveError, ...change }: LinkChange<Data, Variables>) =>
      save<Data, Variables>({
        queue: linkQueue,
        ...change,
        onFailed(error) {
          // The links have been read again by now. If this one is still there, something else is missing.
          const isDeleted = linkId !== undefined && isNotFound(error) && !isLoaded(cache, linkId);
          if (!isDeleted) return onFailed(error);
          showDeletedError();
          forgetDeletedLink(cache, linkId);
        },
        onSaved(data) {
          markPageChanged();
          onSaved?.(data);
        },
      }),
    [cache, save],
  );
}
