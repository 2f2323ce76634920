import type { ApolloCache, FieldFunctionOptions, Reference } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import { GetLinksDocument, LinkFragmentFragmentDoc } from '@/api/generated/operations';
import type { Link, LinkList } from '../Link';
import { placementOf, type LinkOrder, type PlacedLink, type Rearrangement } from './linkOrder';

/** `optimistic`: including the changes that the service hasn't confirmed yet. */
type View = { optimistic?: boolean };

export type Page = { status: LinkStatus; skip: number; numberOfLinks: number };

export const PAGE_SIZE = 10;

export const firstPageOf = (status: LinkStatus): Page => ({ numberOfLinks: PAGE_SIZE, skip: 0, status });

/** Always the same document and variables: the cache memoizes by them, so a long list is assembled only once. */
function listRequest(cache: ApolloCache) {
  const query: typeof GetLinksDocument = cache.transformDocument(GetLinksDocument);
  return { query, variables: firstPageOf(LinkStatus.Active) };
}

export const readLinkList = (cache: ApolloCache, { optimistic = false }: View = {}): LinkList | undefined =>
  cache.readQuery({ ...listRequest(cache), optimistic })?.getLinks ?? undefined;

/** Returns the function that stops the watch. */
export const watchLinkList = (
  cache: ApolloCache,
  onChange: () => void,
  { optimistic = false }: View = {},
): (() => void) => cache.watch({ ...listRequest(cache), optimistic, callback: onChange });

export const writePage = (cache: ApolloCache, variables: Page, list: LinkList): void =>
  void cache.writeQuery({ query: GetLinksDocument, variables, data: { getLinks: list } });

export const linkFragment = { fragment: LinkFragmentFragmentDoc, fragmentName: 'LinkFragment' };

export const readLink = (cache: ApolloCache, id: number): Link | undefined =>
  cache.readFragment({ ...linkFragment, id: keyOf(id) }) ?? undefined;

export const writeLink = (cache: ApolloCache, link: Link): void =>
  void cache.writeFragment({ ...linkFragment, id: keyOf(link.id), data: link });

/** Changes a link in every list that holds it. Does nothing if it isn't cached. */
export function changeLink(cache: ApolloCache, id: number, change: (link: Link) => Omit<Link, 'children'>): void {
  const link = readLink(cache, id);
  if (!link) return;
  const former = new Map<string, unknown>(Object.entries(link));
  const changed = Object.entries(change(link)).filter(([name, value]) => value !== former.get(name));
  cache.modify({ id: keyOf(id), fields: Object.fromEntries(changed.map(([name, value]) => [name, () => value])) });
}

type StoredList = Omit<LinkList, 'items'> & { items: readonly Reference[]; status?: LinkStatus };
type ReadField = FieldFunctionOptions['readField'];

/** Reads the list as it is stored, without assembling its links. */
function peek<Found>(cache: ApolloCache, look: (list: StoredList, readField: ReadField) => Found, view: View = {}) {
  let found: Found | undefined;
  cache.modify({
    optimistic: view.optimistic,
    broadcast: false,
    fields: {
      getLinks(stored, { readField }) {
        found = look(stored, readField);
        return stored;
      },
    },
  });
  return found;
}

export const readLinkOrder = (cache: ApolloCache, view?: View): LinkOrder =>
  peek(cache, orderOf, view) ?? { totalCount: 0, items: [] };

export const countCachedLinks = (cache: ApolloCache, view?: View): number =>
  peek(cache, ({ items }) => items.length, view) ?? 0;

/** Whether the confirmed list holds a link, at the top level or in a collection. */
export const isListed = (cache: ApolloCache, id: number): boolean =>
  placementOf(readLinkOrder(cache), id) !== undefined;

/** Which of the two lists was loaded last. */
export const readListStatus = (cache: ApolloCache): LinkStatus | undefined => peek(cache, ({ status }) => status);

/**
 * Changes which links the cached list holds, and in which order. It works on references only: reading a thousand whole
 * links would take too long. Does nothing without a cached list.
 */
export function rearrangeLinks(cache: ApolloCache, change: Rearrangement): void {
  let changed: readonly PlacedLink[] = [];
  cache.modify({
    fields: {
      getLinks(stored, { readField }) {
        const before = orderOf(stored, readField);
        const after = change(before);
        // A link that is new to the list keeps the members that its own record has.
        const known = new Map(before.items.map((link) => [link.id, link]));
        changed = after.items.filter((link) => known.has(link.id) && known.get(link.id) !== link);
        return { ...stored, totalCount: after.totalCount, items: after.items.map(referenceTo) };
      },
    },
  });
  for (const { id, members } of changed) {
    cache.modify({ id: keyOf(id), fields: { children: () => members.map((member) => referenceTo({ id: member })) } });
  }
}

/** For changes that mean nothing to the archive, which may be the cached list. */
export function rearrangeActiveLinks(cache: ApolloCache, change: Rearrangement): void {
  if (readListStatus(cache) !== LinkStatus.Archived) rearrangeLinks(cache, change);
}

function orderOf({ totalCount, items }: StoredList, readField: ReadField): LinkOrder {
  const idOf = (link: Reference) => readField<number>('id', link) ?? 0;
  const membersOf = (link: Reference) => readField<readonly Reference[]>('children', link) ?? [];
  return { totalCount, items: items.map((link) => ({ id: idOf(link), members: membersOf(link).map(idOf) })) };
}

export const keyOf = (id: number): string => `Link:${id}`;
const referenceTo = ({ id }: { id: number }): Reference => ({ __ref: keyOf(id) });

/** Remove it from the list first. */
export const evictLink = (cache: ApolloCache, id: number): boolean => cache.evict({ id: keyOf(id) });
