/*
 * Checks how the cache from `createCache` merges responses. Each case writes a series of them,
 * reads one query back and compares the result with the part that matters. The responses come from
 * executing the app's own documents against the schema, so a case states only the fields it is
 * about. The helpers build these writes and the expected results, `store` puts a write into the
 * cache, and the test at the end gives each case a cache of its own. Within a case the order of
 * the writes is what is being tested.
 */
import { buildSchema, executeSync, getOperationAST, type DocumentNode } from 'graphql';
import { readFileSync } from 'node:fs';
import { createCache } from './cache';
import * as api from './generated/operations';

type Fields = Record<string, unknown>;
/**
 * `root` is keyed by root field, such as `getLinks`, and is where execution starts. It is not the
 * finished response.
 */
type Write = [document: DocumentNode, variables: Fields, root: Fields];
/**
 * `expected` may be partial. Where `read` has fewer variables than the writes had, the case also
 * shows that the omitted ones don't separate what is stored.
 */
type Case = [rule: string, writes: Write[], read: [document: DocumentNode, variables?: Fields], expected: Fields];

/**
 * A schema built from text has no resolvers, so each field takes the property of the same name.
 * Values of an interface or union need a `__typename` for the same reason, which is why the
 * contexts and sections below carry one.
 */
const schema = buildSchema(readFileSync(`${__dirname}/schema.graphql`, 'utf8'));

/** Writes a complete response, with null in every field that the case leaves out. */
function store(cache: ReturnType<typeof createCache>, [document, variables, rootValue]: Write) {
  // The transformed document also asks for `__typename`, by which the cache tells records of
  // different types apart. Synchronous execution works because the root values contain no
  // promises.
  const { data: result, errors } = executeSync({
    schema,
    document: cache.transformDocument(document),
    variableValues: variables,
    rootValue,
  });
  // Leaving out a field that the schema declares non-null ends here as an error, so a case has to
  // supply those.
  expect(errors).toBeUndefined();
  // A mutation's result goes under its own root. It reaches a query that is read later through the
  // records they share, such as link 1.
  const dataId = getOperationAST(document)?.operation === 'mutation' ? 'ROOT_MUTATION' : 'ROOT_QUERY';
  cache.write({ dataId, query: document, variables, result });
}

/**
 * The given fields come last and so override the defaults. A `context` that isn't given is written
 * as null.
 */
const link = (id: number, fields: Fields = {}) => ({
  id,
  active: true,
  status: 'ACTIVE',
  position: 0,
  children: [],
  ...fields,
});
/**
 * `totalCount` counts the whole list, not this page: ids [1, 2] with 9 means that seven more can
 * be loaded.
 */
const links = (variables: Fields, ids: number[], totalCount: number): Write => [
  api.GetLinksDocument,
  variables,
  { getLinks: { items: ids.map((id) => link(id)), totalCount } },
];
/**
 * Arrays must match in length and order, so a lost, repeated or misplaced link fails the case.
 */
const listed = (ids: number[], totalCount: number) => ({ getLinks: { items: ids.map((id) => ({ id })), totalCount } });

/**
 * Has two fields besides its kind, so a case can change `embedOption` and see whether `options`
 * survives.
 */
const music = {
  __typename: 'MusicLinkContext',
  embedOption: 'LINK_MATCHES',
  options: [{ type: 'spotify', visible: true, url: '' }],
};
/**
 * Nothing acts on the empty input, since the result is taken from the root value. Only the
 * returned context matters.
 */
const linkWith = (context: Fields | null): Write => [
  api.UpdateLinkDocument,
  { id: 1, input: {} },
  { updateLink: link(1, { context }) },
];
/**
 * Differs from `linkWith` in the mutation alone. After an update, a null context keeps the stored
 * one; after a change of type, it clears it. The cache must therefore treat the two mutations
 * differently.
 */
const retypedWith = (context: Fields | null): Write => [
  api.ChangeLinkTypeDocument,
  { id: 1, type: 'CLASSIC' },
  { changeLinkType: link(1, { context }) },
];
/**
 * Lists link 1 first, so that there is a query to read. The writes that follow touch only the
 * link, and the list shows their effect because it refers to the same record.
 */
const contextAfter = (rule: string, writes: Write[], context: Fields | null): Case => [
  rule,
  [links({ skip: 0 }, [1], 1), ...writes],
  [api.GetLinksDocument],
  { getLinks: { items: [{ context }] } },
];

