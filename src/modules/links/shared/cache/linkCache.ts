import type { ApolloCache, FieldFunctionOptions, Reference } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import { GetLinksDocument, LinkFragmentFragmentDoc } from '@/api/generated/operations';
import type { Link, LinkList } from '../Link';
import { placementOf, type LinkOrder, type OrderedLink, type Rearrangement } from './linkOrder';
import { unlistedTopLevelIds } from './UnlistedLinkStore';

/** `optimistic`: including the changes that the service hasn't confirmed yet. */
type ReadOptions = { optimistic?: boolean };

export type Page = { status: LinkStatus; skip: number; numberOfLinks: number };

export const PAGE_SIZE = 10;

export const firstPageOf = (status: LinkStatus): Page => ({ numberOfLinks: PAGE_SIZE, skip: 0, status });

/** Always the same document and variables: the cache memoizes by them, so a long list is assembled only once. */
function listRequest(cache: ApolloCache) {
  const query: typeof GetLinksDocument = cache.transformDocument(GetLinksDocument);
  return { query, variables: firstPageOf(LinkStatus.Active) };
}

export const readLinkList = (cache: ApolloCache, { optimistic = false }: ReadOptions = {}): LinkList | undefined =>
  cache.readQuery({ ...listRequest(cache), optimistic })?.getLinks ?? undefined;

/** Returns the unsubscribe function. */
export const watchLinkList = (
  cache: ApolloCache,
  onChange: () => void,
  { optimistic = false }: ReadOptions = {},
): (() => void) => cache.watch({ ...listRequest(cache), optimistic, callback: onChange });

export const writePage = (cache: ApolloCache, variables: Page, list: LinkList): void =>
  void cache.writeQuery({ query: GetLinksDocument, variables, data: { getLinks: list } });

export const linkFragment = { fragment: LinkFragmentFragmentDoc, fragmentName: 'LinkFragment' };

export const readLink = (cache: ApolloCache, id: number, { optimistic = false }: ReadOptions = {}): Link | undefined =>
  cache.readFragment({ ...linkFragment, id: linkCacheId(id), optimistic }) ?? undefined;

export const writeLink = (cache: ApolloCache, link: Link): void =>
  void cache.writeFragment({ ...linkFragment, id: linkCacheId(link.id), data: link });

/**
 * Call it first in an optimistic update. When an earlier change ends, Apollo applies this one anew, but would return the
 * memoised link that already has it.
 */
export const forgetMemoised = (cache: ApolloCache, id: number): void =>
  void cache.modify({ id: linkCacheId(id), broadcast: false, fields: (_, { INVALIDATE }) => INVALIDATE });

/** Updates a link's normalized record, and so every list that contains it. Does nothing if it isn't cached. */
export function changeLink(cache: ApolloCache, id: number, change: (link: Link) => Omit<Link, 'children'>): void {
  forgetMemoised(cache, id);
  const link = readLink(cache, id);
  if (!link) return;
  const previous = new Map<string, unknown>(Object.entries(link));
  const changed = Object.entries(change(link)).filter(([name, value]) => value !== previous.get(name));
  cache.modify({
    id: linkCacheId(id),
    fields: Object.fromEntries(changed.map(([name, value]) => [name, () => value])),
  });
}

type StoredList = Omit<LinkList, 'items'> & { items: readonly Reference[]; status?: LinkStatus };
type ReadField = FieldFunctionOptions['readField'];

/** Reads the stored list of refs without assembling its links. */
function peek<Result>(
  cache: ApolloCache,
  select: (list: StoredList, readField: ReadField) => Result,
  options: ReadOptions = {},
) {
  let result: Result | undefined;
  cache.modify({
    optimistic: options.optimistic,
    broadcast: false,
    fields: {
      getLinks(stored, { readField }) {
        result = select(stored, readField);
        return stored;
      },
    },
  });
  return result;
}

export const readLinkOrder = (cache: ApolloCache, options?: ReadOptions): LinkOrder =>
  peek(cache, orderOf, options) ?? { totalCount: 0, items: [] };

export const countCachedLinks = (cache: ApolloCache, options?: ReadOptions): number =>
  peek(cache, ({ items }) => items.length, options) ?? 0;

/** Whether the list, by default the confirmed one, contains a link at the top level or in a collection. */
export const isListed = (cache: ApolloCache, id: number, options?: ReadOptions): boolean =>
  placementOf(readLinkOrder(cache, options), id) !== undefined;

/** Whether the cached list is the active links or the archive. Undefined before the first load. */
export const readListStatus = (cache: ApolloCache): LinkStatus | undefined => peek(cache, ({ status }) => status);

/**
 * Adds, removes or reorders links in the cached list. It works on refs only, because reading a thousand full links
 * would take too long. Does nothing without a cached list.
 */
export function rearrangeLinks(cache: ApolloCache, change: Rearrangement): void {
  let changed: readonly OrderedLink[] = [];
  cache.modify({
    fields: {
      getLinks(stored, { readField }) {
        const before = orderOf(stored, readField);
        const after = change(before);
        changed = changedLinks(before, after);
        return { ...stored, totalCount: after.totalCount, items: after.items.map(toRef) };
      },
    },
  });
  writeMembers(cache, changed);
}

/** Leaves out a link that is new to the list, which keeps the `children` of its own record. */
function changedLinks(before: LinkOrder, after: LinkOrder): OrderedLink[] {
  const known = new Map(before.items.map((link) => [link.id, link]));
  return after.items.filter((link) => known.has(link.id) && known.get(link.id) !== link);
}

function writeMembers(cache: ApolloCache, links: readonly OrderedLink[]): void {
  for (const { id, members } of links) {
    cache.modify({ id: linkCacheId(id), fields: { children: () => members.map((member) => toRef({ id: member })) } });
  }
}

/** The active links that are cached individually while the cached list is the archive: a deep link opened them. */
export const readUnlistedActiveLinks = (cache: ApolloCache, options?: ReadOptions): Link[] =>
  unlistedTopLevelIds()
    .flatMap((id) => readLink(cache, id, options) ?? [])
    .filter(({ status }) => status === LinkStatus.Active);

/** Like `rearrangeLinks`. While the cached list is the archive, only the members of unlisted collections change. */
export function rearrangeActiveLinks(cache: ApolloCache, change: Rearrangement): void {
  if (readListStatus(cache) !== LinkStatus.Archived) return rearrangeLinks(cache, change);
  const items = readUnlistedActiveLinks(cache).map(({ id, children }) => ({
    id,
    members: children?.map((member) => member.id) ?? [],
  }));
  const before = { totalCount: items.length, items };
  writeMembers(cache, changedLinks(before, change(before)));
}

function orderOf({ totalCount, items }: StoredList, readField: ReadField): LinkOrder {
  const idOf = (link: Reference) => readField<number>('id', link) ?? 0;
  const membersOf = (link: Reference) => readField<readonly Reference[]>('children', link) ?? [];
  return { totalCount, items: items.map((link) => ({ id: idOf(link), members: membersOf(link).map(idOf) })) };
}

export const linkCacheId = (id: number): string => `Link:${id}`;
const toRef = ({ id }: { id: number }): Reference => ({ __ref: linkCacheId(id) });

/** Remove the link from the list first, or the list keeps a dangling ref. */
export const evictLink = (cache: ApolloCache, id: number): boolean => cache.evict({ id: linkCacheId(id) });
