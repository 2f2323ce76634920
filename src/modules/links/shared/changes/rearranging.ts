import type { ApolloCache } from '@apollo/client';
import { keepListInStore } from '../keepInStore';
import { rearrangeLinks } from '../linkCache';
import type { Rearrangement } from '../linkOrder';

/** The steps of a change that moves or removes links: the same before and after the service has answered. */
export const rearranging = (cache: ApolloCache, change: Rearrangement) => ({
  expect: (cached: ApolloCache) => rearrangeLinks(cached, change),
  settle: (cached: ApolloCache) => rearrangeLinks(cached, change),
  onSaved: () => keepListInStore(cache),
});
