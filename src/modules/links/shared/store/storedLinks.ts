import type { Link, LinkMember } from '../Link';

/** What the service's link record doesn't hold: when subscribers were last told of the link, and how many. */
export type NotificationFacts = { notificationSentDate?: string; recipientCount?: number };

export type StoredMember = LinkMember & NotificationFacts;
export type StoredLink = Omit<Link, 'children'> & NotificationFacts & { children?: StoredMember[] | null };

/** The links that stand on the page itself, by id. */
export type StoredLinks = ReadonlyMap<number, StoredLink>;

/** Every link, each collection followed by its members. */
export function flattenLinks(links: StoredLinks): Map<number, StoredLink> {
  const all = [...links.values()].flatMap((link) => [link, ...(link.children ?? []).map((member) => ({ ...member }))]);
  return new Map(all.map((link) => [link.id, link]));
}

/** Looks where most links are first: rows ask this one by one. */
export function findLink(links: StoredLinks, id: number): StoredLink | undefined {
  const link = links.get(id);
  if (link) return link;
  for (const { children } of links.values()) {
    const member = children?.find((child) => child.id === id);
    if (member) return member;
  }
  return undefined;
}

/** Changes a link where it stands, be it inside a collection. The same map where the link isn't known. */
export function replaceLink(links: StoredLinks, id: number, change: (stored: StoredLink) => StoredLink): StoredLinks {
  const own = links.get(id);
  if (own) return new Map(links).set(id, change(own));
  const collection = [...links.values()].find(({ children }) => children?.some((member) => member.id === id));
  if (!collection) return links;
  const children = collection.children?.map((member) => (member.id === id ? change(member) : member));
  return new Map(links).set(collection.id, { ...collection, children });
}

/** A notification was about a URL: a new one hasn't been announced yet. */
export const withOwnFacts = <Item extends StoredMember>(link: Item, stored: StoredMember | undefined): Item =>
  stored?.url === link.url
    ? { ...link, notificationSentDate: stored.notificationSentDate, recipientCount: stored.recipientCount }
    : { ...link, notificationSentDate: '', recipientCount: 0 };

/** A link's new state, with what only the app knew of it and of its members. */
export function withFactsOf(stored: StoredLink, link: StoredLink): StoredLink {
  const known = new Map(stored.children?.map((member) => [member.id, member]));
  const children = link.children?.map((member) => withOwnFacts(member, known.get(member.id)));
  return { ...withOwnFacts(link, stored), children };
}

/** Takes a link away, be it from inside a collection. */
export function removeLink(links: StoredLinks, id: number): StoredLinks {
  const others = [...links.values()].filter((link) => link.id !== id);
  return new Map(
    others.map((link) => [link.id, { ...link, children: link.children?.filter((member) => member.id !== id) }]),
  );
}