const withIds = (ids: string[]) => ids.map((id) => ({ id }));

/**
 * The ids of user, account and integration are fixed, so successive writes meet in the same
 * integration. A null context plays an integration whose context failed to load.
 */
const socialContext = (variables: Fields, context: Fields | null): Write => {
  const selectedAccount = { id: 7, uuid: 'a', socialIntegrations: [{ id: 's', context }] };
  return [api.GetSocialIntegrationsDocument, variables, { currentUser: { id: 1, uuid: 'u', selectedAccount } }];
};
/**
 * The parameter `after` is the cursor that the response hands out for the next page; the one that
 * was requested is in `variables`. The user's id stays 'u' whatever the name, so a renamed user
 * keeps the posts.
 */
const posts = (variables: Fields, after: string, ids: string[], username = 'ada'): Write =>
  socialContext(variables, {
    __typename: 'InstagramSocialIntegrationContext',
    user: { id: 'u', username },
    posts: { after, items: withIds(ids) },
  });
/**
 * Leaves out the cursor and the user, so that the cases compare nothing but the posts.
 */
const postsListed = (ids: string[]) => ({
  currentUser: {
    selectedAccount: { socialIntegrations: [{ context: { posts: { items: withIds(ids) } } }] },
  },
});

/**
 * `cursor` is what was requested and `next` what the response returns. The writes use one `linkId`
 * and the case reads with another, so the list must not depend on it.
 */
const videos = (cursor: string | null, next: string, ids: string[]): Write => [
  api.GetTikTokMediaDocument,
  { tiktokIntegrationId: 't', linkId: 'mock', cursor },
  { getTikTokVideosAll: { cursor: next, hasMore: true, videos: withIds(ids) } },
];

/**
 * The account is fixed, and the variables add the page or the filters. A list filtered by status
 * must not mix with the unfiltered one.
 */
const commissions = (variables: Fields, total: number, ids: string[]): Write => [
  api.GetCommerceCommissionsByAccountUuidDocument,
  { accountUuid: 'a', ...variables },
  { getCommerceCommissionsByAccountUuid: { total, records: ids.map((productId) => ({ productId })) } },
];

/**
 * Each page holds one vendor whose id is also the end cursor, so the next page is requested with
 * the previous id.
 */
const vendors = (after: string | undefined, id: string, hasNextPage: boolean): Write => [
  api.CommerceVendorsDocument,
  { accountUuid: 'a', first: 1, after },
  { commerceVendors: { edges: [{ node: { id } }], pageInfo: { endCursor: id, hasNextPage } } },
];

/**
 * Pages work as in `vendors`: the section's id doubles as the end cursor.
 */
const sections = (afterSection: string | undefined, id: string): Write => {
  const edges = [{ node: { __typename: 'CommerceCatalogLayoutBannerSection', id } }];
  return [
    api.CommerceCatalogLayoutDocument,
    { accountUuid: 'a', afterSection },
    { commerceCatalogLayout: { sections: { edges, pageInfo: { endCursor: id, hasNextPage: true } } } },
  ];
};

/**
 * Shared by the writes and the read, so that the integration is the only variable that differs.
 */
const collectionsOf = (serviceIntegrationId: string) => ({
  serviceIntegrationId,
  includeCollections: true,
  includeProducts: false,
});
const productCollections = (integration: string, ids: string[]): Write => [
  api.GetProductCollectionsDocument,
  collectionsOf(integration),
  { getProductCollections: { items: withIds(ids) } },
];

/**
 * The write and the read need equal variables, or the read might look for another stored field.
 */
const wholeProfile = { profileInput: {}, linksInput: {} };
/**
 * The same ids fill the collections, the icons and the links. Writing ['2'] after ['1', '2'] must
 * therefore drop '1' from all three lists.
 */
const profileWith = (ids: string[]) => ({
  protectedProfile: { id: 'p', collections: withIds(ids), socialLinks: ids.map((url) => ({ url })) },
  protectedLinks: withIds(ids),
});

/**
 * Link and dates stay fixed, so the responses describe the same activity. The variables add the
 * flags for the optional sections.
 */
const activity = (variables: Fields, root: Fields): Write => [
  api.GetActivityByLinkDocument,
  { id: 1, startDate: 'a', endDate: 'b', ...variables },
  { getActivityByLink: root },
];

/**
 * The end is fixed, so two periods differ in their start alone.
 */
