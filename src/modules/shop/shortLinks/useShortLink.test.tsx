/*
 * Checks that the short link of a product is requested once, and not again if the account changes
 * while its sheet is open.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { GetCommerceStoreProductsForAccountDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { changeLanguage } from '@/i18n/language';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { renderApp } from '@test/renderApp';
import { switchAccount } from '@test/switchAccount';
import { showAddedProducts } from '../adding/showAddedProducts';

// The sheet and its button are found by their English texts.
beforeAll(() => changeLanguage('en'));

test('a product whose sheet is open during a switch of accounts gets no short link of the next account', async () => {
  const { service } = await renderApp({
    user: 'theo@example.com',
    prepare: ({ controls }) => controls.setShop({ items: 1 }),
  });
  const { data } = await client.query({
    query: GetCommerceStoreProductsForAccountDocument,
    variables: { accountUuid: selectedAccountUuid() },
  });
  const links = () => service.controls.sent({ operation: 'CreateCommerceStoreProductShortLink' });
  await act(() => showAddedProducts(data!.getCommerceStoreProductsForAccount!.storeProducts!.slice(0, 1)));
  await screen.findByText('Product added');
  await waitFor(() => expect(links()).toHaveLength(1));
  // The button appears once the link has loaded, so no request is under way when the account
  // changes.
  await screen.findByRole('button', { name: 'Copy' });
  await switchAccount();
  await waitFor(() => expect(screen.queryByText('Product added')).toBeNull());
  // A count of two would mean that the sheet asked again for the next account while it closed.
  expect(links()).toHaveLength(1);
});
