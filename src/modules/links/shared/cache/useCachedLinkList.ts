import { useApolloClient } from '@apollo/client/react';
import { useCallback, useSyncExternalStore } from 'react';
import type { LinkList } from '../Link';
import { readLinkList, watchLinkList } from './linkCache';

/**
 * The cached list with the changes that are still on their way. A watched query would give the same, but at each change
 * it reads the list twice and compares the two, link by link.
 */
export function useCachedLinkList(): LinkList | undefined {
  const { cache } = useApolloClient();
  const subscribe = useCallback((onChange: () => void) => watchLinkList(cache, onChange), [cache]);
  return useSyncExternalStore(subscribe, () => readLinkList(cache, { pending: true }));
}
