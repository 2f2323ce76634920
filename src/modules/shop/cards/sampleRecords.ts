/*
 * Builds complete API records of a product, a collection and a post from fixed defaults, over
 * which the caller's values are spread last. The spread is shallow, so a nested object such as
 * `analytics` is replaced whole. Collections and posts take their products from the same builder,
 * and the pictures are data URIs, which need no network.
 */
import type { CollectionFragment, PostFragment, ProductFragment } from '@/api/generated/types';
import { mapProductFragmentToShopProduct } from '../products/shopProduct';
import type { ShopProduct } from '../shared/ShopProduct';

const picture = (hue: number) => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path fill="hsl(${hue} 60% 70%)" d="M0 0h8v8H0z"/><circle cx="4" cy="4" r="2" fill="hsl(${hue} 60% 45%)"/></svg>`;
  // The SVG has to be percent-encoded, since a bare % would be read as the start of an escape:
  // `60%` becomes `60%25`.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
};

/** Records for stories and tests. */
export const sampleProduct = (values: Partial<ProductFragment> = {}): ProductFragment => ({
  __typename: 'CommerceStoreProduct',
  id: 'mug',
  accountProductId: 'mug',
  active: true,
  addedStandalone: true,
  analytics: { __typename: 'AnalyticsInsights', clicks: 1500, views: 3000 },
  brand: null,
  catalogInstanceId: null,
  catalogProductId: null,
  commissionAmount: null,
  commissionCurrency: null,
  commissionEarned: null,
  commissionType: null,
  comoAction: null,
  currency: 'USD',
  image: picture(30),
  position: null,
  price: 2400,
  salePrice: null,
  priceVisible: true,
  title: 'Speckled stoneware mug',
  type: 'PRODUCT',
  url: 'https://mugs.example/speckled',
  vendor: 'Mugs',
  vendorDisplayName: 'Mugs',
  ...values,
});

/**
 * The values are overrides in the API's shape, applied before the mapping, not fields of the
 * resulting ShopProduct.
 */
export const sampleShopProduct = (values?: Partial<ProductFragment>): ShopProduct =>
  mapProductFragmentToShopProduct(sampleProduct(values));

/**
 * Ids run from product-0 upwards, so they are distinct within one call but repeat in the next.
 * Hues step by 47: the product at index 2 gets 94.
 */
export const sampleProducts = (count: number): ProductFragment[] =>
  Array.from({ length: count }, (_, index) => sampleProduct({ id: `product-${index}`, image: picture(index * 47) }));

export const sampleCollection = (values: Partial<CollectionFragment> = {}): CollectionFragment => ({
  __typename: 'CommerceCollection',
  id: 'breakfast',
  title: 'Breakfast',
  active: true,
  position: 0,
  type: 'COLLECTION',
  storeProducts: sampleProducts(7),
  ugcContent: [],
  analytics: { __typename: 'AnalyticsInsights', clicks: 1500, views: 3000 },
  ...values,
});

export const samplePost = (values: Partial<PostFragment> = {}): PostFragment => ({
  __typename: 'CommerceStorefrontPost',
  id: 'morning',
  active: true,
  title: 'My morning ritual, in three mugs',
  type: 'POST',
  ugcContent: [
    {
      __typename: 'UgcContent',
      id: 'photo',
      contentId: 'photo',
      url: null,
      position: 0,
      provider: 'INSTAGRAM',
      thumbnailSrc: picture(200),
      embedUrl: null,
      videoUrl: null,
    },
  ],
  storeProducts: sampleProducts(2),
  analytics: null,
  ...values,
});
