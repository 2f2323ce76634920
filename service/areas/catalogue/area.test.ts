/*
 * Checks product lookup by URL and the refusal of a withdrawn product, both through the GraphQL
 * API. Each test calls openCatalogue() for a service of its own, so neither depends on what the
 * other did.
 */
import { createService } from '../../service.ts';
import { callerOf } from '../../testing/caller.ts';

async function openCatalogue() {
  const caller = callerOf(createService(), 'maya@example.com');
  const accountUuid: string = (await caller.account()).uuid;
  const lookUp = async (url: string) => {
    // The alias "found" gives the long field name a short key in the result.
    const { found } = await caller.graphql(
      `query ($url: String!, $accountUuid: String!) {
        found: getCommerceStoreProductAndSimilarProductsDetails(url: $url, accountUuid: $accountUuid) {
          exactProduct { catalogInstanceId } customProduct { title } similarProducts { title }
        }
      }`,
      { url, accountUuid },
    );
    return found;
  };
  return { caller, accountUuid, lookUp };
}

it('looks up a URL with every outcome that the README names', async () => {
  const { lookUp } = await openCatalogue();
  const outcomeOf = async (url: string) => {
    const { exactProduct, customProduct, similarProducts } = await lookUp(url);
    return { exact: Boolean(exactProduct), custom: Boolean(customProduct), similar: similarProducts.length > 0 };
  };
  const exact = 'https://www.claywarehouse.example/products/everyday-mug-2';
  // A catalogue product also gets a custom version, because that one is derived from the URL
  // alone.
  expect(await outcomeOf(exact)).toEqual({ exact: true, custom: true, similar: true });
  const shop = 'https://my-shop.example';
  // Similar products are searched by the last word of the made-up title: "Mug" finds some, "Kite"
  // in the next case finds none.
  expect(await outcomeOf(`${shop}/blue-mug`)).toEqual({ exact: false, custom: true, similar: true });
  expect(await outcomeOf(`${shop}/paper-kite`)).toEqual({ exact: false, custom: true, similar: false });
  // Without a path there is no product name, so there is neither a custom product nor a search
  // result to show.
  expect(await outcomeOf(shop)).toEqual({ exact: false, custom: false, similar: false });
  await expect(lookUp('https://my-shop.unsafe.example/blue-mug')).rejects.toThrow('UNSAFE_URL');
});

it('lists a withdrawn product, but refuses to add it', async () => {
  const { caller, accountUuid, lookUp } = await openCatalogue();
  const { exactProduct } = await lookUp('https://www.ateliernord.example/products/last-year-s-mug');
  // Not awaited here, so that the expectation below can receive the rejection.
  const add = caller.graphql(
    'mutation ($input: AddCommerceStoreProductInput!) { addCommerceStoreProduct(input: $input) { id } }',
    { input: { accountUuid, catalogInstanceId: exactProduct.catalogInstanceId } },
  );
  await expect(add).rejects.toThrow('BAD_USER_INPUT');
});
