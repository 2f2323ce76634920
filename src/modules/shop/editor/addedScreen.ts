import type { ShopBottomSheetScreen } from '../shared/ShopBottomSheetScreen';
import type { ProductGroup } from '../storefront/storefrontCache';

/** What the shop's sheet shows after a collection or post has been created or published. */
export const addedScreen = (group: ProductGroup, published: boolean): ShopBottomSheetScreen =>
  group.__typename === 'CommerceCollection'
    ? { type: 'collectionAdded', collectionId: group.id, products: group.storeProducts ?? [], published }
    : { type: 'postAdded', postId: group.id, published };
