/*
 * Passes the first two standalone products of one useProducts call as exclusions to a second call
 * in the same render, and compares the two results.
 */
import { waitFor } from '@testing-library/react-native';
import { renderSignedIn } from '@test/renderSignedIn';
import { useProducts } from './useProducts';

test('products that are left out are missing among the standalone ones too', async () => {
  const { result } = await renderSignedIn(() => {
    const { products, standaloneProducts = [] } = useProducts();
    const excluded = standaloneProducts.slice(0, 2).map(({ id }) => id);
    return { products, standaloneProducts, excluded, rest: useProducts(excluded) };
  });
  // Until the products load, excluded is empty, so its length shows that there is something to
  // compare.
  await waitFor(() => expect(result.current.excluded).toHaveLength(2));
  const { products, standaloneProducts, rest } = result.current;
  expect(rest.products).toHaveLength((products?.length ?? 0) - 2);
  expect(rest.standaloneProducts).toEqual(standaloneProducts.slice(2));
});
