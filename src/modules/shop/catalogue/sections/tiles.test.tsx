/*
 * Checks which texts the product and vendor tiles show for various records. Each table row
 * overrides some fields of a sample and lists the expected texts in the order in which they are
 * rendered, so a moved text fails as well as a missing one.
 */
import { render, screen } from '@testing-library/react-native';
import type { ProductFragment, VendorFragment } from '@/api/generated/types';
import { sampleShopProduct } from '../../cards/sampleRecords';
import { ProductListItem } from './ProductListItem';
import { VendorTile } from './VendorTile';

/**
 * Hidden elements are included because the vendor's visible name and commission are aria-hidden.
 * The pattern needs at least one character, so empty texts don't count.
 */
const texts = () =>
  screen.queryAllByText(/./, { includeHiddenElements: true }).map(({ children }) => children.join(''));

/**
 * Amounts are in cents: 1900 is shown as $19.00 and a fixed commission of 300 as $3.00. The third
 * row gives a percentage but no currency, and expects no commission.
 */
const products: [values: Partial<ProductFragment>, texts: string[]][] = [
  [
    { commissionType: 'PERCENT', commissionAmount: 7.5, commissionCurrency: 'USD', salePrice: 1900 },
    ['Mugs', 'Mug', '$19.00', '$24.00', '7.5%'],
  ],
  [{ commissionType: 'FIXED', commissionAmount: 300, commissionCurrency: 'USD' }, ['Mugs', 'Mug', '$24.00', '$3.00']],
  [{ commissionType: 'PERCENT', commissionAmount: 7.5 }, ['Mugs', 'Mug', '$24.00']],
  [{ title: null, vendorDisplayName: '', url: null }, ['$24.00']],
];

test.each(products)('a product with %j', async (values, expected) => {
  const product = sampleShopProduct({ title: 'Mug', ...values });
  await render(<ProductListItem product={product} />);
  expect(texts()).toEqual(expected);
});

const range = (minimum: number | null, maximum: number | null) =>
  ({ __typename: 'CommissionPercentageRange', minimum, maximum }) as const;
const tag = (slug: string) => ({ __typename: 'CommerceVendorTag', slug, displayName: 'New' }) as const;

/**
 * Without an image the name appears twice, in the logo's place and below it. Without a label
 * either, an icon is left and no text.
 */
const vendors: [values: Partial<VendorFragment>, texts: string[]][] = [
  [{ commissionPercentageRange: range(0, 12.5), tags: [tag('new')] }, ['New', 'Kiln', 'Up to 12.5%']],
  [{ commissionPercentageRange: range(0, 0), tags: [tag('sale')] }, ['Kiln']],
  [{ commissionPercentageRange: range(null, 12) }, ['Kiln']],
  [{ image: null }, ['Kiln', 'Kiln']],
  [{ image: null, label: null }, []],
];

test.each(vendors)('a retailer with %j', async (values, expected) => {
  const vendor: VendorFragment = {
    __typename: 'CommerceVendor',
    id: 'kiln',
    label: 'Kiln',
    image: 'https://kiln.example/logo.png',
    url: null,
    commissionPercentageRange: null,
    tags: null,
    ...values,
  };
  await render(<VendorTile id="vendors" item={vendor} size={80} />);
  expect(texts()).toEqual(expected);
});
