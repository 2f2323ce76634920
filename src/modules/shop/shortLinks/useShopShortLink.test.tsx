/*
 * Opens the sheet of a newly added product in the rendered app and watches the requests for its
 * short link. Both tests start from `openSheet`, which returns once one request was sent and the
 * copy button is there, so the link has arrived before a test acts.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GetCommerceStoreProductsForAccountDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { renderApp } from '@test/renderApp';
import { switchAccount } from '@test/switchAccount';
import { trackedEvents } from '@test/trackedEvents';
import { showAddedProducts } from '../addFlow/showAddedProducts';

/** Opens the sheet about a new product, with its short link. */
async function openSheet() {
  const { service } = await renderApp({
    user: 'theo@example.com',
    prepare: ({ controls }) => controls.setShop({ items: 1 }),
  });
  const { data } = await client.query({
    query: GetCommerceStoreProductsForAccountDocument,
    variables: { accountUuid: selectedAccountUuid() },
  });
  // A function, because the count has to be read again after the switch of accounts.
  const links = () => service.controls.sent({ operation: 'CreateCommerceStoreProductShortLink' });
  await act(() => showAddedProducts(data!.getCommerceStoreProductsForAccount!.storeProducts!.slice(0, 1)));
  await screen.findByText('Product added');
  await waitFor(() => expect(links()).toHaveLength(1));
  return { service, links, copyButton: await screen.findByRole('button', { name: 'Copy' }) };
}

test('copying a short link is tracked like a press of any button', async () => {
  const { service, copyButton } = await openSheet();
  await fireEvent.press(copyButton);
  // The title is the translated label of the button, so this text depends on the language.
  await waitFor(() =>
    expect(trackedEvents(service)).toContainEqual({
      eventType: 'ScreenInteracted',
      interactionType: 'Button',
      interactionFeatures: { title: 'Copy' },
    }),
  );
});

test('a product whose sheet is open during a switch of accounts gets no short link of the next account', async () => {
  const { links } = await openSheet();
  await switchAccount();
  await waitFor(() => expect(screen.queryByText('Product added')).toBeNull());
  // Still the one request from `openSheet`: the closing sheet must not ask for the old product
  // under the new account.
  expect(links()).toHaveLength(1);
});
