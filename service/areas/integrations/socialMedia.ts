/*
 * Builds the posts, videos and profiles of connected social accounts from fixed captions, without
 * storing a post. A post is known only by its index within an account, where 0 is the newest.
 * mediaOf turns account and index into caption, picture, date and id, and the Instagram, TikTok
 * and business account shapes are laid over its result. pageOf decides which indexes a page holds.
 * Since posts are built anew on each request, paging and lookup by id work only as long as the
 * same account and index lead to the same post.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import type { Story } from '../../base/people.ts';
import { invalid, notFound } from '../../base/refusal.ts';
import { pick, intBetween } from '../../story/chance.ts';
import { DAY } from '../../story/days.ts';
import type { ObjectName } from '../drawings/objects.ts';
import { drawingUrl } from '../drawings/url.ts';
import { pictureUrl } from '../pictures/area.ts';
import { socialIntegrationsOf, type SocialIntegration } from './socialAccounts.ts';

/**
 * The subject is the name of the drawing that illustrates the post, and the key by which
 * newestInstagramPost searches.
 */
type Post = { subject: ObjectName | 'cover'; caption: string };
/**
 * A tuple with one required element, so a story with an empty list does not compile and pick has
 * something to choose from.
 */
type Posts = readonly [Post, ...Post[]];

/**
 * Shared by two stories below, so an edit here changes the posts of both.
 */
const BEGINNER_POSTS: Posts = [
  { subject: 'pan', caption: 'Ready in twenty minutes' },
  { subject: 'plate', caption: 'Sunday, slowly' },
];

/** What each kind of creator posts about. */
const POSTS: Record<Story, Posts> = {
  potter: [
    { subject: 'mug', caption: 'Fresh from the kiln' },
    { subject: 'vase', caption: 'One of a kind, like every one' },
    { subject: 'bowl', caption: 'Breakfast tastes better from it' },
    { subject: 'tools', caption: 'All I need for a morning' },
    { subject: 'teapot', caption: 'It pours! It really pours!' },
    { subject: 'plate', caption: 'New glaze, first test' },
    { subject: 'candle', caption: 'Evenings get longer' },
    { subject: 'apron', caption: 'It was clean this morning' },
    { subject: 'plant', caption: 'It lives here now' },
  ],
  musician: [
    { subject: 'guitar', caption: 'Two chords and a train window' },
    { subject: 'cover', caption: 'The cover, finally' },
    { subject: 'vinyl', caption: 'They are here' },
    { subject: 'headphones', caption: 'Mixing day nine' },
    { subject: 'shirt', caption: 'New shirts for the tour' },
  ],
  beginner: BEGINNER_POSTS,
  empty: BEGINNER_POSTS,
};

/**
 * The two fields that building a post needs. Code that has an account and a world but no full
 * request can therefore ask for posts too.
 */
type Owner = Pick<Call, 'account' | 'world'>;

/** A connected account's post at index `number`, newest first. */
function mediaOf({ account, world }: Owner, { id, type, handle }: SocialIntegration, number: number) {
  // Handle, type and index are the keys of the choice. Leaving out the index would give one
  // account the same caption throughout, and leaving out the type would give accounts with the
  // same handle on two platforms the same posts.
  const { subject, caption } = pick(POSTS[account.story], 'post', handle, type, number);
  // The last argument tells apart two posts that share a subject, such as two mugs of one account.
  const picture = drawingUrl(world, subject, `${handle}-${type}-${number}`);
  // Index 0 was posted 1 day ago, index 1 was posted 4 days ago and index 2 was posted 7 days ago.
  // Dates thus fall as the index rises, which is what makes index order mean newest first. They
  // count from the world's clock, not from the system's.
  const postedAt = new Date(world.clock.now().getTime() - (number * 3 + 1) * DAY);
  // The id ends in the index, the same form that instagramPosts uses for its cursors.
  return { id: `${id}-${number}`, subject, caption, picture, postedAt };
}

/** Offset pagination: the cursor is the index of the page's first item. */
function pageOf(
  total: number,
  cursor: string | null | undefined,
  size: number,
): { numbers: number[]; next: string | null } {
  // A missing cursor starts at the first item.
  const start = Number(cursor ?? 0);
  // Text that is no number becomes NaN, which isInteger refuses together with fractions and
  // infinity.
  if (!Number.isInteger(start) || start < 0) throw invalid({ cursor: 'Unknown position' });
  // With a total of 30 and a size of 24, the first page holds 0 to 23 and its next cursor is "24".
  // That cursor gives 24 to 29 and null. A start beyond the total, such as 40, gives an empty page
  // and null, not a refusal.
  const end = Math.min(total, start + size);
  return {
    numbers: Array.from({ length: Math.max(0, end - start) }, (_, index) => start + index),
    next: end < total ? String(end) : null,
  };
}

