/*
 * Tests the rows through what the user sees: the texts in their order, the pick button, and the
 * product behind an id. The selector store, the product store and the Apollo client are the app's
 * own module-level instances, so what one test puts into them is not confined to its component.
 * The tests therefore use ids of their own, such as `new`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { CommissionType } from '@/api/generated/enumerations';
import { ProductFragmentDoc } from '@/api/generated/operations';
import type { ProductFragment } from '@/api/generated/types';
import { ApolloClientInstance as client, ApolloProvider } from '@/services/graphql/ApolloClient';
import { press } from '@test/userActions';
import { sampleProduct, sampleShopProduct } from '../../cards/sampleRecords';
import { MAX_SELECTABLE_ITEMS, ProductSelectorStore } from '../../stores/ProductSelectorStore';
import { ShopProductStore } from '../../stores/ShopProductStore';
import { mapProductFragmentToShopProduct } from '../shopProduct';
import { ProductDetailCard } from './ProductDetailCard';
import { ProductDetails } from './ProductDetails';

const renderRow = (values: Partial<ProductFragment>) =>
  render(<ProductDetails product={sampleShopProduct(values)} productState="add" displayCommissionBadge />);

const percent = { commissionType: CommissionType.Percent, commissionAmount: 12.5 };
const fixed = { commissionType: CommissionType.Fixed, commissionAmount: 300, commissionCurrency: 'USD' };

// Each list gives the texts in the order they are rendered: badge, title, retailer line, sale
// price, price. Amounts go in as cents, so a `salePrice` of 1999 comes out as $19.99, before the
// regular $24.00. Without a commission both the badge and the commission text are absent.
test.each<[string, Partial<ProductFragment>, string[]]>([
  ['a share of the price', percent, ['12.5%', 'Mug', '12.5% commission at Mugs', '$24.00']],
  ['a fixed commission', fixed, ['$3.00', 'Mug', '$3.00 commission at Mugs', '$24.00']],
  ['a sale without commission', { salePrice: 1999 }, ['Mug', 'Mugs', '$19.99', '$24.00']],
  [
    'no known retailer',
    { ...percent, vendorDisplayName: '', url: null },
    ['12.5%', 'Mug', '12.5% commission', '$24.00'],
  ],
])('a row with %s', async (_, values, texts) => {
  await renderRow({ title: 'Mug', ...values });
  expect(screen.root).toHaveTextContent([...texts, 'View', 'Add'].join(''));
});

// Pressing "Added" frees the place again, so the loop can fill the selection to its limit with ids
// from `0` upwards. The last press then has to leave the button on "Add".
test('a product is picked and taken out again, unless there are too many', async () => {
  await renderRow({ id: 'new' });
  await press('Add');
  await press('Added');
  for (let index = 0; index < MAX_SELECTABLE_ITEMS; index += 1) {
    ProductSelectorStore.getState().toggleSelectedProduct(sampleShopProduct({ id: `${index}` }));
  }
  await press('Add');
  expect(screen.getByRole('button', { name: 'Add' })).toBeVisible();
});

// The store's version takes precedence over the cached one. `getByRole` finds exactly one button
// because the `added` state has no action buttons and the picture is not pressable for assistive
// technology.
test('a row that knows only the id shows the product as found, and then as the user has edited it', async () => {
  const found = sampleProduct({ id: 'new', title: 'Mug' });
  client.writeFragment({ fragment: ProductFragmentDoc, fragmentName: 'Product', data: found });
  await render(<ProductDetailCard productId="new" productState="added" />, { wrapper: ApolloProvider });
  expect(screen.getByRole('button')).toHaveTextContent('MugMugs$24.00Already added');

  const edited = mapProductFragmentToShopProduct({ ...found, title: 'Blue mug' });
  await act(() => ShopProductStore.getState().setProducts([edited]));
  expect(screen.getByRole('button')).toHaveTextContent('Blue mugMugs$24.00Already added');
});
