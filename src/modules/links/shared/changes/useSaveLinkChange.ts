import { useCallback } from 'react';
import type { Change } from '@/services/graphql/saveChange';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { linkQueue } from '../loading/linkQueue';
import { showSaveError } from './errorToasts';

/** `useSaveChange` for every change of a link. */
export function useSaveLinkChange() {
  const save = useSaveChange();
  return useCallback(
    <Data, Variables>(change: Change<Data, Variables>) =>
      save({ queue: linkQueue, onFailed: showSaveError, ...change }),
    [save],
  );
}
