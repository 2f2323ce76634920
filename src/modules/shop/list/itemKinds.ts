/*
 * Defines what the storefront can list and maps each type to the texts and link target of its
 * row's buttons. A new member of `StorefrontItem` needs an entry here to compile.
 */
import type { CollectionFragment, ProductFragment } from '@/api/generated/types';
import type { TextKey } from '@/i18n/TextKey';
import type { ShortLinkTarget } from '../shortLinks/shortLinkRequests';

/** What the storefront lists, in one order. */
export type StorefrontItem = CollectionFragment | ProductFragment;

type ItemKind = {
  /**
   * Ends up in the tracked events too: `product` gives the key `productId`.
   */
  target: ShortLinkTarget;
  shareHeader: TextKey;
  deleteText: TextKey;
  deleteHeader: TextKey;
};

/** What the buttons behind an item's row say. */
export const itemKinds: Readonly<Record<StorefrontItem['__typename'], ItemKind>> = {
  CommerceCollection: {
    target: 'collection',
    shareHeader: 'Shop:collection.share',
    deleteText: 'Global:delete',
    deleteHeader: 'Shop:collection.delete',
  },
  CommerceStoreProduct: {
    target: 'product',
    shareHeader: 'Shop:product.share',
    deleteText: 'Shop:product.deleteProduct.message',
    deleteHeader: 'Shop:product.deleteProduct.description',
  },
};
