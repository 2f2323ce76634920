import { defaultErrorHandler } from '@/services/http/errorToasts';
import { useWaiting } from './useWaiting';

/** The props of every `RefreshControl`. The spinner shows until the promise settles, and an error toast if it rejects. */
export function usePullToRefresh(refresh: () => unknown) {
  const { isWaiting: refreshing, run: onRefresh } = useWaiting(async () => {
    try {
      await refresh();
    } catch {
      defaultErrorHandler();
    }
  });
  return { refreshing, onRefresh };
}
