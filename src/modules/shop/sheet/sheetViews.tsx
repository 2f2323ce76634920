/*
 * Links types of sheet screens to components that take the screen's own fields as props. The
 * lambdas pick out the single product or group that a shared view needs.
 */
import type { ComponentType } from 'react';
import type { ShopBottomSheetScreen } from '../shared/ShopBottomSheetScreen';
import { AddToGroupMenu } from './addToGroup/AddToGroupMenu';
import { GroupAddedView } from './GroupAddedView';
import { DefaultAddMenu } from './menus/DefaultAddMenu';
import { ProductAddMenu } from './menus/ProductAddMenu';
import { ProductAddedView } from './ProductAddedView';

type ScreenType = ShopBottomSheetScreen['type'];
export type ScreenOf<Type extends ScreenType> = ShopBottomSheetScreen & { type: Type };

/**
 * Entries are optional, so a lookup can give undefined and its caller has to handle a type without
 * a view.
 */
type SheetViews = { readonly [Type in ScreenType]?: ComponentType<ScreenOf<Type>> };

/** What the sheet shows for each type of screen. */
export const sheetViews: SheetViews = {
  default: DefaultAddMenu,
  product: ProductAddMenu,
  productAdded: ProductAddedView,
  // Just the first product counts; with an empty list `product` is undefined and nothing is
  // rendered.
  addToCollection: ({ products: [product] }) => product && <AddToGroupMenu kind="collection" product={product} />,
  addToPost: ({ products: [product] }) => product && <AddToGroupMenu kind="post" product={product} />,
  collectionAdded: ({ collectionId, published }) => (
    <GroupAddedView kind="collection" id={collectionId} isPublished={published} />
  ),
  postAdded: ({ postId, published }) => <GroupAddedView kind="post" id={postId} isPublished={published} />,
};
