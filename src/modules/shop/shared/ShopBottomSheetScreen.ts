/*
 * Types only: a union told apart by `type`, so a check of it gives access to just that screen's
 * data.
 */
import type { CollectionFragment } from '@/api/generated/types';
import type { AddMode } from './AddMode';
import type { ShopProduct } from './ShopProduct';

/** What the shop's bottom sheet can show. */
export type ShopBottomSheetScreen =
  | { type: 'default' }
  | { type: 'product'; addMode: AddMode }
  | { type: 'productAdded' | 'addToCollection' | 'addToPost'; products: ShopProduct[] }
  | {
      type: 'collectionAdded';
      collectionId: string;
      /**
       * As the collection query returns them, not as ShopProduct.
       */
      products: NonNullable<CollectionFragment['storeProducts']>;
      published: boolean;
    }
  | { type: 'postAdded'; postId: string; published: boolean };
