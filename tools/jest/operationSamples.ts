/*
 * Holds, for each operation of the generated API, a function that makes variables to send it with.
 * The caller passes a `Creator`, which joins an account to the means of reaching the service, and
 * gets the variables directly or as a promise. Samples that act on something existing first create
 * it or look it up by sending other operations, so calling one can change the service's data. The
 * helpers before the map do this shared setup and mostly return ids, and `found` stops a sample at
 * the first value that is missing.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { AffiliateProgramType, GroupLayoutOptions, LinkEmbedOptions, LinkType } from '@/api/generated/enumerations';
import * as operations from '@/api/generated/operations';
import type { Service } from '../../service/service';
import { DEFAULT_ORIGIN } from '../../service/settings';

type Operations = typeof operations;
/**
 * Selects the exports whose names end in `Document`, such as `AddLinkDocument`. The map of samples
 * takes its keys from this type, so a newly generated operation demands a sample.
 */
export type OperationDocument = Extract<keyof Operations, `${string}Document`>;
/**
 * Reads the variables' type out of a typed document. Anything that isn't such a document gives
 * `never`, for which no sample could be written.
 */
export type VariablesOf<Document> = Document extends TypedDocumentNode<unknown, infer Variables> ? Variables : never;
export type DataOf<Document> = Document extends TypedDocumentNode<infer Data, never> ? Data : never;

/** Sends an operation through the app's client and returns its data; rejects if the service refuses it. */
export type Ask = <Name extends OperationDocument>(
  name: Name,
  variables: VariablesOf<Operations[Name]>,
) => Promise<DataOf<Operations[Name]>>;

/**
 * The account that the samples act for. Both of its ids are here because operations differ in
 * which they take: analytics want the numeric `id`, the shop wants `uuid`, and short links want
 * both, with the number as a string.
 */
export type Creator = { send: Ask; service: Service; id: number; uuid: string; username: string };

/**
 * A function and not a plain value, so that links, posts and other things are created when a
 * sample is asked for, not when the module loads.
 */
type Sample<Variables> = (creator: Creator) => Variables | Promise<Variables>;

/** Throws if the service's seed data lacks a value that a sample needs. */
function found<Value>(value: Value | null | undefined): Value {
  // Only null and undefined count as missing. A 0, an empty string or false is returned as it is.
  if (value === null || value === undefined) throw new Error('The local service has no seed data for this sample');
  return value;
}

/**
 * One period in the two shapes that operations take: `days` is spread into the variables of
 * operations on a single link, and `range` is passed whole to those on an account.
 */
const days = { startDate: '2026-06-01', endDate: '2026-06-30' };
const range = { start: days.startDate, end: days.endDate };
/**
 * For operations that can be sent without variables. Where an operation requires `input`, even an
 * empty one, the sample is `input({})` instead.
 */
const none = () => ({});
const ofAccount = ({ uuid }: Creator) => ({ accountUuid: uuid });
const inPeriod = ({ id }: Creator) => ({ accountId: id, range, timezone: 'Europe/Lisbon' });
/**
 * Wraps the fields in the single `input` variable that many operations take: `input({ title:
 * 'Newer' })` gives `{ input: { title: 'Newer' } }`.
 */
const input = <Fields extends object>(fields: Fields) => ({ input: fields });

/**
 * Adds a link to the service and returns its numeric id. Each call makes another link, so samples
 * don't disturb one another's links or those that were there before.
 */
async function newLink({ send }: Creator, type: LinkType): Promise<number> {
  const { addLink } = await send('AddLinkDocument', { type, input: { title: 'New', url: 'https://example.com/new' } });
  return found(addLink).id;
}

/** Variables that save the settings of a new link. */
const context =
  <Context extends object>(type: LinkType, changes: Context) =>
  async (creator: Creator) => ({ id: await newLink(creator, type), context: changes });

/**
 * Returns an object and not the bare id, so that it can serve as a whole sample or be spread into
 * a larger one. Operations that name the field `linkId` have to take `.id` from it.
 */
const aLink = async (creator: Creator) => ({ id: await newLink(creator, LinkType.Classic) });
const embedOption = LinkEmbedOptions.LinkOff;

/**
 * Creates a group and a link, then puts the link into the group. The child's id is returned
 * because the samples that move or remove a member name only the child, not its group.
 */
async function aMember(creator: Creator): Promise<number> {
  // The awaits run from left to right, so the group is created before the link.
  const [parentId, childId] = [await newLink(creator, LinkType.Group), await newLink(creator, LinkType.Classic)];
  await creator.send('SetChildLinkDocument', input({ parentId, childId, position: 0 }));
  return childId;
}

