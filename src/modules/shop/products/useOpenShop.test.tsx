/*
 * Checks when creating products switches the shop on, by counting the requests that each of the
 * two switches sends. One signed-in render holds the ways to create products together with the
 * product list and the settings. The steps build on each other: a refused creation, then the first
 * two products, then two more.
 */
import { act, waitFor } from '@testing-library/react-native';
import { renderSignedIn } from '@test/renderSignedIn';
import { useShopSettings } from '../shared/useShopSettings';
import { useCreateProducts } from './useCreateProducts';
import { useProducts } from './useProducts';

const mugs = ['Red mug', 'Blue mug'].map((title) => ({ title, url: `https://mugs.example/${title.length}` }));

test('the first products open the shop, and later ones leave it as it is', async () => {
  const { service, result } = await renderSignedIn(
    () => ({
      ...useCreateProducts(),
      products: useProducts().products,
      settings: useShopSettings(),
    }),
    'ines@example.com',
  );
  // useOpenShop decides from what the cache holds, so the list and the settings must have loaded
  // before the first creation.
  await waitFor(() => expect(result.current.products).toEqual([]));
  await waitFor(() => expect(result.current.settings.load.isLoading).toBe(false));
  const switches = () =>
    ['SetIsStoreEnabled', 'SetShopEntryPointOnLinksEnabled'].map(
      (operation) => service.controls.sent({ operation }).length,
    );

  service.controls.refuse({ operation: 'addCommerceStoreProduct' });
  await act(() => result.current.createEach(mugs.slice(0, 1)));
  expect(switches()).toEqual([0, 0]);
  await act(() => result.current.createEach(mugs));
  await waitFor(() => expect(switches()).toEqual([1, 1]));
  // Both switches went out in the previous step, and a further round of creations must not repeat
  // them.
  await act(() => result.current.createTogether(mugs));
  expect(switches()).toEqual([1, 1]);
});
