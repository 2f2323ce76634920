import { useApolloClient } from '@apollo/client/react';
import { useCallback, useSyncExternalStore } from 'react';
import type { LinkList } from '../Link';
import { readLinkList, watchLinkList } from './linkCache';

/**
 * The cached list including optimistic updates. `useQuery` would return the same, but at each change
 * it reads the list twice and compares the two, link by link.
 */
export function useCachedLinkList(): LinkList | undefined {
  const { cache } = useApolloClient();
  const subscribe = useCallback(
    (onChange: () => void) => watchLinkList(cache, onChange, { optimistic: true }),
    [cache],
  );
  return useSyncExternalStore(subscribe, () => readLinkList(cache, { optimistic: true }));
}
