/*
 * Describes for each kind of shop item how its short link is requested and which path stands in
 * for it. The hooks look up an entry by target, call `create`, and append `pathOnProfile` to the
 * creator's profile URL if no short id comes back.
 */
import type { ApolloClient } from '@apollo/client';
import {
  CreateCommerceCollectionShortLinkDocument,
  CreateCommerceStorefrontPostShortLinkDocument,
  CreateCommerceStoreProductShortLinkDocument,
} from '@/api/generated/operations';

export type ShortLink = { shortId: string | null } | null | undefined;

type ShortLinkRequest = {
  /** For the log. */
  name: string;
  /**
   * Passes a rejection of `mutate` on to the caller and resolves to undefined if the response has
   * no data, so both cases need the caller's fallback.
   */
  create: (mutate: ApolloClient['mutate'], accountUuid: string, id: string) => Promise<ShortLink>;
  /** Where the item is on the creator's page. */
  pathOnProfile: (id: string) => string;
};

export type ShortLinkTarget = 'collection' | 'post' | 'product';

export const shortLinkRequests: Readonly<Record<ShortLinkTarget, ShortLinkRequest>> = {
  collection: {
    name: 'useCreateCommerceCollectionShortLink',
    async create(mutate, accountUuid, collectionId) {
      const variables = { input: { accountUuid, collectionId } };
      const { data } = await mutate({ mutation: CreateCommerceCollectionShortLinkDocument, variables });
      return data?.createCommerceCollectionShortLink;
    },
    pathOnProfile: (id) => `/shop#collection-${id}`,
  },
  post: {
    name: 'useCreateCommerceStorefrontPostShortLinkMutation',
    async create(mutate, accountUuid, postId) {
      const variables = { input: { accountUuid, postId } };
      const { data } = await mutate({ mutation: CreateCommerceStorefrontPostShortLinkDocument, variables });
      return data?.createCommerceStorefrontPostShortLink;
    },
    // Unlike the other two, a post is found on the profile page itself and not under `/shop`: id 7
    // gives `#post-7`.
    pathOnProfile: (id) => `#post-${id}`,
  },
  product: {
    name: 'CreateCommerceStoreProductShortLinkMutation',
    async create(mutate, accountUuid, productId) {
      const variables = { input: { accountUuid, productId } };
      const { data } = await mutate({ mutation: CreateCommerceStoreProductShortLinkDocument, variables });
      return data?.createCommerceStoreProductShortLink;
    },
    pathOnProfile: (id) => `/shop?product=${id}`,
  },
};
