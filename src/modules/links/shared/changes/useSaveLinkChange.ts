import { useCallback } from 'react';
import type { Change } from '@/services/graphql/saveChange';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { linkQueue } from '../loading/linkQueue';
import { showSaveError } from './errorToasts';

/** `useSaveChange` for every change of a link. */
export function useSaveLinkChange() {
  const save = useSaveChange();
  return useCallback(
    <Data extends object, Variables>(change: Change<Data, Variables>) =>
      save({ queue: linkQueue, isSaved: hasRecord, onFailed: showSaveError, ...change }),
    [save],
  );
}

/** Without a record in its answer, the service has done nothing. */
const hasRecord = (answer: object): boolean => !Object.values(answer).includes(null);
