import { createAccountStore, hookFor } from '@/core/stores';

export type ShortLink = {
  uuid: string;
  /** The short URL itself. */
  sourceUrl: string | null;
  destinationUrl: string | null;
};

type ShortLinkState = {
  shortLinks: ReadonlyMap<string, ShortLink>;
  /** The share stack's `link` param is a snapshot, which never gets the uuid of a new short link. */
  uuidsByLinkId: ReadonlyMap<number, string>;

  /** Merges the fields into the stored record, or adds one. */
  addShortLink: (shortLink: ShortLink) => void;
  /** Ignores an unknown uuid. */
  updateShortLink: (changes: Pick<ShortLink, 'uuid'> & Partial<ShortLink>) => void;
  /** Screens that show it read it again. */
  removeShortLink: (uuid: string) => void;
  rememberUuid: (linkId: number, uuid: string) => void;
  getShortLink: (uuid: string) => ShortLink | undefined;
};

/** Short links have no id in the Apollo cache, and each operation returns different fields, so they are merged here. */
export const ShortLinkStore = createAccountStore<ShortLinkState>((set, get) => ({
  shortLinks: new Map(),
  uuidsByLinkId: new Map(),

  addShortLink: (shortLink) =>
    set(({ shortLinks }) => ({
      shortLinks: new Map(shortLinks).set(shortLink.uuid, { ...shortLinks.get(shortLink.uuid), ...shortLink }),
    })),

  updateShortLink(changes) {
    const stored = get().getShortLink(changes.uuid);
    if (stored) get().addShortLink({ ...stored, ...changes });
  },

  removeShortLink: (uuid) =>
    set(({ shortLinks }) => ({ shortLinks: new Map([...shortLinks].filter(([key]) => key !== uuid)) })),

  rememberUuid: (linkId, uuid) =>
    set(({ uuidsByLinkId }) => ({ uuidsByLinkId: new Map(uuidsByLinkId).set(linkId, uuid) })),
  getShortLink: (uuid) => get().shortLinks.get(uuid),
}));

export const useShortLinkStore = hookFor(ShortLinkStore);
