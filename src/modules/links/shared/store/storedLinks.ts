import type { Link, LinkMember } from '../Link';

/** Not part of the link record: when subscribers were last notified of the link, and how many. */
export type NotificationData = { notificationSentDate?: string; recipientCount?: number };

export type StoredMember = LinkMember & NotificationData;
export type StoredLink = Omit<Link, 'children'> & NotificationData & { children?: StoredMember[] | null };

/** Top-level links by id. */
export type StoredLinks = ReadonlyMap<number, StoredLink>;

/** Every link, each collection followed by its members. */
export function flattenLinks(links: StoredLinks): Map<number, StoredLink> {
  const all = [...links.values()].flatMap((link) => [link, ...(link.children ?? []).map((member) => ({ ...member }))]);
  return new Map(all.map((link) => [link.id, link]));
}

/** Tries the top-level map before scanning collections, because every row calls this. */
export function findLink(links: StoredLinks, id: number): StoredLink | undefined {
  const link = links.get(id);
  if (link) return link;
  for (const { children } of links.values()) {
    const member = children?.find((child) => child.id === id);
    if (member) return member;
  }
  return undefined;
}

/** Replaces a top-level link or a member. Returns the same map if the link is unknown. */
export function replaceLink(links: StoredLinks, id: number, change: (stored: StoredLink) => StoredLink): StoredLinks {
  const topLevelLink = links.get(id);
  if (topLevelLink) return new Map(links).set(id, change(topLevelLink));
  const collection = [...links.values()].find(({ children }) => children?.some((member) => member.id === id));
  if (!collection) return links;
  const children = collection.children?.map((member) => (member.id === id ? change(member) : member));
  return new Map(links).set(collection.id, { ...collection, children });
}

/** Carries over the stored notification data, or resets it if the URL changed: a notification is about one URL. */
export const withNotificationData = <Item extends StoredMember>(link: Item, stored: StoredMember | undefined): Item =>
  stored?.url === link.url
    ? { ...link, notificationSentDate: stored.notificationSentDate, recipientCount: stored.recipientCount }
    : { ...link, notificationSentDate: '', recipientCount: 0 };

/** `withNotificationData` for a link and each of its members. */
export function mergeStoredLink(stored: StoredLink, link: StoredLink): StoredLink {
  const known = new Map(stored.children?.map((member) => [member.id, member]));
  const children = link.children?.map((member) => withNotificationData(member, known.get(member.id)));
  return { ...withNotificationData(link, stored), children };
}

/** Removes a top-level link or a member. */
export function removeLink(links: StoredLinks, id: number): StoredLinks {
  const others = [...links.values()].filter((link) => link.id !== id);
  return new Map(
    others.map((link) => [link.id, { ...link, children: link.children?.filter((member) => member.id !== id) }]),
  );
}
