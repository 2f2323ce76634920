import type { Link, LinkList, LinkMember } from './Link';

/** What each change does to the cached list. Links that it doesn't touch stay the same objects. */
type Siblings<Item extends LinkMember> = readonly Item[];

/** Among its siblings, a link's position is its place. */
function numbered<Item extends LinkMember>(links: Siblings<Item>): Item[] {
  return links.map((link, position) => (link.position === position ? link : { ...link, position }));
}

const indexOf = (links: Siblings<LinkMember>, id: number): number => links.findIndex((link) => link.id === id);

function moved<Item extends LinkMember>(links: Siblings<Item>, id: number, position: number): Item[] {
  const others = links.filter((link) => link.id !== id);
  return numbered(others.toSpliced(position, 0, ...links.filter((link) => link.id === id)));
}

/** Only links on the page itself count. */
const withItems = (list: LinkList, items: Link[]): LinkList => ({
  ...list,
  items: numbered(items),
  totalCount: Math.max(0, list.totalCount + items.length - list.items.length),
});

const changeCollections = (items: readonly Link[], change: (collection: Link, members: LinkMember[]) => Link) =>
  items.map((link) => (link.children?.length || link.type === 'GROUP' ? change(link, link.children ?? []) : link));

/** Takes a link away, wherever it stands. The members of a collection go with it, or take its place. */
export function withoutLink(list: LinkList, id: number, { keepsMembers = false } = {}): LinkList {
  const membersOf = (link: Link) => (keepsMembers ? (link.children ?? []).map(standingAlone) : []);
  const items = list.items.flatMap((link) => (link.id === id ? membersOf(link) : [link]));
  return withItems(
    list,
    changeCollections(items, (collection, members) =>
      indexOf(members, id) < 0
        ? collection
        : { ...collection, children: numbered(members.filter((member) => member.id !== id)) },
    ),
  );
}

const standingAlone = (member: LinkMember): Link => ({ ...member, children: [] });

export const withLinkMoved = (list: LinkList, id: number, position: number): LinkList => ({
  ...list,
  items: moved(list.items, id, position),
});

export const withMemberMoved = (list: LinkList, id: number, position: number): LinkList => ({
  ...list,
  items: changeCollections(list.items, (collection, members) =>
    indexOf(members, id) < 0 ? collection : { ...collection, children: moved(members, id, position) },
  ),
});

/** Puts a link into a collection, from wherever it was. One that isn't loaded yet takes it out of sight. */
export function withLinkInCollection(list: LinkList, parentId: number, member: LinkMember, position: number): LinkList {
  const others = withoutLink(list, member.id);
  return {
    ...others,
    items: changeCollections(others.items, (collection, members) =>
      collection.id === parentId
        ? { ...collection, children: numbered(members.toSpliced(position, 0, member)) }
        : collection,
    ),
  };
}

/** Puts a member of a collection onto the page itself. */
export function withLinkTakenOut(list: LinkList, member: LinkMember, position: number): LinkList {
  const others = withoutLink(list, member.id);
  return withItems(others, others.items.toSpliced(position, 0, standingAlone(member)));
}

export const withNewLink = (list: LinkList, link: Link): LinkList => withItems(list, [link, ...list.items]);

/** The order that the links' own positions tell. Equal ones keep theirs. */
export const inOrderOfPositions = (list: LinkList): LinkList => ({
  ...list,
  items: list.items.toSorted((link, other) => link.position - other.position),
});