const period = (start: string) => ({ accountId: 7, range: { start, end: 'z' } });
/**
 * Link 1 appears in each period. If its figures were stored by id alone, period 'b' would
 * overwrite period 'a', and the total of 3 would read as 30.
 */
const linkFigures = (start: string, total: number): Write => [
  api.GetAccountLinkAnalyticsDocument,
  period(start),
  { getAccountAnalytics: { links: [{ id: 1, clicks: { total } }] } },
];

/**
 * Serves as both the written and the expected value. The collection and the post keep their ids,
 * so a merge that appended would show '1' again after ['2'] was written.
 */
const storefrontWith = (ids: string[]) => ({
  getCommerceStoreItemsForAccount: {
    items: [{ __typename: 'CommerceCollection', id: 'c', storeProducts: withIds(ids) }],
    posts: [{ id: 'p', storeProducts: withIds(ids), ugcContent: withIds(ids) }],
  },
});

/**
 * One case also expects this object back unchanged, after a query that names neither the user's
 * nor the account's id.
 */
const user = { id: 1, uuid: 'u', email: 'ada@corvessa.test', selectedAccount: { id: 7, uuid: 'a', username: 'ada' } };

/**
 * Takes the document because two queries load the same icons with different fields. The later
 * GetUser write gives X a new URL but no position, so position 4 must survive, while ETSY, which
 * is no longer listed, must go.
 */
const iconsIn = (document: DocumentNode, socialLinks: Fields[]): Write => [
  document,
  { platform: 'ios' },
  { currentUser: { ...user, selectedAccount: { ...user.selectedAccount, socialLinks } } },
];

/**
 * The lists differ in how they treat overlaps and gaps. Links [1, 2] and then [2, 3] at skip 2
 * give [1, 2, 2, 3], whereas TikTok videos with the same overlap give 1, 2, 3. A commissions page
 * must join on to what is stored: after a refresh left one record, a page at skip 2 would leave
 * index 1 empty, so it is dropped. Instagram posts compare cursors: once 'p2' has been used the
 * list expects 'p3', so a second response to 'p2' adds nothing.
 */
