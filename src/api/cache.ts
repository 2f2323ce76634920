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

/** Merge functions for type policies. `basic` concatenates lists and merges objects shallowly. */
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

type Merge = FieldMergeFunction<unknown, unknown>;

/**
 * One list for the whole app, whatever the query's arguments. It stores the status it was loaded for,
 * so that a late page of the archive doesn't end up among the active links.
 */
const linkList: Merge = (stored, incoming, { args }) => {
  const status: unknown = args?.status;
  if (!isRecord(stored) || args?.skip === 0) return isRecord(incoming) ? { ...incoming, status } : incoming;
  if (!args?.skip) return merge.basic(stored, incoming);
  const isOtherStatus = stored.status !== undefined && stored.status !== status;
  if (!isRecord(incoming) || isOtherStatus) return stored;
  return { ...stored, status, totalCount: incoming.totalCount, items: merge.basic(stored.items, incoming.items) };
};

/**
 * A page belongs at its `skip`. If commissions have come or gone since the pages before it, it would repeat some or leave
 * some out: it is dropped, and the caller reads the list anew. So is a page whose predecessors a refresh has removed.
 */
const commissionList: Merge = (stored, incoming, { args }) => {
  if (!args?.skip) return incoming;
  if (!isRecord(stored) || !isRecord(incoming) || incoming.total !== stored.total) return stored;
  const earlier = listIn(stored, 'records').slice(0, args.skip);
  if (earlier.length < args.skip) return stored;
  return { ...incoming, records: merge.basic(earlier, incoming.records) };
};

/** A context of another type replaces the stored one, so that no settings of the old link type remain. */
const linkContext: Merge = (stored, incoming) =>
  isRecord(stored) && isRecord(incoming) && stored.__typename !== incoming.__typename
    ? incoming
    : merge.basic(stored, incoming);

/**
 * A page follows the posts whose cursor was sent. The service answers it for every connected account, and the cursor
 * means nothing to the others.
 */
const instagramPosts: Merge = (stored, incoming, { args }) => {
  if (!args?.after || stored === undefined) return incoming;
  if (!isRecord(stored) || !isRecord(incoming) || stored.after !== args.after) return stored;
  return { ...incoming, items: [...listIn(stored, 'items'), ...listIn(incoming, 'items')] };
};

/** An account that fails to list its next page keeps the posts that have loaded. */
const socialContext: Merge = (stored, incoming) => incoming ?? stored ?? null;

const tikTokVideos: Merge = (stored, incoming) => {
  if (!isRecord(incoming)) return merge.basic(stored, incoming);
  const cached = listIn(stored, 'videos');
  const known = new Set(cached.map(identity));
  return {
    ...incoming,
    videos: [...cached, ...listIn(incoming, 'videos').filter((video) => !known.has(identity(video)))],
  };
};

/** `GetUser` selects the icons without `position`, so an icon that is still at the same index keeps its cached fields. */
const socialIcons: Merge = (stored, incoming) => {
  if (!Array.isArray(stored) || !Array.isArray(incoming)) return incoming;
  return incoming.map((icon: unknown, index) => {
    const cached: unknown = stored[index];
    return isRecord(cached) && isRecord(icon) && cached.type === icon.type ? { ...cached, ...icon } : icon;
  });
};

/** Apollo's default, made explicit for lists that can shrink: it would otherwise warn about lost data. */
const replace = { merge: merge.incoming };

const instagramContext: TypePolicy = {
  keyFields: ['user', ['id']],
  fields: { posts: { keyArgs: ['limit'], merge: instagramPosts } },
};

const noMembers: readonly Reference[] = [];

const typePolicies: Record<string, TypePolicy> = {
  // Some queries select the user and the account without their ids, which must not replace the normalised records.
  User: { fields: { selectedAccount: { merge: true }, accounts: replace } },
  Account: {
    fields: { socialLinks: { merge: socialIcons }, socialIntegrations: replace, socialFeeds: replace },
  },
  Profile: {
    fields: { collections: replace, socialLinks: replace },
  },
  Wallet: { keyFields: ['accountUuid'] },

  Link: {
    fields: {
      context: { merge: linkContext },
      messages: replace,
      // Members are queried without `children`, but need the field once they move to the top level.
      children: { ...replace, read: (members = noMembers) => members },
    },
  },
  SpotifyLinkContext: { merge: merge.basic },

  // Each chart selects different fields for the same period.
  AccountAnalytics: { merge: true },
  ActivityAnalytics: { merge: true },
  // Not normalised: its `id` is the link's, but its figures belong to one period.
  AccountLinkAnalytics: { keyFields: false },
  // Activity queries select different subsets of the insights.
  LinkInsights: { merge: true },

  SocialIntegration: { keyFields: ['id'], fields: { context: { merge: socialContext } } },
  MailingListIntegrationEntry: { fields: { context: replace } },
  InstagramSocialIntegrationContext: instagramContext,
  InstagramBusinessSocialIntegrationContext: instagramContext,
  InstagramUser: { keyFields: ['id'] },
  InstagramPost: { keyFields: ['id'], merge: merge.incoming },
  TikTokVideo: { keyFields: ['id'] },

  CommerceCollection: { fields: { storeProducts: replace } },
  CommerceStorefrontPost: {
    fields: { storeProducts: replace, ugcContent: replace },
  },
  CommerceCatalogLayout: { fields: { sections: relayStylePagination() } },

  Query: {
    fields: {
      currentUser: { merge: true },
      getLinks: { keyArgs: false, merge: linkList },
      getCommerceCommissionsByAccountUuid: {
        keyArgs: ['accountUuid', 'order', 'types', 'statuses'],
        merge: commissionList,
      },
      getTikTokVideosAll: { keyArgs: ['tiktokIntegrationId'], merge: tikTokVideos },
      commerceVendors: relayStylePagination(),
      getActivityByLink: { merge: merge.basic },
      getProductCollections: { keyArgs: false, merge: merge.basic },
      protectedLinks: replace,
    },
  },
};

class AppCache extends InMemoryCache {
  /** `changeLinkType` replaces the context even with null. Any other response with a null context keeps the cached one. */
  override write(options: Parameters<InMemoryCache['write']>[0]) {
    const retyped = isRecord(options.result) ? options.result.changeLinkType : undefined;
    if (isRecord(retyped)) this.evict({ id: this.identify(retyped), fieldName: 'context', broadcast: false });
    return super.write(options);
  }
}

export const createCache = () => new AppCache({ possibleTypes, typePolicies });

export const cache = createCache();
