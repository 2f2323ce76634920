import { useCallback } from 'react';
import type { Change } from '../../../../services/graphql/saveChange';
import { useSaveChange } from '../../../../services/graphql/useSaveChange';
import { tellNotSaved } from './linkFailures';
import { linkQueue } from './linkQueue';

/** `useSaveChange` for every change of a link. */
export function useSaveLinkChange() {
  const save = useSaveChange();
  return useCallback(
    <Data, Variables>(change: Change<Data, Variables>) => save({ queue: linkQueue, onFailed: tellNotSaved, ...change }),
    [save],
  );
}
