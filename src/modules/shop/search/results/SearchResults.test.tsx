/*
 * Renders the app and types into the catalogue's search field, while the test service holds or
 * refuses responses on demand.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { navigate, renderApp } from '@test/renderApp';

test('each change of the text searches, and earlier results outlast neither a slow response nor a failed one', async () => {
  const { service } = await renderApp();
  const operation = 'SearchCommerceProducts';
  await navigate(RootRoutes.AddFromCatalog, { addMode: { type: 'myShop' } });
  const type = async (text: string) => fireEvent.changeText(await screen.findByRole('searchbox'), text);
  await type('mug');
  await screen.findAllByText('Speckled Mug');

  // With the response held, the mug first stays on screen and then goes although no bowl has
  // arrived: old results linger for a limited time.
  const release = service.controls.hold({ operation });
  await type('bowl');
  expect(screen.getAllByText('Speckled Mug')).not.toHaveLength(0);
  await waitFor(() => expect(screen.queryByText('Speckled Mug')).toBeNull());
  release();
  await screen.findAllByText('Speckled Bowl');

  // The refused search shows an error with a retry, and pressing that has to find the vase, not
  // bring back the bowl.
  service.controls.refuse({ operation });
  await type('vase');
  await fireEvent.press(await screen.findByText('Try Again'));
  await screen.findAllByText('Speckled Vase');
  expect(screen.queryByText('Speckled Bowl')).toBeNull();
});
