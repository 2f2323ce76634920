/*
 * Checks that a fill interrupted by an account switch creates no collection. One addition is held
 * while the account changes, then answered, and the fill runs to its end.
 */
import { act, waitFor } from '@testing-library/react-native';
import { GetCommerceTrendingProductsDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { renderSignedIn } from '@test/renderSignedIn';
import { switchAccount } from '@test/switchAccount';
import { toShopProducts } from '../products/shopProduct';
import { useFillShop } from './useFillShop';

test('products that were added before an account switch get no collection in the next account', async () => {
  const { service, result } = await renderSignedIn(useFillShop, 'theo@example.com');
  const { controls } = service;
  await waitFor(() => expect(selectedAccountUuid()).not.toBe(''));
  const variables = { accountUuid: selectedAccountUuid() };
  const { data } = await act(() => client.query({ query: GetCommerceTrendingProductsDocument, variables }));
  const products = toShopProducts(data?.getCommerceTrendingProducts?.storeProducts?.slice(0, 2) ?? []);

  const operation = 'addCommerceStoreProduct';
  const respond = controls.hold({ operation });
  // Not awaited here, since it can't finish until the held addition is answered.
  const filling = result.current(products, { title: 'First picks', active: true });
  // One addition has no answer yet and the other has succeeded, so the switch comes in the middle
  // of the fill.
  await waitFor(() => expect(controls.sent({ operation }).map(({ status }) => status)).toEqual([null, 200]));
  await switchAccount();
  respond();
  // Only after the fill has ended does the absence of a request prove anything.
  await act(() => filling);
  expect(controls.sent({ operation: 'AddCommerceCollection' })).toEqual([]);
});
