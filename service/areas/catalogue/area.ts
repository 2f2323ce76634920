/*
 * Serves the product catalogue: layout sections, retailers, recommendations, filtered lists and
 * lookup by URL. Handlers first check the account, then select products and convert them to
 * records for the answer. Layout sections and retailers are paged by cursor, the product list by
 * page number. A URL outside the catalogue still gets an answer, made up from the URL itself.
 */
import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { invalid, notFound } from '../../base/refusal.ts';
import type { World } from '../../base/world.ts';
import { customProduct } from './customProduct.ts';
import { sectionsOf } from './layouts.ts';
import type { CatalogueProduct } from './model.ts';
import { checkProductUrl, productAt } from './products.ts';
import { productRecord, vendorRecord } from './records.ts';
import { search, similarTo, type Filter } from './search.ts';
import { VENDORS } from './vendors.ts';

type ForAccount = { accountUuid: string };
type Page = { first?: number; after?: string | null };

/** Relay-style cursor pagination. */
function connection<Node>(nodes: { cursor: string; node: Node }[], first: number, after: string | null | undefined) {
  // An unknown cursor gives -1 + 1 = 0, which a known one can't, so 0 together with a cursor means
  // an error. With five nodes, first 3 and after "3", start is 3: nodes four and five are returned
  // and there is no next page.
  const start = after ? nodes.findIndex(({ cursor }) => cursor === after) + 1 : 0;
  if (after && start === 0) throw invalid({ after: 'Unknown position' });
  const edges = nodes.slice(start, start + first);
  // An empty page returns the cursor it was asked with, so the client keeps its position.
  return {
    edges,
    pageInfo: { hasNextPage: start + first < nodes.length, endCursor: edges.at(-1)?.cursor ?? after ?? null },
  };
}

const recordsOf = (world: World, products: CatalogueProduct[]) =>
  products.map((product) => productRecord(world, product));

function lookUp({ url, accountUuid }: { url: string; accountUuid: string }, call: Call) {
  call.ownAccount(accountUuid);
  // Has to come before the lookups, so that a refused URL produces no product details at all.
  checkProductUrl(url);
  const exact = productAt(url);
  const custom = customProduct(call.world, url);
  // Without an exact match, the last word of the title is the search term, as it tends to name the
  // object: "Blue Mug" searches for "Mug".
  const alike = exact ? similarTo(exact) : search({ query: custom?.title.split(' ').at(-1) });
  // For a shop's home page custom is null and there was no word to search for, so whatever the
  // search returned is dropped.
  return {
    customProduct: custom,
    exactProduct: exact ? productRecord(call.world, exact) : null,
    similarProducts: custom ? recordsOf(call.world, alike.slice(0, 8)) : [],
  };
}

/** Retailers' products that creators can recommend. */
export const catalogue: Area = {
  queries: {
    commerceCatalogLayout: ({ input: { accountUuid, id } }: { input: ForAccount & { id?: string | null } }, call) => {
      call.ownAccount(accountUuid);
      const sections = sectionsOf(call.world, id ?? 'main');
      if (!sections) throw notFound('Layout');
      return {
        // A function, because this field takes its own paging arguments. Cursors are positions
        // counted from 1.
        sections: ({ first = 3, after }: Page) =>
          connection(
            sections.map((node, index) => ({ cursor: String(index + 1), node })),
            first,
            after,
          ),
      };
    },
    commerceVendors: ({ accountUuid, first = 28, after }: ForAccount & Page, call) => {
      // The app fetches retailers before it knows the selected account.
      if (accountUuid) call.ownAccount(accountUuid);
      // The cursor is the retailer's id, so the ids have to be unique for paging to continue at
      // the right place.
      const vendors = VENDORS.map((vendor) => ({ cursor: vendor.id, node: vendorRecord(call.world, vendor) }));
      return connection(vendors, first, after);
    },
    getCommerceProductRecommendations: ({ accountUuid, numberOfRecs }: ForAccount & { numberOfRecs: number }, call) => {
      const { story } = call.ownAccount(accountUuid);
      const products = search({ category: story === 'musician' ? 'music' : 'ceramics' });
      return { recommendationType: 'TYPE_1', storeProducts: recordsOf(call.world, products.slice(0, numberOfRecs)) };
    },
    getCommerceTrendingProducts: ({ accountUuid }: ForAccount, call) => {
      call.ownAccount(accountUuid);
      return { recommendationType: 'TYPE_2', storeProducts: recordsOf(call.world, search({ tags: ['sale'] })) };
    },
    getCommerceStoreProductAndSimilarProductsDetails: lookUp,
    getCommerceStoreProductDetails: ({ url, accountUuid }: { url: string; accountUuid?: string | null }, call) => {
      if (accountUuid) call.ownAccount(accountUuid);
      checkProductUrl(url);
      const exact = productAt(url);
      // The catalogue takes precedence over made-up details. A home page gives null.
      return exact ? productRecord(call.world, exact) : customProduct(call.world, url);
    },
    getCommerceCatalogProducts: (
      { input }: { input: ForAccount & { page?: number; pageSize?: number; filters?: Filter | null } },
      call,
    ) => {
      call.ownAccount(input.accountUuid);
      const { page = 0, pageSize = 50, filters } = input;
      // Pages count from 0: page 1 with a size of 50 returns products 51 to 100.
      if (page < 0 || pageSize < 1 || pageSize > 200) throw invalid({ pageSize: 'Between 1 and 200' });
      const found = search(filters ?? {});
      // The total covers all matches, not just this page, so that a client can work out the number
      // of pages.
      return {
        totalProducts: found.length,
        storeProducts: recordsOf(call.world, found.slice(page * pageSize, (page + 1) * pageSize)),
      };
    },
  },
  mutations: {
    submitCommerceProductNotFoundFeedback: ({ input }: { input: ForAccount & { feedbackText: string } }, call) => {
      call.ownAccount(input.accountUuid);
      // The feedback text isn't stored; the answer is the same for any text.
      return { success: true, message: 'Thank you. We will look for it.' };
    },
  },
};
