/*
 * Gives each account its payment providers and external shops, and serves the products of those
 * shops. The account's story selects the connections, and each gets an id when the account's list
 * is built. Queries bring that id back to find the shop. Products and collections aren't stored:
 * they are derived from one table on each request and then cut to the requested page.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import type { Story } from '../../base/people.ts';
import { invalid, notFound } from '../../base/refusal.ts';
import { accountState } from '../../base/state.ts';
import { intBetween } from '../../story/chance.ts';
import type { ObjectName } from '../drawings/objects.ts';
import { drawingUrl } from '../drawings/url.ts';

/**
 * `__typename` selects the GraphQL type, while the lower-case `type` is what `productsOf` uses to
 * tell shops from payment providers.
 */
export type ServiceIntegration = {
  __typename: string;
  id: string;
  type: string;
  title: string;
  status: string;
  /**
   * Present on the payment providers and absent on the shops.
   */
  currencyCode?: string;
};

/**
 * Connections are described without an id, because the same description can serve several
 * accounts.
 */
const stripe = (status: string) => ({
  __typename: 'StripeIntegration',
  type: 'stripe',
  title: 'Stripe',
  status,
  currencyCode: 'EUR',
});
const paypal = (status: string) => ({
  __typename: 'PaypalIntegration',
  type: 'paypal',
  title: 'PayPal',
  status,
  currencyCode: 'EUR',
});
const square = (status: string) => ({
  __typename: 'SquareIntegration',
  type: 'square',
  title: 'Square',
  status,
  currencyCode: 'USD',
});
/** Yen have no minor unit, so their amounts are stored in whole units. */
const paypalInYen = { ...paypal('healthy'), title: 'PayPal Japan', currencyCode: 'JPY' };
const shopify = { __typename: 'ShopifyIntegration', type: 'shopify', title: 'My Shopify store', status: 'healthy' };
const spring = { __typename: 'SpringIntegration', type: 'spring', title: 'Tour shop', status: 'healthy' };

/**
 * A story can hold two connections of one type, as the musician does with PayPal, so a connection
 * is identified by its id and not by its type.
 */
const CONNECTED: Record<Story, Omit<ServiceIntegration, 'id'>[]> = {
  potter: [stripe('healthy'), paypal('healthy'), square('action_required'), shopify],
  musician: [stripe('healthy'), paypal('unhealthy'), spring, square('healthy'), paypalInYen],
  beginner: [],
  empty: [],
};

/** The account's payment and product integrations, which links refer to by id. */
export const serviceIntegrationsOf = accountState((account, world) =>
  CONNECTED[account.story].map((connection): ServiceIntegration => ({
    ...connection,
    id: String(world.people.nextId()),
  })),
);

/**
 * The order matters: `getProductCollections` puts the first four into one collection and the rest
 * into the other. Prices are whole numbers, so 32 is sent as '32.00'.
 */
const PRODUCTS: [ObjectName, string, number][] = [
  ['mug', 'Morning mug', 32],
  ['bowl', 'Breakfast bowl', 38],
  ['vase', 'Bud vase', 46],
  ['plate', 'Supper plate', 34],
  ['teapot', 'Teapot for two', 96],
  ['candle', 'Candle holder', 24],
  ['bag', 'Studio tote', 18],
  ['notebook', 'Glaze notebook', 14],
];

type Page = { serviceIntegrationId: string; limit?: number; offset?: string; query?: string };

function productsOf(call: Call, id: string) {
  // The id has to belong to the call's account and to a shop. The id of a Stripe connection is
  // answered as not found.
  const shop = serviceIntegrationsOf(call).find(
    (known) => known.id === id && ['shopify', 'spring'].includes(known.type),
  );
  if (!shop) throw notFound('Integration');
  // The shop's id is part of the product's id, so the same mug in two shops has two ids.
  return PRODUCTS.map(([subject, title, price], position) => ({
    id: `${id}-${subject}`,
    title,
    price: `${price}.00`,
    currencyCode: 'EUR',
    image: { src: drawingUrl(call.world, subject, `${id}-${subject}`) },
    cursor: String(position + 1),
  }));
}

function pageOf<Item>(items: Item[], { limit = 10, offset = '0' }: Page) {
  const start = Number(offset);
  // Refuses 'abc', '1.5' and '-1'. A start beyond the end is allowed and gives an empty page.
  if (!Number.isInteger(start) || start < 0) throw invalid({ offset: 'Unknown position' });
  // With 8 items, limit 3 and offset '3', items 3 to 5 are returned and 6 < 8 means there are
  // more. At offset '6' the last two come back, and 9 < 8 ends the list.
  return { hasNextPage: start + limit < items.length, items: items.slice(start, start + limit) };
}

/** Connected payment providers and external shops. */
export const services: Area = {
  queries: {
    getIntegrations: (_args, call) => serviceIntegrationsOf(call),
    // Filtering comes before paging, so `hasNextPage` counts matching products only. Without a
    // query every title matches, since each string contains the empty one.
    getProducts: (page: Page, call) =>
      pageOf(
        productsOf(call, page.serviceIntegrationId).filter(({ title }) =>
          title.toLowerCase().includes((page.query ?? '').toLowerCase()),
        ),
        page,
      ),
    getProductCollections: (page: Page, call) => {
      const products = productsOf(call, page.serviceIntegrationId);
      // The eight products are split four and four. Each cursor is the offset of the next
      // collection: '1' after the first starts at the second.
      const collections = [products.slice(0, 4), products.slice(4)].map((members, position) => ({
        id: `${page.serviceIntegrationId}-collection-${position}`,
        title: position === 0 ? 'For the table' : 'For the shelf',
        cursor: String(position + 1),
        image: members[0]?.image,
        products: members,
      }));
      return pageOf(collections, page);
    },
  },
  types: {
    StripeIntegration: { stripeIntegrationId: ({ id }: ServiceIntegration) => `acct_${id}` },
    PaypalIntegration: {
      // Derived from the integration's id, so the musician's two PayPal connections differ here
      // without anything more being stored.
      paypalIntegrationId: ({ id }: ServiceIntegration) => `paypal-${id}`,
      merchantId: ({ id }: ServiceIntegration) => `MERCHANT${intBetween(10000, 99999, id)}`,
    },
    SquareIntegration: {
      locationId: ({ id }: ServiceIntegration) => `location-${id}`,
      squareApplicationId: () => 'sq0idp-local',
      squareIntegrationId: ({ id }: ServiceIntegration) => `square-${id}`,
    },
    ShopifyIntegration: { externalIntegrationId: ({ id }: ServiceIntegration) => `shop-${id}` },
    SpringIntegration: { externalIntegrationId: ({ id }: ServiceIntegration) => `shop-${id}` },
  },
};
