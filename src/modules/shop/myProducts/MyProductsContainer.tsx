import { useCallback, useMemo, useState, type ReactElement } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { createFuzzySearch } from '@/core/fuzzySearch';
import { useTranslation } from '@/i18n/useTranslation';
import { ListFrame, NoResults } from '@/modules/common';
import type { ShopProduct } from '@/navigation/routes/shopParameters';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { mapProductFragmentToShopProduct } from '../products/shopProduct';
import { useProducts } from '../products/useProducts';
import { MyProductsHint } from './MyProductsHint';
import { MyProductsSearch } from './MyProductsSearch';
import { ShopNoProducts } from './ShopNoProducts';

type Props = {
  /** Keep it stable: a new function renders every row again. */
  renderItem: (product: ShopProduct) => ReactElement;
  /** What is typed into the search field of the screen around it. Without it the list has a search field of its own. */
  query?: string;
  /** Of the rows, which reach from edge to edge. */
  containerStyle?: StyleProp<ViewStyle>;
};

/** All of the creator's products, with a search. */
export function MyProductsContainer({ renderItem, query, containerStyle }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { products, load } = useProducts();
  const [typed, setTyped] = useState('');
  const term = query ?? typed;
  const own = useMemo(() => products?.map((product) => mapProductFragmentToShopProduct(product)) ?? [], [products]);
  const search = useMemo(() => createFuzzySearch(own, searchOptions), [own]);
  const found = useMemo(() => search(term), [search, term]);
  const renderRow = useCallback(({ item }: { item: ShopProduct }) => renderItem(item), [renderItem]);
  const hasOwnSearch = query === undefined;

  return (
    <View style={styles.fill}>
      {products && <MyProductsHint />}
      {hasOwnSearch && own.length > 0 && <MyProductsSearch searchTerm={typed} setSearchTerm={setTyped} />}
      <ListFrame
        {...load}
        errorText={t('Shop:error.subTitle')}
        onRefresh={() => load.refresh().catch(defaultErrorHandler)}
        data={found}
        keyExtractor={keyOfProduct}
        renderItem={renderRow}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={
          <>
            {own.length > 0 && <NoResults searchTerm={term.trim()} />}
            {(hasOwnSearch || own.length === 0) && <ShopNoProducts />}
          </>
        }
        contentContainerStyle={containerStyle}
      />
    </View>
  );
}

const searchOptions = { keys: ['details.title', 'details.vendor'], threshold: 0.3 };

const keyOfProduct = ({ id }: ShopProduct) => id;

function Separator() {
  const styles = useThemedStyleSheet(themedStyles);
  return <View style={styles.separator} />;
}

const themedStyles = ThemedStyleSheet.create({
  fill: { flex: 1 },
  separator: { height: 1, backgroundColor: ThemedColors.border },
});
