import {
  InMemoryCache,
  isReference,
  type FieldMergeFunction,
  type Reference,
  type StoreObject,
  type TypePolicy,
} from '@apollo/client';
import { relayStylePagination } from '@apollo/client/utilities';
import { possibleTypes } from './generated/possibleTypes';

const isRecord = (value: unknown): value is StoreObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const listIn = (value: unknown, field: string) => (isRecord(value) && Array.isArray(value[field]) ? value[field] : []);

const identity = (value: unknown) => (isReference(value) ? value.__ref : value);

/** How a new value joins the stored one. */
export const merge = {
  basic(stored: unknown, incoming: unknown) {
    if (stored === undefined || stored === null) return incoming;
    if (incoming === undefined || incoming === null) return stored;
    if (Array.isArray(stored) && Array.isArray(incoming)) return [...stored, ...incoming];
    return { ...stored, ...incoming };
  },
  incoming: (_stored: unknown, incoming: unknown) => incoming,
  existing: (stored: unknown) => stored,
};

export const defineTypePolicy = (policy: TypePolicy) => policy;

type Merge = FieldMergeFunction<unknown, unknown>;

/**
 * One list for the whole app, whatever it was asked with. It remembers the status it was read for,
 * so that a page of the archive that comes late doesn't end up among the active links.
 */
const linkList: Merge = (stored, incoming, { args }) => {
  const status: unknown = args?.status;
  if (!isRecord(stored) || args?.skip === 0) return isRecord(incoming) ? { ...incoming, status } : incoming;
  if (!args?.skip) return merge.basic(stored, incoming);
  const isForeign = stored.status !== undefined && stored.status !== status;
  if (!isRecord(incoming) || isForeign) return stored;
  return { ...stored, status, totalCount: incoming.totalCount, items: merge.basic(stored.items, incoming.items) };
};

/** Settings of one kind mean nothing to another: after a change of kind nothing of the old ones may stay. */
const linkContext: Merge = (stored, incoming) =>
  isRecord(stored) && isRecord(incoming) && stored.__typename !== incoming.__typename
    ? incoming
    : merge.basic(stored, incoming);

const instagramPosts: Merge = (stored, incoming) => {
  if (!isRecord(stored) || Object.keys(stored).length === 0) return incoming;
  if (!isRecord(incoming) || incoming.after === stored.after) return stored;
  return { ...incoming, items: [...listIn(stored, 'items'), ...listIn(incoming, 'items')] };
};

const tikTokVideos: Merge = (stored, incoming) => {
  if (!isRecord(incoming)) return merge.basic(stored, incoming);
  const held = listIn(stored, 'videos');
  const known = new Set(held.map(identity));
  return {
    ...incoming,
    videos: [...held, ...listIn(incoming, 'videos').filter((video) => !known.has(identity(video)))],
  };
};

/** The user's record lists the icons without their places: an icon that stands where it stood keeps its own. */
const socialIcons: Merge = (stored, incoming) => {
  if (!Array.isArray(stored) || !Array.isArray(incoming)) return incoming;
  return incoming.map((icon: unknown, index) => {
    const held: unknown = stored[index];
    return isRecord(held) && isRecord(icon) && held.type === icon.type ? { ...held, ...icon } : icon;
  });
};

/** Named also where it is the client's own way, for lists that may shrink: the client would warn of lost data. */
const replacedWhole = { merge: merge.incoming };

const instagramContext = defineTypePolicy({
  keyFields: ['user', ['id']],
  fields: { posts: { keyArgs: ['limit'], merge: instagramPosts } },
});

const noMembers: readonly Reference[] = [];

const typePolicies: Record<string, TypePolicy> = {
  // The user and the selected account are also asked for without their ids, which must not push the known ones out.
  User: defineTypePolicy({ fields: { selectedAccount: { merge: true }, accounts: replacedWhole } }),
  Account: defineTypePolicy({
    fields: { socialLinks: { merge: socialIcons }, socialIntegrations: replacedWhole, socialFeeds: replacedWhole },
  }),
  Profile: defineTypePolicy({
    fields: { collections: replacedWhole, socialLinks: replacedWhole },
  }),
  Wallet: defineTypePolicy({ keyFields: ['accountUuid'] }),

  Link: defineTypePolicy({
    fields: {
      context: { merge: linkContext },
      messages: replacedWhole,
      // Members of a collection are asked for without members of their own, and become links like others when they leave it.
      children: { ...replacedWhole, read: (members = noMembers) => members },
    },
  }),
  SpotifyLinkContext: defineTypePolicy({ merge: merge.basic }),

  // Each chart asks for its own part of the figures of one period.
  AccountAnalytics: defineTypePolicy({ merge: true }),
  ActivityAnalytics: defineTypePolicy({ merge: true }),
  // Carries its link's id, but the figures of one period only.
  AccountLinkAnalytics: defineTypePolicy({ keyFields: false }),
  // Every question about a link's activity brings the insights, but few bring all of them.
  LinkInsights: defineTypePolicy({ merge: true }),

  SocialIntegration: defineTypePolicy({ keyFields: ['id'], fields: { context: replacedWhole } }),
  InstagramSocialIntegrationContext: instagramContext,
  InstagramBusinessSocialIntegrationContext: instagramContext,
  InstagramUser: defineTypePolicy({ keyFields: ['id'] }),
  InstagramPost: defineTypePolicy({ keyFields: ['id'], merge: merge.incoming }),
  TikTokVideo: defineTypePolicy({ keyFields: ['id'] }),

  CommerceCollection: defineTypePolicy({ fields: { storeProducts: replacedWhole } }),
  CommerceStorefrontPost: defineTypePolicy({
    fields: { storeProducts: replacedWhole, ugcContent: replacedWhole },
  }),
  CommerceCatalogLayout: defineTypePolicy({ fields: { sections: relayStylePagination() } }),
  GetCommerceCommissionsByAccountUuidResult: defineTypePolicy({ fields: { records: { merge: merge.basic } } }),

  Query: defineTypePolicy({
    fields: {
      currentUser: { merge: true },
      getLinks: { keyArgs: false, merge: linkList },
      getCommerceCommissionsByAccountUuid: {
        keyArgs: ['accountUuid', 'order', 'types', 'statuses'],
        merge: merge.basic,
      },
      getTikTokVideosAll: { keyArgs: ['tiktokIntegrationId'], merge: tikTokVideos },
      commerceVendors: relayStylePagination(),
      getActivityByLink: { merge: merge.basic },
      getProductCollections: { keyArgs: false, merge: merge.basic },
      protectedLinks: replacedWhole,
    },
  }),
};

class AppCache extends InMemoryCache {
  /** A retyped link takes the context of its new kind, also when that is none; any other answer without one keeps it. */
  override write(options: Parameters<InMemoryCache['write']>[0]) {
    const retyped = isRecord(options.result) ? options.result.changeLinkType : undefined;
    if (isRecord(retyped)) this.evict({ id: this.identify(retyped), fieldName: 'context', broadcast: false });
    return super.write(options);
  }
}

export const createCache = () => new AppCache({ possibleTypes, typePolicies });

export const cache = createCache();
