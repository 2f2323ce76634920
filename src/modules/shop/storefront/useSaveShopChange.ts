import { useCallback } from 'react';
import { useLogger } from '@/core/monitoring/Logger';
import { markPageChanged } from '@/modules/appearance/shared/pageChanges';
import type { Change, SavedChange } from '@/services/graphql/saveChange';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { watchAccount } from '@/services/graphql/watchAccount';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { shopQueue } from './shopQueue';

type ShopChange<Data, Variables> = Omit<Change<Data, Variables>, 'queue'> & {
  /** Names the change in the log if it fails. */
  name: string;
};

/** Batches of which one change has failed. The user is told once. */
const failedBatches = new WeakSet<object>();

/** The one way to change products, collections and posts: `saveChange` in the shop's queue. */
export function useSaveShopChange() {
  const saveChange = useSaveChange();
  const logger = useLogger();
  return useCallback(
    async <Data, Variables>({
      name,
      onSaved,
      onFailed = defaultErrorHandler,
      ...change
    }: ShopChange<Data, Variables>): Promise<SavedChange<Data>> => {
      const hasAccountChanged = watchAccount();
      const result = await saveChange<Data, Variables>({
        ...change,
        queue: shopQueue,
        onSaved(data) {
          markPageChanged();
          onSaved?.(data);
        },
        onFailed(error) {
          logger.error(name, error);
          const { batch } = change;
          if (!batch || !failedBatches.has(batch)) onFailed(error);
          if (batch) failedBatches.add(batch);
        },
      });
      // The caller's events and sheets would be those of the account that is selected by now.
      return hasAccountChanged() ? {} : result;
    },
    [saveChange, logger],
  );
}

export type SaveShopChange = ReturnType<typeof useSaveShopChange>;