/**
 * One picture serves as both media and thumbnail. The time is an ISO string here, whereas TikTok
 * videos carry seconds.
 */
function instagramPost(owner: Owner, integration: SocialIntegration, number: number) {
  const { id, caption, picture, postedAt } = mediaOf(owner, integration, number);
  return {
    id,
    caption,
    mediaType: 'IMAGE',
    mediaUrl: picture,
    thumbnailUrl: picture,
    permalink: `https://instagram.com/p/${id}`,
    timestamp: postedAt.toISOString(),
    username: integration.handle,
  };
}

/** A cursor belongs to one account. With that of another there are no posts. */
export function instagramPosts(
  call: Call,
  integration: SocialIntegration,
  { after, limit }: { after?: string | null; limit?: number | null },
) {
  // Null sets an expired connection apart from a working account that has no posts, which gets an
  // empty list.
  if (integration.status === 'EXPIRED') return null;
  // Account id and hyphen stand before the index in a cursor, so the cursor itself tells which
  // account it was issued for.
  const prefix = `${integration.id}-`;
  if (after && !after.startsWith(prefix)) return { after: null, before: null, items: [] };
  // Only the part after the prefix goes to pageOf: for an account with id "ig", the cursor "ig-24"
  // becomes "24". Without a limit a page has 24 posts.
  const { numbers, next } = pageOf(integration.mediaCount, after?.slice(prefix.length), limit ?? 24);
  // On the last page next is null and stays null, so no prefix is put before it.
  return {
    after: next && prefix + next,
    before: after ?? null,
    items: numbers.map((number) => instagramPost(call, integration, number)),
  };
}

/** The newest post that shows `subject`, of the first connected account. */
export function newestInstagramPost(owner: Owner, subject: ObjectName) {
  // With several Instagram accounts the first in the list decides, even if only a later one has a
  // post with this subject.
  const integration = socialIntegrationsOf(owner).find(({ type }) => type === 'INSTAGRAM');
  if (!integration) return undefined;
  // Indexes in rising order, so the first match that find meets is also the newest.
  const numbers = Array.from({ length: integration.mediaCount }, (_, number) => number);
  const newest = numbers.find((number) => mediaOf(owner, integration, number).subject === subject);
  // The comparison with undefined matters because index 0, the newest post, is falsy. The post is
  // built a second time from its index, which gives the one just found only if mediaOf repeats its
  // choice.
  return newest === undefined ? undefined : instagramPost(owner, integration, newest);
}

/**
 * Personal and business accounts are two types but are served alike by the TikTok queries.
 */
const isTikTok = ({ type }: SocialIntegration) => type === 'TIKTOK' || type === 'TIKTOK_BUSINESS';

/**
 * Checks the type along with the id, so the id of an account on another platform is refused as not
 * found, just like an unknown one.
 */
function tikTokOf(call: Call, id: string): SocialIntegration {
  const integration = socialIntegrationsOf(call).find((known) => known.id === id && isTikTok(known));
  if (!integration) throw notFound('Integration');
  return integration;
}

/** The platform is still processing this video. */
const WITHOUT_COVER = 4;

/**
 * The creation time is in whole seconds, hence the division of the milliseconds by 1000. The view
 * count is keyed by handle and index, so that a video can show the same number in each query that
 * returns it.
 */
function tikTokVideo(call: Call, integration: SocialIntegration, number: number) {
  const { id, caption, picture, postedAt } = mediaOf(call, integration, number);
  return {
    id,
    title: caption,
    coverImageUrl: number === WITHOUT_COVER ? null : picture,
    embedLink: `https://www.tiktok.com/player/v1/${id}`,
    createTime: Math.floor(postedAt.getTime() / 1000),
    viewCount: intBetween(300, 48000, 'video', integration.handle, number),
  };
}

/**
 * Takes the indexes as they are and does not compare them with the account's media count. Staying
 * in range is up to the caller.
 */
const videosOf = (call: Call, integration: SocialIntegration, numbers: number[]) =>
  numbers.map((number) => tikTokVideo(call, integration, number));