const cases: Case[] = [
  [
    'a further page of links is appended',
    [links({ skip: 0 }, [1, 2], 9), links({ skip: 2 }, [3], 8)],
    [api.GetLinksDocument],
    listed([1, 2, 3], 8),
  ],
  [
    'links are appended as they come',
    [links({ skip: 0 }, [1, 2], 9), links({ skip: 2 }, [2, 3], 9)],
    [api.GetLinksDocument],
    listed([1, 2, 2, 3], 9),
  ],
  [
    'a first page replaces the list, whatever its status',
    [links({ skip: 0, status: 'ACTIVE' }, [1, 2], 2), links({ skip: 0, status: 'ARCHIVED' }, [7], 1)],
    [api.GetLinksDocument, { status: 'ACTIVE' }],
    listed([7], 1),
  ],
  [
    'a late page of another status is dropped',
    [
      links({ skip: 0, status: 'ACTIVE' }, [1], 9),
      links({ skip: 0, status: 'ARCHIVED' }, [7], 1),
      links({ skip: 1, status: 'ACTIVE' }, [2], 9),
    ],
    [api.GetLinksDocument],
    listed([7], 1),
  ],
  [
    'a list written back without arguments replaces the list and keeps its status',
    [links({ skip: 0, status: 'ACTIVE' }, [1, 2], 4), links({}, [2], 3), links({ skip: 1, status: 'ACTIVE' }, [3], 3)],
    [api.GetLinksDocument],
    listed([2, 3], 3),
  ],

  contextAfter(
    'a part of a context leaves the rest in place',
    [
      linkWith(music),
      [
        api.SetMusicLinkContextDocument,
        { id: 1, context: {} },
        { setMusicLinkContext: { id: 1, context: { ...music, embedOption: 'LINK_OFF' } } },
      ],
    ],
    { ...music, embedOption: 'LINK_OFF' },
  ),
  contextAfter('a response without a context keeps the stored one', [linkWith(music), linkWith(null)], music),
  contextAfter(
    'a context of another kind takes nothing over',
    [
      linkWith({ __typename: 'TwitterLinkContext', embedOption: 'LINK_OFF' }),
      linkWith(music),
      linkWith(null),
      linkWith({ __typename: 'SpotifyLinkContext' }),
    ],
    { __typename: 'SpotifyLinkContext', embedOption: null, options: null },
  ),
  contextAfter(
    'a retyped link loses its context when the new kind has none',
    [linkWith(music), retypedWith(null)],
    null,
  ),
  contextAfter(
    'a retyped link takes the new context whole',
    [linkWith(music), retypedWith({ ...music, options: null })],
    { ...music, options: null },
  ),

  [
    'Instagram posts add up for one page size, but only where the cursor was theirs',
    [
      posts({ limit: 2 }, 'p2', ['1', '2']),
      posts({ limit: 2, after: 'p2' }, 'p3', ['3']),
      posts({ limit: 2, after: 'p2' }, 'p3', ['3']),
      posts({ limit: 2, after: 'of another account' }, '', ['4']),
      posts({ limit: 9 }, 'x', ['9']),
    ],
    [api.GetSocialIntegrationsDocument, { limit: 2 }],
    postsListed(['1', '2', '3']),
  ],
  [
    'Instagram posts are replaced when they load from the start',
    [posts({}, 'p2', ['1']), posts({ after: 'p2' }, 'p3', ['2']), posts({}, 'p2', ['0'])],
    [api.GetSocialIntegrationsDocument],
    postsListed(['0']),
  ],
  [
    'Instagram posts stay with a user who takes another name',
    [posts({}, 'p2', ['1']), posts({ after: 'p2' }, 'p3', ['2'], 'renamed')],
    [api.GetSocialIntegrationsDocument],
    postsListed(['1', '2']),
  ],
  [
    'Instagram posts stay while another account loads more and this one fails',
    [posts({}, 'p2', ['1']), socialContext({ after: 'of another account' }, null)],
    [api.GetSocialIntegrationsDocument],
    postsListed(['1']),
  ],
  [
    'TikTok videos add up, each once, and the newest page says how to go on',
    [videos(null, 'c1', ['1', '2']), videos('c1', 'c2', ['2', '3']), videos('c1', 'c2', ['2', '3'])],
    [api.GetTikTokMediaDocument, { tiktokIntegrationId: 't', linkId: 'other' }],
    { getTikTokVideosAll: { cursor: 'c2', videos: [{ id: '1' }, { id: '2' }, { id: '3' }] } },
  ],
  [
    'commissions add up for one set of filters',
    [
      commissions({ skip: 0, limit: 1 }, 2, ['x']),
      commissions({ skip: 1, limit: 1 }, 2, ['y']),
      commissions({ statuses: ['PAID'] }, 1, ['z']),
    ],
    [api.GetCommerceCommissionsByAccountUuidDocument, { accountUuid: 'a' }],
    { getCommerceCommissionsByAccountUuid: { total: 2, records: [{ productId: 'x' }, { productId: 'y' }] } },
  ],
  [
    'the first page of commissions replaces the list',
    [
      commissions({ skip: 0 }, 2, ['x']),
      commissions({ skip: 1 }, 2, ['y']),
      commissions({ skip: 0 }, 3, ['w']),
      commissions({ skip: 1 }, 3, ['x']),
    ],
    [api.GetCommerceCommissionsByAccountUuidDocument, { accountUuid: 'a' }],
    { getCommerceCommissionsByAccountUuid: { total: 3, records: [{ productId: 'w' }, { productId: 'x' }] } },
  ],
  [
    'a page of commissions that arrives after a refresh leaves no gap',
    [
      commissions({ skip: 0 }, 4, ['w']),
      commissions({ skip: 1 }, 4, ['x']),
      commissions({ skip: 0 }, 4, ['w']),
      commissions({ skip: 2 }, 4, ['y']),
    ],
    [api.GetCommerceCommissionsByAccountUuidDocument, { accountUuid: 'a' }],
    { getCommerceCommissionsByAccountUuid: { total: 4, records: [{ productId: 'w' }] } },
  ],
  [
    'vendors add up by cursor',
    [vendors(undefined, 'v1', true), vendors('v1', 'v2', false)],
    [api.CommerceVendorsDocument, { accountUuid: 'a' }],
    {
      commerceVendors: {
        edges: [{ node: { id: 'v1' } }, { node: { id: 'v2' } }],
        pageInfo: { endCursor: 'v2', hasNextPage: false },
      },
    },
  ],
  [
    'sections of the catalogue add up by cursor',
    [sections(undefined, 's1'), sections('s1', 's2')],
    [api.CommerceCatalogLayoutDocument, { accountUuid: 'a' }],
    { commerceCatalogLayout: { sections: { edges: [{ node: { id: 's1' } }, { node: { id: 's2' } }] } } },
  ],
  [
    "sections of a link's activity that a response lacks stay",
    [
      activity(
        { includeInsights: true, includeCountry: true },
        { lifetime: { count: 5 }, insights: { clicks: 1, topDevice: 'phone' }, countries: {} },
      ),
      activity({}, { lifetime: { count: 6 }, insights: { clicks: 2 } }),
    ],
    [
      api.GetActivityByLinkDocument,
      { id: 1, startDate: 'a', endDate: 'b', includeInsights: true, includeCountry: true },
    ],
    { getActivityByLink: { lifetime: { count: 6 }, insights: { clicks: 2, topDevice: 'phone' }, countries: {} } },
  ],
  [
    "charts of one period don't push each other out",
    [
      linkFigures('a', 3),
      [api.GetAccountActivityAnalyticsDocument, period('a'), { getAccountAnalytics: { overview: { totalViews: 8 } } }],
    ],
    [api.GetAccountLinkAnalyticsDocument, period('a')],
    { getAccountAnalytics: { links: [{ id: 1, clicks: { total: 3 } }] } },
  ],
  [
    "a link's figures of one period stay apart from those of another",
    [linkFigures('a', 3), linkFigures('b', 30)],
    [api.GetAccountLinkAnalyticsDocument, period('a')],
    { getAccountAnalytics: { links: [{ id: 1, clicks: { total: 3 } }] } },
  ],
  [
    'the products and media of collections and posts are replaced whole',
    [
      [api.GetCommerceStoreItemsForAccountDocument, { accountUuid: 'a' }, storefrontWith(['1', '2'])],
      [api.GetCommerceStoreItemsForAccountDocument, { accountUuid: 'a' }, storefrontWith(['2'])],
    ],
    [api.GetCommerceStoreItemsForAccountDocument, { accountUuid: 'a' }],
    storefrontWith(['2']),
  ],
  [
    "a profile's collections, icons and links are replaced whole",
    [
      [api.ProtectedProfileDocument, wholeProfile, profileWith(['1', '2'])],
      [api.ProtectedProfileDocument, wholeProfile, profileWith(['2'])],
    ],
    [api.ProtectedProfileDocument, wholeProfile],
    profileWith(['2']),
  ],
  [
    'the newest product collections serve every integration',
    [productCollections('s1', ['1']), productCollections('s2', ['2'])],
    [api.GetProductCollectionsDocument, collectionsOf('s1')],
    { getProductCollections: { items: [{ id: '2' }] } },
  ],
  [
    'a user queried without an id is still the signed-in one',
    [
      [api.GetUserDocument, { platform: 'ios' }, { currentUser: user }],
      [api.GetSocialFeedsForUserDocument, {}, { currentUser: { selectedAccount: { socialFeeds: [] } } }],
    ],
    [api.GetUserDocument, { platform: 'ios' }],
    { currentUser: user },
  ],
  [
    'social icons keep their places when the user is loaded again, and those that are gone go',
    [
      iconsIn(api.GetSocialIconsDocument, [
        { type: 'X', url: 'old', position: 4 },
        { type: 'ETSY', position: 5 },
      ]),
      iconsIn(api.GetUserDocument, [{ type: 'X', url: 'new' }]),
    ],
    [api.GetSocialIconsDocument],
    { currentUser: { selectedAccount: { socialLinks: [{ type: 'X', url: 'new', position: 4 }] } } },
  ],
  [
    'a wallet is one record for its account, whichever query loads it',
    [
      [
        api.GetCommerceWalletDocument,
        { accountUuid: 'a' },
        { getCommerceWallet: { accountUuid: 'a', balances: [{ amount: 1 }] } },
      ],
      [
        api.OnboardCommerceWalletDocument,
        { accountUuid: 'a' },
        { onboardCommerceWallet: { accountUuid: 'a', balances: [{ amount: 2 }] } },
      ],
    ],
    [api.GetCommerceWalletDocument, { accountUuid: 'a' }],
    { getCommerceWallet: { balances: [{ amount: 2 }] } },
  ],
];

// The title takes only the rule, the first element of a case.
test.each(cases)('%s', (_rule, writes, [query, variables], expected) => {
  // A shared cache would let the records of one case, such as link 1, leak into the next.
  const cache = createCache();
  for (const write of writes) store(cache, write);
  // `readQuery` returns null if a requested field was never stored, which fails the match. This is
  // why `store` writes complete responses even though the comparison is partial.
  expect(cache.readQuery({ query, variables })).toMatchObject(expected);
});
