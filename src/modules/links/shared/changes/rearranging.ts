import type { ApolloCache } from '@apollo/client';
import { rearrangeLinks } from '../linkCache';
import type { Rearrangement } from '../linkOrder';
import { LinkStore } from '../LinkStore';

/** The steps of a change that moves, adds or removes links: the same before and after the service has answered. */
export const rearranging = (change: Rearrangement) => ({
  expect: (cache: ApolloCache) => rearrangeLinks(cache, change),
  settle: (cache: ApolloCache) => rearrangeLinks(cache, change),
  onSaved: () => LinkStore.getState().rearrange(change),
});
