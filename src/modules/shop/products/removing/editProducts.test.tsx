/*
 * Removes products through the real screens, once from a saved post and once from a collection
 * that doesn't exist yet. The post's result is read back from the service, the collection's from
 * `NewGroupStore`. In both, a removal only counts after Done.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { GetCommerceStoreItemsForAccountDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { currentRoute, navigate, renderApp } from '@test/renderApp';
import { press } from '@test/userActions';
import { addToNewGroup, readNewGroup } from '../../stores/NewGroupStore';
import { toShopProducts } from '../shopProduct';

/**
 * The first press opens the row, and the second hits the panel, whose label has a colon. The title
 * disappears at once, but nothing is saved yet.
 */
async function remove(title: string) {
  await press(`Delete ${title}`);
  await press(`Delete: ${title}`);
  expect(screen.queryByText(title)).toBeNull();
}

async function close(button: string) {
  await press(button);
  await waitFor(() => expect(currentRoute()?.name).toBe('Corvessa.LinkEditorList'));
}

/** A post with at least three products. Reading it caches the storefront. */
async function readPost() {
  // `network-only` skips the cached answer, so each call sees what the service holds now.
  const { data } = await client.query({
    query: GetCommerceStoreItemsForAccountDocument,
    variables: { accountUuid: selectedAccountUuid() },
    fetchPolicy: 'network-only',
  });
  const post = data!.getCommerceStoreItemsForAccount!.posts!.find(({ storeProducts }) => storeProducts!.length > 2)!;
  return { id: post.id, products: toShopProducts(post.storeProducts!) };
}

test('products are removed from a post on Done, and not on Cancel', async () => {
  const { service } = await renderApp();
  const { id, products } = await readPost();
  const [first, ...others] = products.map(({ details }) => details.title);
  const readTitles = async () => (await readPost()).products.map(({ details }) => details.title);

  // Cancel comes first: the second round can only remove the same product again if Cancel has left
  // it in the post.
  for (const button of ['Cancel', 'Done']) {
    await navigate('Corvessa.ShopEditPostProducts', { postId: id, analyticsValues: { postId: id } });
    await remove(first!);
    await close(button);
  }
  await waitFor(async () => expect(await readTitles()).toEqual(others));
  // Exactly one request in both rounds together, so Cancel sent none.
  expect(service.controls.sent({ operation: 'DeleteCommerceStoreProductsFromStorefrontPost' })).toHaveLength(1);
});

test('a new collection keeps what was added while its products were edited', async () => {
  await renderApp();
  const { products } = await readPost();
  const [first, second, third] = products;
  const editorKey = 'editor';
  // No collection id is passed below, so the screen finds these products by the editor key.
  addToNewGroup(editorKey, [first!, second!]);
  await navigate('Corvessa.ShopEditCollectionProducts', { editorKey, analyticsValues: {} });
  await remove(first!.details.title);
  // Added while the first product is already marked as removed. Done filters the list as the store
  // holds it by then, so [first, second, third] becomes [second, third].
  await act(() => addToNewGroup(editorKey, [third!]));
  await close('Done');
  expect(readNewGroup(editorKey).products).toEqual([second, third]);
});
