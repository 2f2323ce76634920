import { useCallback } from 'react';
import { markPageChanged } from '@/modules/appearance/shared/pageChanges';
import type { Change } from '@/services/graphql/saveChange';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { linkQueue } from '../loading/linkQueue';
import { showSaveError } from './errorToasts';

/** Passed along with a single change. `onFailed` replaces its usual error toast. */
export type FailureOptions = { onFailed?: () => void };

/** `useSaveChange` with the link queue and the link error toast. Every link mutation goes through it. */
export function useSaveLinkChange() {
  const save = useSaveChange();
  return useCallback(
    <Data, Variables>({ onSaved, ...change }: Change<Data, Variables>) =>
      save<Data, Variables>({
        queue: linkQueue,
        onFailed: showSaveError,
        ...change,
        onSaved(data) {
          markPageChanged();
          onSaved?.(data);
        },
      }),
    [save],
  );
}
