import { useCallback, useMemo, useState, type ReactElement } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ListFrame, NoResults, useFuzzySearch, useTopOfResults } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { toShopProducts } from '../products/shopProduct';
import { useProducts } from '../products/useProducts';
import type { ShopProduct } from '../shared/ShopProduct';
import { useShowAddedProducts } from '../useShowAddedProducts';
import { MyProductsHint } from './MyProductsHint';
import { MyProductsSearch } from './MyProductsSearch';
import { ShopNoProducts } from './ShopNoProducts';

type Props = {
  /** Keep it stable: a new function renders every row again. */
  renderItem: (product: ShopProduct) => ReactElement;
  /** What is typed into the search field of the screen around it. Without it the list has a search field of its own. */
  query?: string;
  /** Of the rows, which reach from edge to edge. */
  containerStyle: StyleProp<ViewStyle>;
};

/** All of the creator's products, with a search. */
export function MyProductsContainer({ renderItem, query, containerStyle }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { products, load } = useProducts();
  const [typed, setTyped] = useState('');
  const term = query ?? typed;
  const own = useMemo(() => toShopProducts(products ?? []), [products]);
  const found = useFuzzySearch(own, term, searchOptions);
  const list = useTopOfResults<ShopProduct>(term);
  useShowAddedProducts(list);
  const renderRow = useCallback(
    // The first row has a line too, though it can't be seen: the list ignores a difference of a point between heights, and
    // rows would cover each other's lines.
    ({ item, index }: { item: ShopProduct; index: number }) => (
      <View style={[styles.lined, index === 0 && styles.first]}>{renderItem(item)}</View>
    ),
    [renderItem, styles],
  );
  const hasOwnSearch = query === undefined;

  return (
    <View style={styles.fill}>
      {products && <MyProductsHint />}
      {hasOwnSearch && own.length > 0 && <MyProductsSearch searchTerm={typed} setSearchTerm={setTyped} />}
      <ListFrame
        {...load}
        ref={list}
        errorText={t('Shop:error.subTitle')}
        onRefresh={load.refresh}
        data={found}
        keyExtractor={keyOfProduct}
        renderItem={renderRow}
        ListEmptyComponent={
          <>
            {(hasOwnSearch || own.length === 0) && <ShopNoProducts />}
            {own.length > 0 && <NoResults />}
          </>
        }
        contentContainerStyle={containerStyle}
      />
    </View>
  );
}

const searchOptions = { keys: ['details.title', 'details.vendor'], threshold: 0.3 };

const keyOfProduct = ({ id }: ShopProduct) => id;

const themedStyles = ThemedStyleSheet.create({
  fill: { flex: 1 },
  lined: { borderTopWidth: 1, borderTopColor: ThemedColors.border },
  first: { borderTopColor: 'transparent' },
});
