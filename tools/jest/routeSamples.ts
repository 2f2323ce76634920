/*
 * Supplies params for opening a route by its name alone. `sampleParams` looks the name up and
 * calls the function stored under it, so values are made at that moment. Entries about links read
 * the first one from the shared Apollo cache, which must be filled by then; the others use fixed
 * values or sample records. A route without an entry gives undefined.
 */
import { readLinkList } from '@/modules/links/shared/cache/linkCache';
import { sampleShopProduct } from '@/modules/shop/cards/sampleRecords';
import { ShareLinkRoutes, ShareRoutes } from '@/navigation/routes/nestedRoutes';
import type { AppParameters, ShareLinkParameters, ShareParameters } from '@/navigation/routes/RootParameters';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';

/**
 * Joins the nested share routes to the top-level ones, so one table can hold both and each entry
 * is checked against its own route's params.
 */
type Params = AppParameters & ShareParameters & ShareLinkParameters;

/**
 * Only reads the cache and sends no query. A missing list and an empty one both throw, which shows
 * a test that it asked too early or for a creator without links.
 */
function firstLink() {
  const link = readLinkList(ApolloClientInstance.cache)?.items?.[0];
  if (!link) throw new Error('The links have not loaded');
  return link;
}

/**
 * `as const` keeps the type at the literal 'myShop' instead of any string.
 */
const addMode = { type: 'myShop' } as const;

/** Params for the routes that can't open without any. They are functions so that they can use loaded records. */
const samples: { [Name in keyof Params]?: () => Params[Name] } = {
  [RootRoutes.AnalyticsCalendar]: () => ({
    state: { range: [new Date(), new Date()], activeChart: 'activity' },
    // Does nothing, so a range picked on the screen is not passed back.
    setState: () => undefined,
    maxRange: 90,
  }),
  // An empty object still counts as params, unlike the undefined of an unlisted route.
  [RootRoutes.ActionSheet]: () => ({}),
  [RootRoutes.EditLinkDetails]: () => ({ id: firstLink().id }),
  [RootRoutes.MusicStreamingServices]: () => ({ linkId: firstLink().id }),
  [RootRoutes.MoveLinkIntoCollection]: () => ({ link: firstLink() }),
  // Opens a navigator: `screen` picks the route inside it and the inner `params` go to that route.
  // The nested entries below take the link directly.
  [RootRoutes.ShareLink]: () => ({ screen: ShareLinkRoutes.Main, params: { link: firstLink() } }),
  [ShareLinkRoutes.Destination]: () => ({ link: firstLink() }),
  [ShareLinkRoutes.Customize]: () => ({ link: firstLink() }),
  [ShareLinkRoutes.NotifySubscribers]: () => ({ id: firstLink().id }),
  [RootRoutes.NotifySubscribers]: () => ({ id: firstLink().id }),
  [RootRoutes.NotificationPreview]: () => ({ link: firstLink() }),
  [ShareRoutes.SingleSocialPlatform]: () => ({ type: 'instagram' }),
  [RootRoutes.ShopCatalogBannerList]: () => ({
    section: {
      __typename: 'CommerceCatalogLayoutBannerSection',
      id: 'kitchen',
      title: 'Kitchen',
      subtitle: null,
      backgroundColor: null,
      imageAsset: null,
      nextLayout: null,
    },
  }),
  // An empty list of products, so this needs no loaded shop.
  [RootRoutes.ShopCollectionTemplate]: () => ({ storeProducts: { edges: [] }, addMode }),
  [RootRoutes.ShopProductCatalogProductList]: () => ({ id: 'vendors', title: 'Kitchen', addMode }),
  [RootRoutes.ShopProductCatalogVendorsList]: () => ({ id: 'vendors', addMode }),
  [RootRoutes.ShopEditCollectionProducts]: () => ({}),
  [RootRoutes.ShopEditPostProducts]: () => ({}),
  [RootRoutes.ShopEditAddedProducts]: () => ({ inputProducts: [] }),
  [RootRoutes.AddProducts]: () => ({ addMode }),
  [RootRoutes.AddShopProduct]: () => ({ addMode }),
  [RootRoutes.AddFromCatalog]: () => ({ addMode }),
  [RootRoutes.AddFromMyProducts]: () => ({ addMode }),
  [RootRoutes.EditShopProduct]: () => ({ inputProduct: sampleShopProduct() }),
  [RootRoutes.PreviewProduct]: () => ({ inputProduct: sampleShopProduct() }),
  // A fixed id that is not taken from loaded records, so unlike the link entries this one can't
  // throw.
  [RootRoutes.ViewCatalogProduct]: () => ({ productId: 'none' }),
  [RootRoutes.ShopProductDetails]: () => ({ accountProductId: 'none' }),
  [RootRoutes.ShareCollection]: () => ({ kind: 'collection', id: 'none', published: true }),
  [RootRoutes.SettingsComingSoon]: () => ({ type: 'Analytics' }),
  [RootRoutes.Transaction]: () => ({
    transaction: { type: 'shop', date: '2026-03-05', earningAmount: 450, currency: 'USD' },
  }),
  [RootRoutes.Webview]: () => ({ url: 'https://example.com' }),
  [RootRoutes.OpenSourceLicenseReader]: () => ({ name: 'react', licenses: 'MIT', licenseText: 'MIT License' }),
};

/**
 * The map accepts any string as a key, where the typed table would not, and finds only the table's
 * own entries. Each call runs the function again, so dates and links are fresh.
 */
export const sampleParams = (route: string): object | undefined => new Map(Object.entries(samples)).get(route)?.();