/** The account's videos with the given ids, newest first. Unknown ids are ignored. */
function chosenVideos(call: Call, integration: SocialIntegration, ids: (string | null)[]) {
  // A page as large as the whole account yields all its indexes.
  const { numbers } = pageOf(integration.mediaCount, null, integration.mediaCount);
  // Ids exist only once the videos are built, so all are built and then filtered. The result
  // follows the account's order, not that of the ids, and an id given twice still yields one
  // video. A null among the ids matches nothing.
  return videosOf(call, integration, numbers).filter(({ id }) => ids.includes(id));
}

/**
 * The counts depend on the handle alone, so they do not follow from the videos or their views.
 */
function tikTokProfile({ world }: Call, { handle }: SocialIntegration) {
  return {
    displayName: handle,
    avatarUrl: pictureUrl(world, `portrait-${handle}`),
    profileDeepLink: `https://www.tiktok.com/@${handle}`,
    isVerified: false,
    followerCount: intBetween(900, 60000, 'followers', handle),
    likeCount: intBetween(9000, 900000, 'likes', handle),
  };
}

/**
 * The argument that names the TikTok account, shared by the queries that serve a single one.
 */
type ForLink = { tiktokIntegrationId: string };

/** Videos and pictures of the connected accounts. */
export const socialMedia: Area = {
  queries: {
    // The cursor is a bare index without the account prefix that Instagram cursors have. An
    // account with 45 videos gives the cursors "20", "40" and then null, at which hasMore turns
    // false.
    getTikTokVideosAll: ({ tiktokIntegrationId, cursor }: ForLink & { cursor?: string }, call) => {
      const integration = tikTokOf(call, tiktokIntegrationId);
      const { numbers, next } = pageOf(integration.mediaCount, cursor, 20);
      return { cursor: next, hasMore: next !== null, videos: videosOf(call, integration, numbers) };
    },
    // The chosen videos come in one piece, so there is never a cursor to follow.
    getTikTokVideosById: ({ tiktokIntegrationId, videoIds }: ForLink & { videoIds: string[] }, call) => ({
      cursor: null,
      hasMore: false,
      videos: chosenVideos(call, tikTokOf(call, tiktokIntegrationId), videoIds),
    }),
    // Without ids the answer is the profile with an empty list of videos.
    getTikTokProfile: ({ tiktokIntegrationId, videoIds }: ForLink & { videoIds?: (string | null)[] }, call) => {
      const integration = tikTokOf(call, tiktokIntegrationId);
      return { profile: tikTokProfile(call, integration), videos: chosenVideos(call, integration, videoIds ?? []) };
    },
    // Indexes 0 to 2 are the three newest videos.
    getTikTokProfileLatest: ({ tiktokIntegrationId }: ForLink, call) => {
      const integration = tikTokOf(call, tiktokIntegrationId);
      return { profile: tikTokProfile(call, integration), videos: videosOf(call, integration, [0, 1, 2]) };
    },
    // Returns the connected accounts themselves, not the shape that tikTokProfile builds.
    getTikTokProfiles: (_args, call) => socialIntegrationsOf(call).filter(isTikTok),
    getInstagramBusinessAccountQuery: (
      {
        facebookIntegrationId,
        instagramBusinessAccountId,
      }: { facebookIntegrationId: string; instagramBusinessAccountId: string },
      call,
    ) => {
      // The business account is reached through a Facebook connection, so an Instagram
      // connection's id finds nothing here.
      const integration = socialIntegrationsOf(call).find(
        ({ id, type }) => id === facebookIntegrationId && type === 'FACEBOOK',
      );
      // A Facebook connection has exactly one business account, whose id is derived from its own:
      // for "fb" only "business-fb" is accepted. The check for a missing integration must come
      // first, as the comparison reads its id.
      if (!integration || instagramBusinessAccountId !== `business-${integration.id}`)
        throw notFound('Business account');
      const { handle, mediaCount } = integration;
      const profilePictureUrl = pictureUrl(call.world, `portrait-${handle}`);
      return {
        user: { id: instagramBusinessAccountId, mediaCount, profilePictureUrl, username: handle },
        posts: [0, 1, 2, 3, 4, 5].map((number) => {
          // The integration's type is FACEBOOK and is one of the keys in mediaOf, so these posts
          // are chosen separately from those of an Instagram account with the same handle.
          const { id, picture } = mediaOf(call, integration, number);
          const media = [{ thumbnailUrl: picture, url: picture }];
          return { id, mediaType: 'IMAGE', postType: 'IMAGE', url: `https://instagram.com/p/${id}`, media };
        }),
      };
    },
  },
};
