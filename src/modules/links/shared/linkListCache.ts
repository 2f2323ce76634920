import type { ApolloCache, Reference } from '@apollo/client';
import { cache as clientCache } from '../../../api/cache';
import { GetLinksDocument, LinkFragmentFragmentDoc } from '../../../api/generated/operations';
import { accountChanged } from '../../../core/session/moments';
import type { Link, LinkList, LinkMember } from './Link';
import { LinkStore } from './LinkStore';

/** `pending`: with the changes that the service hasn't confirmed yet. */
type View = { pending?: boolean };

export const readLinkList = (cache: ApolloCache, { pending = false }: View = {}): LinkList | undefined =>
  cache.readQuery({ query: GetLinksDocument, optimistic: pending })?.getLinks ?? undefined;

export const readLink = (cache: ApolloCache, id: number, { pending = false }: View = {}): Link | undefined =>
  cache.readFragment({
    id: keyOf({ id }),
    fragment: LinkFragmentFragmentDoc,
    fragmentName: 'LinkFragment',
    optimistic: pending,
  }) ?? undefined;

/** Changes a link in every list that holds it. One that isn't cached stays unknown. */
export function changeLink(cache: ApolloCache, id: number, change: (link: Link) => Link): void {
  const link = readLink(cache, id);
  if (link) writeDifference(cache, link, change(link));
}

/** Writes only what differs: with a thousand links, a whole list would take too long. Without a list, nothing. */
export function changeLinkList(cache: ApolloCache, change: (list: LinkList) => LinkList): void {
  const before = readLinkList(cache);
  if (!before) return;
  const after = change(before);
  const known = new Map(withMembers(before).map((link) => [link.id, link]));
  for (const link of withMembers(after)) writeDifference(cache, known.get(link.id) ?? readLink(cache, link.id), link);
  cache.modify({
    fields: {
      getLinks: (stored) => ({ ...stored, totalCount: after.totalCount, items: after.items.map(referenceTo) }),
    },
  });
}

type CachedLink = LinkMember & Partial<Pick<Link, 'children'>>;

const withMembers = ({ items }: LinkList): CachedLink[] => items.flatMap((link) => [link, ...(link.children ?? [])]);

function writeDifference(cache: ApolloCache, before: CachedLink | undefined, after: CachedLink): void {
  if (!before || before === after) return;
  const former = new Map<string, unknown>(Object.entries(before));
  const changed = Object.entries(after).filter(([name, value]) => value !== former.get(name));
  const stored = new Map<string, unknown>([...changed, ['children', after.children?.map(referenceTo)]]);
  cache.modify({
    id: keyOf(after),
    fields: Object.fromEntries(changed.map(([name]) => [name, () => stored.get(name)])),
  });
}

const keyOf = ({ id }: { id: number }): string => `Link:${id}`;
const referenceTo = (link: { id: number }): Reference => ({ __ref: keyOf(link) });

/** Lists must have let go of it before. */
export function forgetLink(cache: ApolloCache, id: number): void {
  cache.evict({ id: keyOf({ id }) });
}

// The store follows what was confirmed, so a refused change never gets there.

export function keepListInStore(cache: ApolloCache): void {
  const list = readLinkList(cache);
  if (list) LinkStore.getState().setLinks(list.items);
}

export function keepLinkInStore(cache: ApolloCache, id: number): void {
  const link = readLink(cache, id);
  if (link) LinkStore.getState().updateLink(link);
}

accountChanged.register(() => {
  clientCache.evict({ id: 'ROOT_QUERY', fieldName: 'getLinks' });
});
