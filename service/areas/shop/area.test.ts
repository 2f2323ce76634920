/*
 * Tests the shop through its GraphQL interface: each test opens a shop, changes it with mutations
 * and reads it again to see the result. The helper openShop creates a new service and signs in one
 * user, and hands back functions bound to that user's account. Many tests rely on the seeded shop
 * having products, collections and posts, and compare with what they read at the start instead of
 * fixed lists.
 */
import { createService } from '../../service.ts';
import { callerOf } from '../../testing/caller.ts';

/**
 * Covers products and collections alike. Only collections and posts have storeProducts, so code
 * that reads it needs a default.
 */
type Item = { id: string; title: string; storeProducts?: { id: string; accountProductId: string }[] };

const ITEM = `id title storeProducts { id accountProductId }`;
/**
 * Reads storefront and product list in one request, so that both show the same moment. A product
 * can be missing from the items and still be among the products.
 */
const SHOP = `query ($accountUuid: String!) {
  getCommerceStoreItemsForAccount(accountUuid: $accountUuid) {
    items { __typename ... on CommerceCollection { ${ITEM} } ... on CommerceStoreProduct { id title } }
    posts { ${ITEM} }
  }
  getCommerceStoreProductsForAccount(accountUuid: $accountUuid) { storeProducts { id addedStandalone } }
}`;

async function openShop(user = 'maya@example.com') {
  const service = createService();
  const caller = callerOf(service, user);
  const accountUuid: string = (await caller.account()).uuid;
  // The input type's name is derived from the field: "addCommerceStoreProduct" needs
  // "AddCommerceStoreProductInput!". The alias puts every result under "data". As the input is
  // spread last, a test can replace the account's uuid with another.
  const change = (field: string, input: object, selection = '') => {
    const type = `${field.charAt(0).toUpperCase()}${field.slice(1)}Input!`;
    return caller.graphql(`mutation ($input: ${type}) { data: ${field}(input: $input) ${selection} }`, {
      input: { accountUuid, ...input },
    });
  };
  const read = async () => {
    const data = await caller.graphql(SHOP, { accountUuid });
    const { items, posts }: { items: Item[]; posts: Item[] } = data.getCommerceStoreItemsForAccount;
    return { items, posts, products: data.getCommerceStoreProductsForAccount.storeProducts };
  };
  return { service, caller, accountUuid, change, read };
}

const titles = (items: Item[]) => items.map(({ title }) => title);

it('puts a new standalone product first, and removes it from the storefront when it is no longer standalone', async () => {
  const { change, read } = await openShop();
  const product = { title: 'My mug', url: 'https://mugs.example/mine', price: 2400, addedStandalone: true };
  const { data: added } = await change('addCommerceStoreProduct', product, '{ id accountProductId title price }');
  expect(added).toEqual({ id: added.id, accountProductId: added.id, title: 'My mug', price: 2400 });
  expect((await read()).items[0]?.title).toBe('My mug');
  // Only the flag is sent. The product leaves the storefront's items but stays in the product
  // list, as the last expectation shows.
  await change('editCommerceStoreProduct', { id: added.id, addedStandalone: false }, '{ id }');
  const { items, products } = await read();
  expect(titles(items)).not.toContain('My mug');
  expect(products[0]).toEqual({ id: added.id, addedStandalone: false });
});

it('adds several products in the order given, or none of them', async () => {
  const { change, read } = await openShop();
  const add = (...names: string[]) => {
    const productDetails = names.map((title) => ({ title, url: 'https://mugs.example/a', addedStandalone: true }));
    return change('addCommerceStoreProducts', { productDetails }, '{ id }');
  };
  await add('A', 'B');
  // C is valid and comes before the title of 201 characters that is refused. If products were
  // stored one by one, C would have got in, and A and B would no longer be the first two.
  await expect(add('C', 'x'.repeat(201))).rejects.toThrow('BAD_USER_INPUT');
  expect(titles((await read()).items).slice(0, 2)).toEqual(['A', 'B']);
});

