import type { ComponentType } from 'react';
import type { ShopProduct } from '../../shared/ShopProduct';
import { AddedNotice } from './AddedNotice';
import { ProductResults } from './ProductResults';

export type ProductRowState = 'add' | 'added' | 'default' | 'compact' | 'reorder' | 'compactAdd' | 'large';

type RowState = {
  /** The picture is square. */
  pictureSize: number | '100%';
  /** On the picture: the commission alone, or in words. */
  badge?: 'short' | 'long';
  titleLines: 1 | 2;
  showsRetailer: boolean;
  dimsWhenSelected: boolean;
  /** Below the text, and pressed together with it. */
  Note?: ComponentType<{ product: ShopProduct }>;
  /** Buttons to view the product and to pick it. */
  hasActions?: boolean;
  hasGrip?: boolean;
};

const standard = { titleLines: 2, showsRetailer: true, dimsWhenSelected: true } as const;

export const productRowStates: Readonly<Record<ProductRowState, RowState>> = {
  add: { ...standard, pictureSize: 132, badge: 'short', hasActions: true },
  added: { ...standard, pictureSize: 132, badge: 'short', Note: AddedNotice },
  default: { ...standard, pictureSize: 120, Note: ProductResults, hasGrip: true },
  compact: { ...standard, pictureSize: 84 },
  reorder: { ...standard, pictureSize: 48, showsRetailer: false, dimsWhenSelected: false },
  compactAdd: { ...standard, pictureSize: 84, titleLines: 1, hasActions: true },
  large: { ...standard, pictureSize: '100%', badge: 'long' },
};
