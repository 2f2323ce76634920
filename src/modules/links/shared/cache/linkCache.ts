import type { ApolloCache, FieldFunctionOptions, Reference } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import { GetLinksDocument, LinkFragmentFragmentDoc } from '@/api/generated/operations';
import type { Link, LinkList } from '../Link';
import type { LinkOrder, PlacedLink, Rearrangement } from './linkOrder';

/** `pending`: with the changes that the service hasn't confirmed yet. */
type View = { pending?: boolean };

export const firstPageOf = (status: LinkStatus) => ({ numberOfLinks: 10, skip: 0, status });

/** Always the same document and variables, so that a long list is put together once and remembered. */
function listRequest(cache: ApolloCache) {
  const query: typeof GetLinksDocument = cache.transformDocument(GetLinksDocument);
  return { query, variables: firstPageOf(LinkStatus.Active) };
}

export const readLinkList = (cache: ApolloCache, { pending = false }: View = {}): LinkList | undefined =>
  cache.readQuery({ ...listRequest(cache), optimistic: pending })?.getLinks ?? undefined;

/** Tells of every change, also of a pending one. Gives the end of the watch. */
export const watchLinkList = (cache: ApolloCache, onChange: () => void): (() => void) =>
  cache.watch({ ...listRequest(cache), optimistic: true, callback: onChange });

export const readLink = (cache: ApolloCache, id: number): Link | undefined =>
  cache.readFragment({ id: keyOf(id), fragment: LinkFragmentFragmentDoc, fragmentName: 'LinkFragment' }) ?? undefined;

/** Changes a link in every list that holds it. One that isn't cached stays unknown. */
export function changeLink(cache: ApolloCache, id: number, change: (link: Link) => Omit<Link, 'children'>): void {
  const link = readLink(cache, id);
  if (!link) return;
  const former = new Map<string, unknown>(Object.entries(link));
  const changed = Object.entries(change(link)).filter(([name, value]) => value !== former.get(name));
  cache.modify({ id: keyOf(id), fields: Object.fromEntries(changed.map(([name, value]) => [name, () => value])) });
}

type StoredList = Omit<LinkList, 'items'> & { items: readonly Reference[]; status?: LinkStatus };
type ReadField = FieldFunctionOptions['readField'];

/** Looks at the list as it is stored, without putting its links together. */
function peek<Found>(cache: ApolloCache, look: (list: StoredList, readField: ReadField) => Found, view: View = {}) {
  let found: Found | undefined;
  cache.modify({
    optimistic: view.pending,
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

export const countCachedLinks = (cache: ApolloCache): number => peek(cache, ({ items }) => items.length) ?? 0;

/** Which of the two lists was loaded last. */
export const readListStatus = (cache: ApolloCache): LinkStatus | undefined => peek(cache, ({ status }) => status);

/**
 * Changes which links the cached list holds, and in which order. Of the links themselves it reads and writes nothing:
 * with a thousand of them, that would take too long. Without a cached list, nothing happens.
 */
export function rearrangeLinks(cache: ApolloCache, change: Rearrangement): void {
  let changed: readonly PlacedLink[] = [];
  cache.modify({
    fields: {
      getLinks(stored, { readField }) {
        const before = orderOf(stored, readField);
        const after = change(before);
        // Of a link that comes into sight, only its own record knows the members.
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

function orderOf({ totalCount, items }: StoredList, readField: ReadField): LinkOrder {
  const idOf = (link: Reference) => readField<number>('id', link) ?? 0;
  const membersOf = (link: Reference) => readField<readonly Reference[]>('children', link) ?? [];
  return { totalCount, items: items.map((link) => ({ id: idOf(link), members: membersOf(link).map(idOf) })) };
}

const keyOf = (id: number): string => `Link:${id}`;
const referenceTo = ({ id }: { id: number }): Reference => ({ __ref: keyOf(id) });

/** Lists must have let go of it before. */
export const forgetLink = (cache: ApolloCache, id: number): boolean => cache.evict({ id: keyOf(id) });