it('gives a post the same short link every time', async () => {
  const { change, read } = await openShop();
  const postId = (await read()).posts[0]?.id;
  // Runs the mutation anew at each call, so the comparison is between two separate requests.
  const share = () => change('createCommerceStorefrontPostShortLink', { postId }, '{ shortId }');
  expect(await share()).toEqual(await share());
});

it('moves an item to its new place and keeps the order of the others', async () => {
  const { accountUuid, caller, read } = await openShop();
  const [first, second, third, ...others] = titles((await read()).items);
  const move = `mutation ($input: EditCommerceRenderOrderInput!) { reorderCommerceStorefrontItem(input: $input) { items { __typename } } }`;
  // The target index counts places after the item has been taken out: moving index 0 to 2 turns
  // first, second, third into second, third, first. The second move expects a refusal, so the
  // seeds must stay too few for index 99 to exist.
  await caller.graphql(move, { input: { accountUuid, fromIndex: 0, toIndex: 2 } });
  expect(titles((await read()).items)).toEqual([second, third, first, ...others]);
  await expect(caller.graphql(move, { input: { accountUuid, fromIndex: 0, toIndex: 99 } })).rejects.toThrow(
    'BAD_USER_INPUT',
  );
});

it('changes a post’s products and media, and refuses media of an account that isn’t connected', async () => {
  const { caller, change, read } = await openShop();
  const post = '{ title active storeProducts { accountProductId } ugcContent { id contentId } }';
  const { id: postId, storeProducts = [] } = (await read()).posts[0] ?? {};
  const [first = '', ...others] = storeProducts.map(({ accountProductId }) => accountProductId);
  const changed = async (field: string, input: object) => (await change(field, { postId, ...input }, post)).data;
  // Taken after the post was switched off, so this is the state that the later steps build on,
  // including its media.
  const before = await changed('editCommerceStorefrontPost', { active: false });
  expect(before).toMatchObject({ title: 'Everything on this shelf', active: false });

  // With the first product taken out, the length of the rest is the last valid index: of three
  // products, the first moves to index 2.
  const moves = [{ accountProductId: first, index: others.length }];
  const moved = await changed('reorderCommerceStoreProductsInStorefrontPost', {
    accountProductIdAndTargetIndexInputs: moves,
  });
  expect(moved.storeProducts).toEqual([...others, first].map((accountProductId) => ({ accountProductId })));

  // New media must name a connected integration, so a real id is read from the account. The same
  // media with the id "gone" is refused below.
  const { currentUser } = await caller.graphql('{ currentUser { selectedAccount { socialIntegrations { id } } } }');
  const integrationId: string = currentUser.selectedAccount.socialIntegrations[0].id;
  const media = { contentId: 'new', provider: 'instagram', integrationId };
  const added = await changed('addCommerceUgcContentToStorefrontPost', { ugcContent: [media] });
  expect(added.ugcContent).toEqual([...before.ugcContent, { id: expect.any(String), contentId: 'new' }]);
  // Media are deleted by the id that the service gave them, not by their contentId. Only the
  // earlier ones are listed, so exactly the new one must remain.
  const ugcIds = before.ugcContent.map(({ id }: { id: string }) => id);
  const left = await changed('deleteCommerceUgcContentFromStorefrontPost', { ugcIds });
  expect(left.ugcContent).toMatchObject([{ contentId: 'new' }]);
  await expect(
    changed('addCommerceUgcContentToStorefrontPost', { ugcContent: [{ ...media, integrationId: 'gone' }] }),
  ).rejects.toThrow('NOT_FOUND');

  // An empty list is accepted as a change that does nothing. Each mutation must return the post
  // just as the last deletion left it.
  const emptyLists = {
    addCommerceUgcContentToStorefrontPost: { ugcContent: [] },
    deleteCommerceUgcContentFromStorefrontPost: { ugcIds: [] },
    deleteCommerceStoreProductsFromStorefrontPost: { accountProductIds: [] },
  };
  for (const [field, input] of Object.entries(emptyLists)) expect(await changed(field, input)).toEqual(left);
});

