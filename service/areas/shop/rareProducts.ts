/*
 * Lists hand-written products for the seeded shop, such as ones with a fixed commission, another
 * currency or no picture. `seedShop` lays each entry over `blankProduct`, so fields that are left
 * out become US dollars, no commission and standalone. The subject isn't stored on the product; it
 * only selects the drawing.
 */
import type { ObjectName } from '../drawings/objects.ts';
import type { ShopProduct } from './model.ts';

/**
 * The three required fields are those for which the blank product has no usable value. Prices
 * follow the currency: 3450 in dollars is $34.50, but 4800 in yen is ¥4800, of which a commission
 * of 7.5 percent is ¥360.
 */
type Details = Partial<ShopProduct> & Pick<ShopProduct, 'title' | 'price' | 'url'>;

/** Cases that the catalogue doesn't have. Without a subject there is no picture. */
export const RARE_PRODUCTS: readonly [subject: ObjectName | undefined, details: Details][] = [
  [
    'bottle',
    {
      title: 'Celadon Glaze, 1 Litre',
      price: 3450,
      commissionType: 'FIXED',
      commissionAmount: 300,
      vendor: 'glazelibrary',
      vendorDisplayName: 'Glaze Library',
      url: 'https://www.glazelibrary.example/products/celadon-glaze',
    },
  ],
  [
    'bowl',
    {
      title: 'Tea Bowl from Mino',
      price: 4800,
      currency: 'JPY',
      commissionType: 'PERCENT',
      commissionAmount: 7.5,
      vendorDisplayName: 'Mino Tableware',
      url: 'https://mino-tableware.example/bowls/tea-bowl',
    },
  ],
  [
    'apron',
    { title: 'Linen Apron from Porto', price: 5250, currency: 'EUR', url: 'https://linho.example/aprons/linen' },
  ],
  [undefined, { title: 'Stoneware Clay, 10 kg', price: 1890, url: 'https://clay-by-the-bag.example/stoneware' }],
  [
    'lamp',
    {
      title: 'Clip-On Workbench Lamp',
      price: 2699,
      commissionType: 'PERCENT',
      commissionAmount: 3,
      vendor: 'Amazon',
      vendorDisplayName: 'Amazon',
      url: 'https://www.amazon.com/clip-on-workbench-lamp',
    },
  ],
  [
    'plate',
    { title: 'Figure Study on a Plate', price: 6800, url: 'https://gallery.sensitive.example/plates/figure-study' },
  ],
  [
    'notebook',
    { title: 'Life Drawing for Potters', price: 2200, url: 'https://wall.sensitive.example/books/life-drawing' },
  ],
  ['book', { title: 'Home-Made Glaze Recipes', price: 900, url: 'https://recipes.unsafe.example/glazes' }],
];
