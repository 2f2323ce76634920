import type { GetNotificationsForLinksQuery } from '@/api/generated/types';
import { createAccountStore, hookFor } from '@/core/stores';
import {
  findLink,
  flattenLinks,
  removeLink,
  replaceLink,
  mergeStoredLink,
  withNotificationData,
  type StoredLink,
  type StoredLinks,
  type StoredMember,
} from './storedLinks';

type Notifications = NonNullable<NonNullable<GetNotificationsForLinksQuery['getNotificationsForLinks']>['links']>;
export type LinkNotification = Partial<Omit<Notifications[number], 'linkId'>> & { linkId: number | string | null };

export type LinkStoreState = {
  links: StoredLinks;
  /** The temporary, negative id for the next link that is added without one. */
  newLinkId: number;

  /** Replaces everything. A link keeps its notification data as long as its URL is the same. */
  setLinks: (links: readonly StoredLink[]) => void;
  /** Adds or replaces a link as given, without carrying over notification data. */
  addLink: (link: Omit<StoredLink, 'id'> & { id?: number }) => void;
  /** Replaces a stored link, keeping its notification data unless the URL changed. Ignores unknown links. */
  updateLink: (link: StoredLink) => void;
  deleteLink: (id: number) => void;
  setAllLinksNotificationData: (notifications: readonly LinkNotification[]) => void;
  setLinkNotificationSentDate: (notification: { linkId: number; createdAt: string }) => void;
  setNewLinkId: () => void;

  getLink: (id: number) => StoredLink | undefined;
  getHasLinkSentNotification: (id: number) => boolean;
};

/** What each stored link was copied from. Unchanged links keep their identity, so selectors don't re-render. */
const sources = new WeakMap<StoredLink, StoredLink>();

const noLinks: StoredLinks = new Map();

/**
 * The loaded links by id, for code that needs one synchronously. It follows the cached list (`syncLinkStore`), so change
 * a link in the cache, not here. Screens render from the cache: `useLinks`, `useLink`.
 */
export const LinkStore = createAccountStore<LinkStoreState>((set, get) => {
  const change = (id: number, edit: (stored: StoredLink) => StoredLink) =>
    set(({ links }) => ({ links: replaceLink(links, id, edit) }));

  return {
    links: noLinks,
    newLinkId: -1,

    setLinks: (list) =>
      set(({ links }) => {
        const known = flattenLinks(links);
        const keepData = <Link extends StoredMember>(link: Link): Link =>
          withNotificationData(link, known.get(link.id));
        const copies = list.map((link) => {
          const stored = links.get(link.id);
          if (stored && sources.get(stored) === link) return stored;
          const copy = { ...keepData(link), children: link.children?.map(keepData) };
          sources.set(copy, link);
          return copy;
        });
        return { links: new Map(copies.map((link) => [link.id, link])) };
      }),

    addLink({ id: ownId, ...fields }) {
      const id = ownId || get().newLinkId;
      if (!ownId) get().setNewLinkId();
      const link = { ...fields, id };
      if (get().getLink(id)) change(id, () => link);
      else set(({ links }) => ({ links: new Map(links).set(id, link) }));
    },

    updateLink: (link) => change(link.id, (stored) => mergeStoredLink(stored, link)),

    deleteLink: (id) => set(({ links }) => ({ links: removeLink(links, id) })),

    setAllLinksNotificationData: (notifications) =>
      set(({ links }) => {
        const byLink = new Map(
          notifications.toReversed().map((notification) => [`${notification.linkId}`, notification]),
        );
        const withNotification = <Link extends StoredMember>(link: Link): Link => {
          const { createdAt, recipientCount } = byLink.get(`${link.id}`) ?? {};
          return { ...link, notificationSentDate: createdAt ?? '', recipientCount: recipientCount ?? 0 };
        };
        const withMembers = (link: StoredLink) => ({
          ...withNotification(link),
          children: link.children?.map(withNotification),
        });
        return { links: new Map([...links].map(([id, link]) => [id, withMembers(link)])) };
      }),

    setLinkNotificationSentDate: ({ linkId, createdAt }) =>
      change(linkId, (stored) => ({ ...stored, notificationSentDate: createdAt })),

    setNewLinkId: () => set(({ newLinkId }) => ({ newLinkId: newLinkId - 1 })),

    getLink: (id) => findLink(get().links, id),
    getHasLinkSentNotification: (id) => Boolean(get().getLink(id)?.notificationSentDate),
  };
});

export const useLinkStore = hookFor(LinkStore);
