/*
 * Creates, edits and deletes the shoppable posts of a shop, along with their products, media and
 * short links. Products are held as ids that point into `shop.products`, whereas media entries
 * belong to the post itself. Posts aren't part of `shop.order`, so no handler here touches it.
 * Handlers that take several ids or media look them up before they change a post, so a refusal
 * leaves the stored posts as they were.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { socialIntegrationsOf } from '../integrations/socialAccounts.ts';
import { ownProducts } from './collectionArea.ts';
import { byId, move, remove } from './lists.ts';
import type { Media, Post, Shop } from './model.ts';
import { ownShop, shortLinkTo, type Input } from './productArea.ts';
import { postRecord } from './records.ts';

type OfPost = { postId: string };
/**
 * `id` is left out because `mediaFrom` assigns one. `integrationId` serves only for the lookup
 * there and isn't stored.
 */
type NewMedia = Partial<Record<Exclude<keyof Media, 'id'> | 'integrationId', string | null>>;

const postIn = (shop: Shop, id: string): Post => byId(shop.posts, id, 'Post');

/** Throws if the media isn't from one of the account's connections. */
function mediaFrom(call: Call, accountUuid: string, given: NewMedia[]): Media[] {
  const connected = socialIntegrationsOf(call, call.ownAccount(accountUuid));
  return given.map(({ integrationId, ...media }) => {
    if (integrationId) byId(connected, integrationId, 'Integration');
    return {
      id: `media-${call.world.people.nextId()}`,
      contentId: media.contentId ?? '',
      provider: media.provider ?? '',
      thumbnailSrc: media.thumbnailSrc ?? '',
      url: media.url ?? '',
      embedUrl: media.embedUrl ?? '',
      videoUrl: media.videoUrl ?? '',
    };
  });
}

/** Shoppable posts: media from connected accounts, with the products that they show. */
export const shopPosts: Area = {
  mutations: {
    addCommerceStorefrontPost: (
      { input }: Input<{ title?: string; active?: boolean; accountProductIds?: string[]; ugcContent?: NewMedia[] }>,
      call,
    ) => {
      const shop = ownShop(call, input.accountUuid);
      // Products and media are looked up while the post is being built, before it joins
      // `shop.posts`.
      const post: Post = {
        kind: 'post',
        id: `post-${call.world.people.nextId()}`,
        title: input.title ?? '',
        active: input.active ?? true,
        productIds: ownProducts(shop, input.accountProductIds ?? []),
        media: mediaFrom(call, input.accountUuid, input.ugcContent ?? []),
        views: 0,
      };
      shop.posts.unshift(post);
      return postRecord(shop, post);
    },
    editCommerceStorefrontPost: ({ input }: Input<OfPost & { title?: string; active?: boolean }>, call) => {
      const shop = ownShop(call, input.accountUuid);
      const post = postIn(shop, input.postId);
      // Products and media aren't touched here; they have mutations of their own.
      Object.assign(post, { title: input.title ?? post.title, active: input.active ?? post.active });
      return postRecord(shop, post);
    },
    deleteCommerceStorefrontPost: ({ input: { accountUuid, postId } }: Input<OfPost>, call) => {
      const shop = ownShop(call, accountUuid);
      remove(shop.posts, postIn(shop, postId));
      return postId;
    },
    addCommerceStoreProductsToStorefrontPosts: (
      { input }: Input<{ postIds: string[]; accountProductIds: string[] }>,
      call,
    ) => {
      const shop = ownShop(call, input.accountUuid);
      const added = ownProducts(shop, input.accountProductIds);
      // All posts are found before the loop starts, so one unknown id means that no post gets the
      // products.
      const posts = input.postIds.map((id) => postIn(shop, id));
      // Present products keep their places and new ones go last. A post that is named twice gains
      // nothing the second time.
      for (const post of posts) post.productIds = [...new Set([...post.productIds, ...added])];
      return { posts: posts.map((post) => postRecord(shop, post)) };
    },
    deleteCommerceStoreProductsFromStorefrontPost: (
      { input }: Input<OfPost & { accountProductIds: string[] }>,
      call,
    ) => {
      const shop = ownShop(call, input.accountUuid);
      const post = postIn(shop, input.postId);
      // Ids that aren't in the post are passed over, and the products stay in the shop.
      for (const id of input.accountProductIds) remove(post.productIds, id);
      return postRecord(shop, post);
    },
    reorderCommerceStoreProductsInStorefrontPost: (
      {
        input,
      }: Input<OfPost & { accountProductIdAndTargetIndexInputs: { accountProductId: string; index: number }[] }>,
      call,
    ) => {
      const shop = ownShop(call, input.accountUuid);
      const post = postIn(shop, input.postId);
      // The moves are made on a copy, which is stored only when all have succeeded.
      const productIds = [...post.productIds];
      for (const { accountProductId, index } of input.accountProductIdAndTargetIndexInputs) {
        // Each index applies to the list as the previous move left it. In [a, b, c], c to 0 gives
        // [c, a, b], and then a to 2 gives [c, b, a]. A product that isn't in the post has index
        // -1, which `move` refuses.
        move(productIds, productIds.indexOf(accountProductId), index);
      }
      post.productIds = productIds;
      return postRecord(shop, post);
    },
    addCommerceUgcContentToStorefrontPost: ({ input }: Input<OfPost & { ugcContent: NewMedia[] }>, call) => {
      const shop = ownShop(call, input.accountUuid);
      const post = postIn(shop, input.postId);
      // The whole batch is converted before the push, so an unknown integration adds none of it.
      post.media.push(...mediaFrom(call, input.accountUuid, input.ugcContent));
      return postRecord(shop, post);
    },
    deleteCommerceUgcContentFromStorefrontPost: ({ input }: Input<OfPost & { ugcIds: string[] }>, call) => {
      const shop = ownShop(call, input.accountUuid);
      const post = postIn(shop, input.postId);
      // Ids that match nothing are ignored. The remaining media get new positions, as `postRecord`
      // numbers them by index.
      post.media = post.media.filter(({ id }) => !input.ugcIds.includes(id));
      return postRecord(shop, post);
    },
    createCommerceStorefrontPostShortLink: ({ input: { accountUuid, postId } }: Input<OfPost>, call) => {
      // Only for the check that the post exists, before a link is made.
      postIn(ownShop(call, accountUuid), postId);
      return shortLinkTo(call, accountUuid, `shop#post-${postId}`);
    },
  },
};
