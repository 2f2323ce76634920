import type { ApolloCache } from '@apollo/client';
import { rearrangeLinks } from '../cache/linkCache';
import type { Rearrangement } from '../cache/linkOrder';
import { keepListInStore } from '../store/keepInStore';

/** The steps of a change that moves or removes links: the same before and after the service has answered. */
export const rearranging = (cache: ApolloCache, change: Rearrangement) => ({
  optimisticUpdate: (cached: ApolloCache) => rearrangeLinks(cached, change),
  settle: (cached: ApolloCache) => rearrangeLinks(cached, change),
  onSaved: () => keepListInStore(cache),
});