it('hides a product that was flagged after it was added', async () => {
  const { caller, accountUuid, change } = await openShop();
  const { getCommerceStoreProductsForAccount } = await caller.graphql(
    'query ($accountUuid: String!) { getCommerceStoreProductsForAccount(accountUuid: $accountUuid) { storeProducts { id url comoAction } } }',
    { accountUuid },
  );
  const flagged = getCommerceStoreProductsForAccount.storeProducts.filter(
    ({ comoAction }: { comoAction: string | null }) => comoAction,
  );
  // Matching an array also checks its length and order, so the seeds must hold exactly these three
  // flagged products in this sequence.
  expect(flagged).toMatchObject([{ comoAction: 'SCW' }, { comoAction: 'WALL' }, { comoAction: 'BAN' }]);
  const { id, url } = flagged[2];
  // The edit sends the flagged address along unchanged. It has to go through all the same, or the
  // owner couldn't switch off a product that was flagged later.
  expect(await change('editCommerceStoreProduct', { id, url, active: false }, '{ active }')).toEqual({
    data: { active: false },
  });
});

it('puts any number of items on the storefront of one user, and the seeds back', async () => {
  const { service, read } = await openShop();
  const user = 'maya@example.com';
  const seeded = titles((await read()).items);
  service.controls.setShop({ user, items: 500 });
  const { items } = await read();
  expect(items).toHaveLength(500);
  // A set drops duplicates, so its size is 500 only if every generated item has an id of its own.
  expect(new Set(items.map(({ id }) => id)).size).toBe(500);
  service.controls.setShop({ user, items: 'none' });
  // "none" clears the posts and the product list as well, not just the storefront's items.
  // "seeded" then has to bring back the same titles in the same order.
  expect(await read()).toEqual({ items: [], posts: [], products: [] });
  service.controls.setShop({ user, items: 'seeded' });
  expect(titles((await read()).items)).toEqual(seeded);
});

it('takes a deleted product out of every collection and post', async () => {
  const { accountUuid, caller, read } = await openShop();
  const before = await read();
  const product = before.posts[0]?.storeProducts?.[0]?.accountProductId;
  await caller.graphql(
    'mutation ($accountUuid: String!, $id: String!) { deleteCommerceStoreProduct(accountUuid: $accountUuid, id: $id) }',
    {
      accountUuid,
      id: product,
    },
  );
  const after = await read();
  const held = [...after.items, ...after.posts].flatMap(({ storeProducts = [] }) =>
    storeProducts.map(({ accountProductId }) => accountProductId),
  );
  // Guards the next check, which would pass without proving anything if the collections and posts
  // held no products at all.
  expect(held.length).toBeGreaterThan(0);
  expect(held).not.toContain(product);
});

it('refuses another account’s shop, unsafe URLs and blank titles', async () => {
  const { caller, change } = await openShop();
  const { accountUuid } = await openShop('theo@example.com');
  const safe = { title: 'A', url: 'https://mugs.example' };
  // The uuid belongs to the other user and overrides the one that the helper fills in. The answer
  // is NOT_FOUND, for the change here and for reading below, so it doesn't tell that the shop
  // exists.
  await expect(change('addCommerceStoreProduct', { ...safe, accountUuid }, '{ id }')).rejects.toThrow('NOT_FOUND');
  await expect(
    change('addCommerceStoreProduct', { ...safe, url: 'https://unsafe.example/a' }, '{ id }'),
  ).rejects.toThrow('UNSAFE_URL');
  // The title is a single space, so a check for an empty string alone wouldn't be enough.
  await expect(change('addCommerceStoreProduct', { ...safe, title: ' ' }, '{ id }')).rejects.toThrow('BAD_USER_INPUT');
  await expect(caller.graphql(SHOP, { accountUuid })).rejects.toThrow('NOT_FOUND');
});
