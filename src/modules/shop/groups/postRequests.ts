/*
 * Puts the general group operations into the service's mutations for posts. As with collections,
 * an operation only describes its request and leaves sending, order and optimistic updates to the
 * given `send`. Unlike there, one request can name several posts or products, and a move names the
 * product itself. Lost responses are rebuilt from confirmed cache data, for a single post through
 * `withPost`.
 */
import type { ApolloCache } from '@apollo/client';
import {
  AddCommerceStoreProductsToStorefrontPostsDocument,
  AddCommerceStorefrontPostDocument,
  DeleteCommerceStorefrontPostDocument,
  DeleteCommerceStoreProductsFromStorefrontPostDocument,
  EditCommerceStorefrontPostDocument,
  PostFragmentDoc,
  ReorderCommerceStoreProductsInStorefrontPostDocument,
} from '@/api/generated/operations';
import type { PostFragment } from '@/api/generated/types';
import { addToStorefront, removeFromStorefront } from '../storefront/storefrontCache';
import type { GroupRequests } from './groupRequests';

/**
 * Undefined if the post, or a field of the fragment, isn't cached. Optimistic layers count only on
 * request, so the rebuilt responses below contain confirmed data alone.
 */
export const readPost = (
  cache: ApolloCache,
  id: string,
  { optimistic } = { optimistic: false },
): PostFragment | undefined =>
  cache.readFragment({
    fragment: PostFragmentDoc,
    fragmentName: 'Post',
    id: `CommerceStorefrontPost:${id}`,
    optimistic,
  }) ?? undefined;

/**
 * Takes the function that wraps a post in the mutation's response field, and gives one that looks
 * the post up first. If it isn't cached, no response is made.
 */
const withPost =
  <Data>(toResponse: (post: PostFragment) => Data) =>
  (cache: ApolloCache, id: string): Data | undefined => {
    const post = readPost(cache, id);
    return post && toResponse(post);
  };

export const postRequests: GroupRequests = {
  typename: 'CommerceStorefrontPost',
  read: readPost,
  // Posts have a list of their own in the storefront, so no filtering is needed. An uncached
  // storefront looks like one without posts.
  list: (storefront) => storefront?.posts ?? [],
  takesSeveral: true,

  async create(send, { accountUuid, title, active, accountProductIds, ugcContent }) {
    const { data } = await send({
      name: 'useCreatePost',
      mutation: AddCommerceStorefrontPostDocument,
      variables: { input: { accountUuid, title, active, accountProductIds, ugcContent } },
      // The response carries the post but not its place in the storefront, so it is added to the
      // list here. A response without a post changes nothing.
      update: (cache, { addCommerceStorefrontPost: post }) => post && addToStorefront(cache, accountUuid, post),
      responseFrom: withPost((addCommerceStorefrontPost) => ({ addCommerceStorefrontPost })),
    });
    // Null in the response and missing data both become undefined, which is how the caller learns
    // that no post was created.
    return data?.addCommerceStorefrontPost ?? undefined;
  },

  edit: (send, { accountUuid, id }, fields) =>
    send({
      name: 'useEditCommerceStorefrontPostMutation',
      mutation: EditCommerceStorefrontPostDocument,
      // A function, so that title and visibility are read when the variables are needed rather
      // than when the edit was requested.
      variables: () => ({ input: { accountUuid, postId: id, ...fields() } }),
      responseFrom: withPost((editCommerceStorefrontPost) => ({ editCommerceStorefrontPost })),
    }),

  remove: (send, { accountUuid, id }) =>
    send({
      name: 'useDeletePost',
      mutation: DeleteCommerceStorefrontPostDocument,
      variables: { input: { accountUuid, postId: id } },
      // Only the id comes back, which doesn't take the post out of the cached list; this does. The
      // rebuilt response needs no lookup, as the id is all it holds.
      update: (cache) => removeFromStorefront(cache, accountUuid, { __typename: 'CommerceStorefrontPost', id }),
      responseFrom: () => ({ deleteCommerceStorefrontPost: id }),
    }),

  move: (send, { accountUuid, id, accountProductId }, move) =>
    send({
      name: 'useReorderCommerceStoreProductsInStorefrontPostMutation',
      mutation: ReorderCommerceStoreProductsInStorefrontPostDocument,
      // Only the target index is sent, since the product is named: moving `p1` from 3 to 0 sends
      // `p1` with index 0. The move is still looked up at this point, because it tells whether the
      // product is there at all; if not, there are no variables.
      variables() {
        const found = move();
        if (!found) return undefined;
        const places = [{ accountProductId, index: found.to }];
        return { input: { accountUuid, postId: id, accountProductIdAndTargetIndexInputs: places } };
      },
      responseFrom: withPost((post) => ({ reorderCommerceStoreProductsInStorefrontPost: post })),
    }),

  addProducts: (send, { accountUuid, ids }, products) =>
    send({
      name: 'useAddProductsToPosts',
      mutation: AddCommerceStoreProductsToStorefrontPostsDocument,
      variables: { input: { accountUuid, postIds: ids, accountProductIds: products } },
      // The response holds a list, so `withPost` doesn't fit and the group id passed in isn't
      // used. Posts that aren't cached are left out: for `a` and `b` with only `a` cached, the
      // list is just `a`.
      responseFrom: (cache) => ({
        addCommerceStoreProductsToStorefrontPosts: {
          __typename: 'CommerceStorefrontPosts' as const,
          posts: ids.flatMap((id) => readPost(cache, id) ?? []),
        },
      }),
    }),

  // All products go in one request, so they share one outcome.
  removeProducts: (send, { accountUuid, id }, products) =>
    send({
      name: 'useDeleteCommerceStoreProductsFromStorefrontPostMutation',
      mutation: DeleteCommerceStoreProductsFromStorefrontPostDocument,
      variables: { input: { accountUuid, postId: id, accountProductIds: products } },
      responseFrom: withPost((post) => ({ deleteCommerceStoreProductsFromStorefrontPost: post })),
    }),
};
