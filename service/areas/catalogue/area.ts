import type { Area } from '../../base/area.ts';
import type { Call } from '../../base/call.ts';
import { invalid, notFound, Refusal } from '../../base/refusal.ts';
import type { World } from '../../base/world.ts';
import { isWebAddress, judgeAddress } from '../../story/addresses.ts';
import { customProduct } from './customProduct.ts';
import { sectionsOf } from './layouts.ts';
import { productAt, type CatalogueProduct } from './products.ts';
import { productRecord, vendorRecord } from './records.ts';
import { search, similarTo, type Filter } from './search.ts';
import { VENDORS } from './vendors.ts';

type ForAccount = { accountUuid: string };

/** A page of a list in which each entry has its cursor. */
function connection<Node>(nodes: { cursor: string; node: Node }[], first: number, after: string | null | undefined) {
  const start = after ? nodes.findIndex(({ cursor }) => cursor === after) + 1 : 0;
  if (after && start === 0) throw invalid({ after: 'Unknown position' });
  const edges = nodes.slice(start, start + first);
  return {
    edges,
    pageInfo: { hasNextPage: start + first < nodes.length, endCursor: edges.at(-1)?.cursor ?? after ?? null },
  };
}

const recordsOf = (world: World, products: CatalogueProduct[]) =>
  products.map((product) => productRecord(world, product));

function checkAddress(address: string): void {
  if (!isWebAddress(address)) throw invalid({ url: 'No web address' });
  if (judgeAddress(address) === 'unsafe') throw new Refusal(422, 'UNSAFE_URL', 'This address is not safe');
}

function lookUp({ url, accountUuid }: { url: string; accountUuid: string }, call: Call) {
  call.ownAccount(accountUuid);
  checkAddress(url);
  const exact = productAt(url);
  const custom = customProduct(call.world, url);
  const alike = exact ? similarTo(exact) : search({ query: custom?.title.split(' ').at(-1) });
  return {
    customProduct: custom,
    exactProduct: exact ? productRecord(call.world, exact) : null,
    similarProducts: custom ? recordsOf(call.world, alike.slice(0, 8)) : [],
  };
}

/** What retailers sell and creators may recommend. */
export const catalogue: Area = {
  queries: {
    commerceCatalogLayout: ({ input: { id } }: { input: { id?: string | null } }, { world }) => {
      const sections = sectionsOf(world, id ?? 'main');
      if (!sections) throw notFound('Layout');
      return {
        sections: ({ first = 3, after }: { first?: number; after?: string | null }) =>
          connection(
            sections.map((node, index) => ({ cursor: String(index + 1), node })),
            first,
            after,
          ),
      };
    },
    commerceVendors: ({ first = 28, after }: { first?: number; after?: string | null }, { world }) =>
      connection(
        VENDORS.map((vendor) => ({ cursor: vendor.id, node: vendorRecord(world, vendor) })),
        first,
        after,
      ),
    getCommerceProductRecommendations: ({ accountUuid, numberOfRecs }: ForAccount & { numberOfRecs: number }, call) => {
      const { story } = call.ownAccount(accountUuid);
      const products = search({ category: story === 'musician' ? 'music' : 'ceramics' });
      return { recommendationType: 'TYPE_1', storeProducts: recordsOf(call.world, products.slice(0, numberOfRecs)) };
    },
    getCommerceTrendingProducts: (_args, { world }) => ({
      recommendationType: 'TYPE_2',
      storeProducts: recordsOf(world, search({ tags: ['sale'] })),
    }),
    getCommerceStoreProductAndSimilarProductsDetails: lookUp,
    getCommerceStoreProductDetails: ({ url }: { url: string }, { world }) => {
      checkAddress(url);
      const exact = productAt(url);
      return exact ? productRecord(world, exact) : customProduct(world, url);
    },
    getCommerceCatalogProducts: (
      { input }: { input: { page?: number; pageSize?: number; filters?: Filter } },
      { world },
    ) => {
      const { page = 0, pageSize = 50, filters } = input;
      if (page < 0 || pageSize < 1 || pageSize > 200) throw invalid({ pageSize: 'Between 1 and 200' });
      const found = search(filters);
      return {
        totalProducts: found.length,
        storeProducts: recordsOf(world, found.slice(page * pageSize, (page + 1) * pageSize)),
      };
    },
  },
  mutations: {
    submitCommerceProductNotFoundFeedback: ({ input }: { input: ForAccount & { feedbackText: string } }, call) => {
      call.ownAccount(input.accountUuid);
      if (!input.feedbackText.trim()) throw invalid({ feedbackText: 'What are you looking for?' });
      return { success: true, message: 'Thank you. We will look for it.' };
    },
  },
};
