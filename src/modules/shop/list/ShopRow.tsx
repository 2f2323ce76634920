/*
 * Draws one storefront item as a collection or product card that can be swiped. It is memoized, so
 * it renders again only for another `item` or a change of `isAmazonHidden`.
 */
import { memo } from 'react';
import { SwipeRow } from '@/modules/common';
import { underlayButtonWidth } from '@/modules/links/shared/buttons/underlayStyles';
import { BorderRadiuses } from '@/theme/Sizes';
import { isAmazonProduct } from '../amazon/useAreAmazonProductsHidden';
import { CollectionCard } from '../cards/CollectionCard';
import { ProductCard } from '../cards/ProductCard';
import type { StorefrontItem } from './itemKinds';
import { ShopUnderlayButtons } from './ShopUnderlayButtons';

/**
 * `isAmazonHidden` holds for the whole list; it locks only the cards of Amazon products.
 */
type Props = { item: StorefrontItem; isAmazonHidden: boolean };

/** An item of the storefront, with the buttons that a left swipe reveals. */
export const ShopRow = memo(function ShopRow({ item, isAmazonHidden }: Props) {
  // The width has to match the two buttons of `ItemUnderlayButtons`; a third one would need more.
  return (
    <SwipeRow
      id={item.id}
      actionsWidth={2 * underlayButtonWidth}
      actions={(close) => <ShopUnderlayButtons item={item} close={close} />}
      style={rowStyle}
    >
      {item.__typename === 'CommerceCollection' ? (
        <CollectionCard collection={item} />
      ) : (
        <ProductCard product={item} isLocked={isAmazonHidden && isAmazonProduct(item)} />
      )}
    </SwipeRow>
  );
});

const rowStyle = { borderRadius: BorderRadiuses.MD };