/**
 * Finds the id of a connected social account by its type, such as `TIKTOK`. The search covers the
 * user's selected account, whatever `creator.id` says, and throws if that account has no such
 * connection.
 */
async function connection({ send }: Creator, type: string): Promise<string> {
  const { currentUser } = await send('GetSocialIntegrationsDocument', {});
  return found(currentUser?.selectedAccount?.socialIntegrations?.find((one) => one?.type === type)).id;
}

async function shopService({ send }: Creator): Promise<string> {
  const { getIntegrations } = await send('GetProductIntegrationsDocument', {});
  // Integrations are of several types. Mapping the other types to an empty list drops them and
  // narrows the type as well, so that `shop` is the id of the first Shopify integration, or
  // undefined.
  const [shop] = (getIntegrations ?? []).flatMap((one) => (one.__typename === 'ShopifyIntegration' ? one.id : []));
  return found(shop);
}

/**
 * Takes the first mailing list integration, whatever its service. The samples for Google tokens
 * and Mailchimp lists use this same one.
 */
async function signUpForm({ send }: Creator): Promise<string> {
  const { getMailingListIntegrations } = await send('GetMailingListIntegrationsDocument', {});
  return found(getMailingListIntegrations?.[0]).id;
}

/**
 * Returns the ids of the account's first two products. Both are checked, so a shop with a single
 * product throws here, before a collection or post that is too short to reorder is made.
 */
async function twoProducts({ send, uuid }: Creator): Promise<[string, string]> {
  const data = await send('GetCommerceStoreProductsForAccountDocument', { accountUuid: uuid });
  const [one, other] = data.getCommerceStoreProductsForAccount?.storeProducts ?? [];
  return [found(one).id, found(other).id];
}

/** A new collection of two products. */
async function aCollection(creator: Creator) {
  const ids = await twoProducts(creator);
  const collection = { accountUuid: creator.uuid, title: 'New', accountProductIds: ids };
  const { addCommerceCollection } = await creator.send('AddCommerceCollectionDocument', input(collection));
  // `AddCommerceStoreProductsToCollectionDocument` sends this object whole as its input, so these
  // three names must match that operation's fields. The other samples pick out what they need.
  return { accountUuid: creator.uuid, collectionId: found(addCommerceCollection).id, ids };
}

/**
 * The one picture that posts are created with and that is added to an existing post. Its
 * `contentId` is not the id by which a picture is later deleted: see `aPost`.
 */
const media = { contentId: '1', provider: 'instagram', url: 'https://instagram.com/p/1' };

/** A new post with two products and one picture. */
async function aPost(creator: Creator) {
  const ids = await twoProducts(creator);
  const post = { accountUuid: creator.uuid, title: 'New', accountProductIds: ids, ugcContent: [media] };
  const { addCommerceStorefrontPost } = await creator.send('AddCommerceStorefrontPostDocument', input(post));
  const { id, ugcContent } = found(addCommerceStorefrontPost);
  // The service gives each picture an id of its own when the post is created. Deleting a picture
  // needs that id, so it is read from the response.
  return { accountUuid: creator.uuid, postId: id, ids, ugcIds: (ugcContent ?? []).map((one) => one.id) };
}

/**
 * Creates a link and then a short link to it. The result holds the short link's `uuid` and the
 * account's `accountUuid`, which are easy to confuse: updates need the first to find the short
 * link and the second for its owner.
 */
async function aShortLink(creator: Creator) {
  const { id, uuid, username } = creator;
  const linkId = String(await newLink(creator, LinkType.Classic));
  const wanted = {
    accountUuid: uuid,
    accountId: String(id),
    linkId,
    destinationUrl: `https://example.com/${username}`,
  };
  const { getOrCreateLink } = await creator.send('GetOrCreateShortLinkDocument', wanted);
  return { uuid: found(getOrCreateLink).uuid, accountUuid: uuid, accountId: String(id) };
}

/**
 * The variables that the TikTok operations share. Those that also ask for particular videos spread
 * this and add `videoIds`.
 */
const tikTok = async (creator: Creator) => ({
  tiktokIntegrationId: await connection(creator, 'TIKTOK'),
  linkId: 'mock',
});

/**
 * Creates a link through `CreateLinkDocument`, whose id is a string, unlike the number that
 * `newLink` returns. The protected and the public query for a link both use it.
 */
async function protectedLink({ send }: Creator): Promise<string> {
  return found((await send('CreateLinkDocument', input({ linkAppId: 'document' }))).createLink).id;
}

/**
 * Asks the coach a question and returns the id that the service gave it. Feedback and follow-up
 * questions refer to a question by this id, so one has to be asked first.
 */
async function aQuestionId({ send, uuid }: Creator): Promise<string> {
  const { chatCompletion } = await send('ChatCompletionDocument', { accountUuid: uuid, chatRequest: question });
  return found(chatCompletion?.questionId);
}

/**
 * Declared after the function that reads it, which works because the function body runs only once
 * the module has loaded.
 */
const question = { useCase: 'coach', messages: [{ role: 'user', content: 'How do I get more clicks?' }] };

/** The URL of the first link on a page of the local service. */
async function linkOn({ service }: Creator, path: string): Promise<URL> {
  const page = await (await service.fetch(`${DEFAULT_ORIGIN}${path}`)).text();
  // Matches only an anchor whose first attribute is a double-quoted `href`. A page without one
  // throws in `found`.
  const href = found(/<a href="([^"]+)"/.exec(page)?.[1]);
  // HTML writes an ampersand in an attribute as an entity. Without decoding, `?a=1&amp;b=2` would
  // give a parameter named `amp;b`, and looking up `b` would return null. The link must also be
  // absolute, or `new URL` throws.
  return new URL(href.replace(/&(amp|#38);/g, '&'));
}

/**
 * Shared so that the samples that update or delete a token name the same program as the one they
 * have just created.
 */
const affiliateToken = { program: AffiliateProgramType.Apple, token: '1001l5Cv' };
/**
 * Serves as a product to add and, through its `url`, as the page whose details are asked for.
 */
const product = { title: 'Cup', url: 'https://shop.example.com/cup', price: 2800, currency: 'EUR' };

/** Sample variables for each operation. The type makes a missing operation or variable a compile error. */
export const operationSamples: { [Name in OperationDocument]: Sample<VariablesOf<Operations[Name]>> } = {
  // Makes no link beforehand, since adding one is what the operation itself does.
  AddLinkDocument: () => ({ type: LinkType.Classic, input: { url: 'https://example.com', title: 'New' } }),
  AddMultipleLinksDocument: ({ uuid }) => ({ accountUuid: uuid, links: [{ type: LinkType.Classic, title: 'New' }] }),
  GetLinksDocument: none,
  ReorderLinksDocument: async (creator) => ({ ...(await aLink(creator)), source: 0, destination: 3 }),
  // `aMember` has already put the link into a group, so there is a member to move.
  ReorderChildLinkDocument: async (creator) => input({ childId: await aMember(creator), position: 0 }),
  // Creates the group and the link but leaves them apart, because joining them is the operation
  // under test here. `aMember` would have joined them already.
  SetChildLinkDocument: async (creator) =>
    input({
      parentId: await newLink(creator, LinkType.Group),
      childId: await newLink(creator, LinkType.Classic),
      position: 0,
    }),
  RemoveChildLinkDocument: async (creator) => input({ childId: await aMember(creator), position: 0 }),
  UpdateLinkDocument: async (creator) => ({ ...(await aLink(creator)), ...input({ title: 'Newer' }) }),
  // This operation knows a link by its foreign key, not by its own id. The sample therefore
  // searches up to 100 of the creator's links for one that has such a key, and throws if none
  // does.
  UpdateCorvessaBackendLinkDocument: async ({ send, username }) => {
    const { getLinks } = await send('GetLinksDocument', { numberOfLinks: 100 });
    const older = getLinks?.items.find((link) => link.corvessaBackendForeignKey);
    return input({ id: found(older?.corvessaBackendForeignKey), profileName: username, title: 'Newer' });
  },
  ChangeLinkTypeDocument: async (creator) => ({ ...(await aLink(creator)), type: LinkType.Header }),
  DeleteLinkDocument: aLink,
  SetLinkModifiersDocument: async (creator) => ({ ...(await aLink(creator)), modifiers: { animation: 'BUZZ' } }),
  // `activeOrder` lists the gates that apply by name, and the settings of each stand beside it
  // under the same name, here `age`.
  SetLinkGatingRuleDocument: async (creator) => ({
    ...(await aLink(creator)),
    gate: { activeOrder: ['age'], age: { minAge: 18 } },
  }),
  CreateCommerceUrlOverrideDocument: async (creator) =>
    input({ accountUuid: creator.uuid, linkId: await newLink(creator, LinkType.Classic), isAutoMagical: true }),

  SetYoutubeLinkContextDocument: context(LinkType.YoutubeVideo, { embedOption, mute: true }),
  SetTwitchLinkContextDocument: context(LinkType.TwitchChannel, { embedOption, mute: true }),
  SetFacebookLinkContextDocument: context(LinkType.FacebookVideo, { embedOption, mute: true }),
  SetVimeoLinkContextDocument: context(LinkType.VimeoVideo, { embedOption, mute: true }),
  SetTikTokLinkContextDocument: context(LinkType.TiktokVideo, { embedOption }),
  SetTikTokProfileLinkContextDocument: context(LinkType.TiktokProfile, { embedOption }),
  SetInstagramProfileLinkContextDocument: context(LinkType.InstagramProfile, { embedOption }),
  SetClubhouseLinkContextDocument: context(LinkType.ClubhouseClub, { embedOption }),
  SetTwitterLinkContextDocument: context(LinkType.TwitterStatus, { embedOption }),
  SetRssFeedLinkContextDocument: context(LinkType.RssFeed, { embedOption, itemCount: 6, includeThumbnails: false }),
  SetSpringLinkContextDocument: context(LinkType.Spring, { embedOption, message: 'Hello' }),
  SetCommercePayLinkContextDocument: context(LinkType.CommercePay, { presetAmounts: [500] }),
  SetRequestLinkContextDocument: context(LinkType.Request, { options: [{ title: 'A song', amount: 500 }] }),
  SetPinterestLinkContextDocument: context(LinkType.PinterestBoard, { embedOption }),
  SetFormLinkContextDocument: context(LinkType.Form, { emailRecipient: 'maya@example.com' }),
  SetExtensionLinkContextDocument: context(LinkType.Extension, { linkTypeId: 'document', data: '{"file":""}' }),
  SetSpotifyLinkContextDocument: context(LinkType.SpotifySong, {
    embedOption,
    options: [{ type: 'spotify', visible: true }],
  }),
  SetMusicLinkContextDocument: context(LinkType.AppleMusicSong, {
    embedOption,
    options: [{ type: 'tidal', visible: true }],
  }),
  SetGroupLinkContextDocument: context(LinkType.Group, { layoutOption: GroupLayoutOptions.Grid }),
  SetProductLinkContextDocument: context(LinkType.Product, { productIds: ['1'] }),

  GetLinkTypesDocument: ({ uuid }) => ({ uuid, withRecommended: true }),
  GetLinkAppDetailsDocument: none,
  GetLinkAppsDocument: () => input({}),
  GetLinkAppRecommendationsDocument: () => input({}),
  CreateLinkDocument: () => input({ linkAppId: 'document' }),
  GetProtectedLinkDocument: async (creator) => input({ id: await protectedLink(creator) }),
  PublicOnboardingCreateEmptyLinkDocument: () => input({ linkAppId: 'document' }),
  PublicOnboardingGetPublicLinkDocument: async (creator) => input({ id: await protectedLink(creator) }),
  // The profile and its links are two inputs of one query, so the username is given twice.
  ProtectedProfileDocument: ({ username }) => ({ profileInput: { name: username }, linksInput: { name: username } }),
  SaveProfileDocument: () => input({ profile: { title: 'New title' } }),
  // Takes the name of the last account in the user's list, which need not be the creator's own. A
  // user without accounts makes the sample throw.
  DeleteProfileDocument: async ({ send }) => {
    const { currentUser } = await send('GetUserDocument', { platform: 'ios' });
    return input({ name: found(currentUser?.accounts?.at(-1)?.username) });
  },
  GetColorFromImageDocument: () => input({ url: 'https://example.com/picture.png' }),

  GetTikTokProfileDocument: async (creator) => ({ ...(await tikTok(creator)), videoIds: [] }),
  GetTikTokProfileLatestDocument: tikTok,
  GetTikTokProfilesDocument: none,
  GetTikTokVideosAllDocument: tikTok,
  // Lists the videos first and asks for the first of them, so that the id is one the service has.
  // An empty list throws.
  GetTikTokVideosByIdDocument: async (creator) => {
    const { getTikTokVideosAll } = await creator.send('GetTikTokVideosAllDocument', await tikTok(creator));
    return { ...(await tikTok(creator)), videoIds: [found(getTikTokVideosAll?.videos?.[0]).id] };
  },
  GetTikTokMediaDocument: tikTok,

  GetUserDocument: () => ({ platform: 'ios' }),
  GetUserShareExtensionDocument: none,
  GetIsEmailVerifiedDocument: none,
  CreateAccountDocument: ({ username }) => ({
    account: { username, email: `${username}@example.com`, verticals: ['creative', 'ceramics'] },
  }),
  SwitchAccountDocument: ({ id }) => ({ id }),
  UpdateAccountDocument: ({ id }) => ({ accountId: id, input: { account: { meta_title: 'New title' } } }),
  UpdateUserDocument: () => input({ name: 'New Name' }),
  // The uuid wanted here is the user's. `creator.uuid` belongs to the account, so the user is
  // fetched first.
  DeleteUserDocument: async ({ send }) => {
    const { currentUser } = await send('GetUserDocument', { platform: 'ios' });
    return { uuid: found(currentUser).uuid };
  },
  ResendVerificationEmailDocument: none,
  // The assertion comes from the e-mail: the sample has one sent, opens the service's mail page
  // and reads both parameters from the link there. The order matters, as the page has to hold the
  // message before it is read. A missing parameter becomes an empty string and does not throw.
  VerifyEmailDocument: async (creator) => {
    await creator.send('ResendVerificationEmailDocument', {});
    const { searchParams } = await linkOn(creator, '/mail');
    return { assertion: searchParams.get('assertion') ?? '', username: searchParams.get('username') ?? '' };
  },
  RequestPasswordResetDocument: ({ username }) => ({ requestPasswordReset: { username } }),
  AddLinkShareExtensionDocument: () => ({ type: LinkType.Classic, input: { url: 'https://example.com' } }),
  PublicScrapeSocialUrlForProfileDataDocument: () => input({ url: 'https://instagram.com/mayamakes' }),

  GetSettingsDocument: none,
  AppearanceOptionsDocument: none,
  AppearanceSettingsDocument: none,
  GetDominantColorFromImageUrlDocument: () => input({ url: 'https://example.com/picture.png' }),
  GetSensitiveContentOnProfileAndLinksDocument: ({ username }) => ({ profileName: username }),
  CheckFacebookPixelIdDocument: () => ({ pixelId: '1' }),
  ArchiveAllInactiveLinksDocument: ({ id }) => ({ accountId: id }),
  GetSocialIconsDocument: none,
  UpdateSocialLinkDocument: () => ({
    updateSocialLink: { type: 'INSTAGRAM', url: 'https://instagram.com/maya', active: true },
  }),
  UpdateSocialLinksPositionDocument: () => ({ updateSocialLinksPosition: { socialLinksPosition: 'BOTTOM' } }),
  ReorderSocialLinksDocument: () => ({ reorderSocialLinks: { socialLinks: [{ type: 'INSTAGRAM', position: 0 }] } }),

  GetAccountActivityAnalyticsDocument: inPeriod,
  GetSubscribersAnalyticsDocument: inPeriod,
  GetAccountDevicesAnalyticsDocument: inPeriod,
  GetAccountLinkAnalyticsDocument: inPeriod,
  GetAccountLocationsAnalyticsDocument: inPeriod,
  GetAccountReferrersAnalyticsDocument: inPeriod,
  GetAccountSignupsAnalyticsDocument: inPeriod,
  GetAccountSocialIconsAnalyticsDocument: inPeriod,
  GetAccountLifetimeDocument: ({ id }) => ({ accountId: id }),
  GetViewsInRangeDocument: ({ id }) => ({ id, range }),
  // The field is `linkId` here, so the result of `aLink` can't be spread as in the samples that
  // follow.
  GetTrendByLinkDocument: async (creator) => ({
    linkId: (await aLink(creator)).id,
    account: { accountId: creator.id },
  }),
  // Spreading the two objects gives flat variables: `id`, `startDate`, `endDate` and the two
  // flags.
  GetActivityByLinkDocument: async (creator) => ({
    ...(await aLink(creator)),
    ...days,
    includeInsights: true,
    includeOverview: true,
  }),
  GetPaymentsByLinkDocument: async (creator) => ({ ...(await aLink(creator)), ...days }),
  GetClicksTrendByLinkDocument: aLink,
  GetPaymentsTrendByLinkDocument: aLink,
  GetViewsTrendDocument: async (creator) => ({ ...(await aLink(creator)), ...days }),

  GetFollowersDocument: ({ id, uuid, username }) => ({ id, uuid, username }),
  FollowersAreEnabledDocument: ({ uuid }) => ({ account: { uuid } }),
  GetSubscribersByLinkDocument: aLink,
  GetNotificationsSettingsDocument: ({ uuid }) => ({ uuid }),
  CheckAccountNotificationLimitsDocument: ({ uuid }) => ({ accountDetails: { accountUuid: uuid } }),
  GetNotificationsForLinksDocument: async (creator) => ({
    accountUuid: creator.uuid,
    links: [{ linkId: (await aLink(creator)).id }],
  }),
  SetNotificationsSettingsDocument: ({ uuid }) => ({ uuid, enabled: false }),
  SendFollowerNotificationsDocument: async (creator) => ({
    accountUuid: creator.uuid,
    linkId: (await aLink(creator)).id,
  }),

  ChatCompletionDocument: ({ uuid }) => ({ accountUuid: uuid, chatRequest: question }),
  // The follow-up must name a question that the service has answered, and use the same `useCase`
  // as `question`.
  GetFollowUpQuestionsDocument: async (creator) => ({
    useCase: 'coach',
    accountUuid: creator.uuid,
    questionId: await aQuestionId(creator),
  }),
  AddFeedbackDocument: async (creator) => ({ feedback: { questionId: await aQuestionId(creator), rating: 5 } }),

  GetCommerceIntegrationsDocument: none,
  GetIntegrationsDocument: none,
  GetProductIntegrationsDocument: none,
  // Collections are read from a shop that is connected to the account, so this needs a Shopify
  // integration in the seed data.
  GetProductCollectionsDocument: async (creator) => ({
    serviceIntegrationId: await shopService(creator),
    includeCollections: true,
    includeProducts: true,
  }),
  GetMailingListIntegrationsDocument: none,
  GetMailChimpListsDocument: async (creator) => ({ id: await signUpForm(creator) }),
  SetMailingListIntegrationDocument: () => ({ integration: { type: 'PHONE', service: 'ZAPIER', active: true } }),
  UpdateMailingListIntegrationDocument: async (creator) => ({
    integration: { id: await signUpForm(creator), active: false },
  }),
  SetGoogleAuthTokenDocument: async (creator) => ({ integrationId: await signUpForm(creator), token: 'granted' }),
  DeleteGoogleAuthTokenDocument: async (creator) => ({ integrationId: await signUpForm(creator) }),
  // The query takes only the integration's id, so the spreadsheet must be stored in that
  // integration's context beforehand. Both requests use the one `id`.
  GetCanAccessGoogleSheetsDocument: async (creator) => {
    const id = await signUpForm(creator);
    await creator.send('UpdateMailingListIntegrationDocument', {
      integration: { id, context: { storageKey: 'a-spreadsheet-of-subscribers' } },
    });
    return { integrationId: id };
  },
  GetSocialFeedsForUserDocument: none,
  GetSocialIntegrationsDocument: () => ({ limit: 24 }),
  // The code is read from the link on the service's TikTok authorisation page, so it is one that
  // the service itself has handed out. Without a `code` in the link, an empty string is sent.
  CreateSocialIntegrationDocument: async (creator) => {
    const { searchParams } = await linkOn(creator, '/site/api/tiktok/redirectAuth');
    return { createSocialIntegrationInput: { type: 'TIKTOK', code: searchParams.get('code') ?? '' } };
  },
  UpdateSocialIntegrationDocument: async (creator) =>
    input({ id: await connection(creator, 'INSTAGRAM'), type: 'INSTAGRAM', displayName: 'Studio' }),
  DeleteSocialIntegrationDocument: async (creator) => ({
    id: await connection(creator, 'INSTAGRAM'),
    type: 'INSTAGRAM',
  }),
  // The business account's id is built from that of the Facebook connection: an id of `7` gives
  // `business-7`. The sample depends on the service naming them in the same way.
  GetInstagramBusinessAccountMediaDocument: async (creator) => {
    const id = await connection(creator, 'FACEBOOK');
    return { facebookIntegrationId: id, instagramBusinessAccountId: `business-${id}` };
  },

  // Only the ordinary link is prepared. `aShortLink` would send this very operation in advance.
  GetOrCreateShortLinkDocument: async (creator) => ({
    accountUuid: creator.uuid,
    accountId: String(creator.id),
    linkId: String(await newLink(creator, LinkType.Classic)),
    destinationUrl: 'https://example.com',
  }),
  GetShortLinkDocument: async (creator) => ({ link: { uuid: (await aShortLink(creator)).uuid } }),
  IsPathAvailableDocument: () => ({ path: 'a-new-path' }),
  // Takes over all three fields of `aShortLink`, whereas a change of path, below, leaves out
  // `accountId`.
  UpdateShortLinkDestinationDocument: async (creator) => ({
    link: { ...(await aShortLink(creator)), destinationUrl: 'https://example.com/other' },
  }),
  UpdateShortLinkPathDocument: async (creator) => {
    const { uuid, accountUuid } = await aShortLink(creator);
    return { link: { uuid, accountUuid, path: 'a-new-path' } };
  },

  GetCommerceStoreItemsForAccountDocument: ofAccount,
  GetCommerceStoreProductsForAccountDocument: ofAccount,
  GetCommerceStoreProductDetailsDocument: ({ uuid }) => ({ accountUuid: uuid, url: product.url }),
  GetCommerceStoreProductAndSimilarProductsDetailsDocument: ({ uuid }) => ({ accountUuid: uuid, url: product.url }),
  AddCommerceStoreProductDocument: ({ uuid }) => input({ accountUuid: uuid, ...product }),
  AddCommerceStoreProductsDocument: ({ uuid }) => input({ accountUuid: uuid, productDetails: [product] }),
  EditCommerceStoreProductDocument: async (creator) =>
    input({ accountUuid: creator.uuid, id: (await twoProducts(creator))[0], title: 'Newer' }),
  DeleteCommerceStoreProductDocument: async (creator) => ({
    accountUuid: creator.uuid,
    id: (await twoProducts(creator))[0],
  }),
  CreateCommerceStoreProductShortLinkDocument: async (creator) =>
    input({ accountUuid: creator.uuid, productId: (await twoProducts(creator))[0] }),
  // Moves the first item to second place, so the storefront needs at least two items for the move
  // to mean anything.
  ReorderCommerceStorefrontItemDocument: ({ uuid }) => input({ accountUuid: uuid, fromIndex: 0, toIndex: 1 }),

  AddCommerceCollectionDocument: async (creator) =>
    input({ accountUuid: creator.uuid, title: 'New', accountProductIds: await twoProducts(creator) }),
  // Edits a collection made for this call, which leaves the seeded ones as they were. The samples
  // below that delete, share or reorder a collection do the same.
  EditCommerceCollectionDocument: async (creator) => {
    const { accountUuid, collectionId } = await aCollection(creator);
    return input({ accountUuid, collectionId, title: 'Newer' });
  },
  DeleteCommerceCollectionDocument: async (creator) => {
    const { accountUuid, collectionId } = await aCollection(creator);
    return input({ accountUuid, collectionId });
  },
  AddCommerceStoreProductsToCollectionDocument: async (creator) => input(await aCollection(creator)),
  // `ids[0]` is one of the two products that the collection was created with, so there is
  // something to remove and one product stays behind.
  DeleteCommerceStoreProductFromCollectionDocument: async (creator) => {
    const { accountUuid, collectionId, ids } = await aCollection(creator);
    return input({ accountUuid, collectionId, id: ids[0] });
  },
  // `aCollection` holds exactly two products, so 0 and 1 are its only valid positions.
  ReorderCommerceProductInCollectionDocument: async (creator) => {
    const { accountUuid, collectionId } = await aCollection(creator);
    return input({ accountUuid, collectionId, fromIndex: 0, toIndex: 1 });
  },
  CreateCommerceCollectionShortLinkDocument: async (creator) => {
    const { accountUuid, collectionId } = await aCollection(creator);
    return input({ accountUuid, collectionId });
  },

  // Has a picture but no products, which shows that products are optional. `aPost` sends both.
  AddCommerceStorefrontPostDocument: ({ uuid }) => input({ accountUuid: uuid, title: 'New', ugcContent: [media] }),
  EditCommerceStorefrontPostDocument: async (creator) => {
    const { accountUuid, postId } = await aPost(creator);
    return input({ accountUuid, postId, title: 'Newer' });
  },
  DeleteCommerceStorefrontPostDocument: async (creator) => {
    const { accountUuid, postId } = await aPost(creator);
    return input({ accountUuid, postId });
  },
  // Takes a list of posts, unlike its neighbours, so the single `postId` is wrapped in an array.
  AddCommerceStoreProductsToStorefrontPostsDocument: async (creator) => {
    const { accountUuid, postId, ids } = await aPost(creator);
    return input({ accountUuid, postIds: [postId], accountProductIds: ids });
  },
  DeleteCommerceStoreProductsFromStorefrontPostDocument: async (creator) => {
    const { accountUuid, postId, ids } = await aPost(creator);
    return input({ accountUuid, postId, accountProductIds: [ids[0]] });
  },
  // Names each moved product by id along with its new index. With two products in the post, index
  // 1 is the last place.
  ReorderCommerceStoreProductsInStorefrontPostDocument: async (creator) => {
    const { accountUuid, postId, ids } = await aPost(creator);
    return input({
      accountUuid,
      postId,
      accountProductIdAndTargetIndexInputs: [{ accountProductId: ids[0], index: 1 }],
    });
  },
  AddCommerceUgcContentToStorefrontPostDocument: async (creator) => {
    const { accountUuid, postId } = await aPost(creator);
    return input({ accountUuid, postId, ugcContent: [media] });
  },
  // Passes the ids that the service gave the pictures, which here are those of the whole post.
  DeleteCommerceUgcContentFromStorefrontPostDocument: async (creator) => {
    const { accountUuid, postId, ugcIds } = await aPost(creator);
    return input({ accountUuid, postId, ugcIds });
  },
  CreateCommerceStorefrontPostShortLinkDocument: async (creator) => {
    const { accountUuid, postId } = await aPost(creator);
    return input({ accountUuid, postId });
  },

  CommerceCatalogLayoutDocument: ({ uuid }) => ({
    accountUuid: uuid,
    firstSection: 5,
    firstVendor: 5,
    firstProduct: 5,
  }),
  CommerceVendorsDocument: ({ uuid }) => ({ accountUuid: uuid, first: 5 }),
  SearchCommerceProductsDocument: ({ uuid }) => input({ accountUuid: uuid, page: 1, pageSize: 10 }),
  GetCommerceProductRecommendationsDocument: ({ uuid }) => ({ accountUuid: uuid, numberOfRecs: 5 }),
  GetCommerceTrendingProductsDocument: ofAccount,
  SubmitCommerceProductNotFoundFeedbackDocument: ({ uuid }) => input({ accountUuid: uuid, feedbackText: 'A blue cup' }),

  GetCommerceStoreSettingsDocument: ofAccount,
  GetStoreFlagsDocument: ofAccount,
  GetIsStoreDefaultPageDocument: none,
  GetIsStoreTabEnabledDocument: none,
  GetCommerceBannerUserGroupsDocument: ofAccount,
  GetCommerceBannerInfoUserEarningBoostDocument: ofAccount,
  OptIntoCommerceConciergeDocument: ofAccount,
  SetCommerceConciergeShopStateDocument: ({ uuid }) => ({ accountUuid: uuid, state: 'TYPE_1' }),
  SetCommerceOnboardingTabBadgeDocument: ({ uuid }) => ({ accountUuid: uuid, tabBadge: 'SHOP_READY' }),
  AcceptCommerceMonetizationTermsDocument: ofAccount,
  SetCommerceAutoAffiliateLinksEnabledDocument: ({ uuid }) => ({ accountUuid: uuid, enabled: true }),
  SetShopEntryPointOnLinksEnabledDocument: ({ uuid }) => ({ accountUuid: uuid, enabled: false }),
  SetDefaultProfilePageDocument: ({ id }) => ({ id, defaultProfilePage: 'STORE' }),
  SetIsStoreEnabledDocument: ({ id }) => ({ id, enabled: false }),

  GetCommerceWalletDocument: ofAccount,
  GetCommerceWalletPayoutHistoryDocument: ofAccount,
  GetCommerceCommissionsByAccountUuidDocument: ofAccount,
  GetCommerceLinkFeesDocument: () => ({ provider: 'stripe' }),
  OnboardCommerceWalletDocument: ofAccount,
  // The query needs no variables, but the sample first creates a token, so that there is one to
  // return.
  GetAffiliateTokensDocument: async ({ send }) => {
    await send('CreateAffiliateTokenDocument', { createAffiliateToken: affiliateToken });
    return {};
  },
  CreateAffiliateTokenDocument: () => ({ createAffiliateToken: affiliateToken }),
  // The later `token` overrides the one that was spread, so the program stays Apple's and only the
  // token changes to `another`.
  UpdateAffiliateTokenDocument: async ({ send }) => {
    await send('CreateAffiliateTokenDocument', { createAffiliateToken: affiliateToken });
    return { updateAffiliateToken: { ...affiliateToken, token: 'another' } };
  },
  // A token is deleted by its program alone; its value isn't sent.
  DeleteAffiliateTokenDocument: async ({ send }) => {
    await send('CreateAffiliateTokenDocument', { createAffiliateToken: affiliateToken });
    return { deleteAffiliateToken: { program: affiliateToken.program } };
  },
};
