import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { ListFrame, NoResults, useTopOfResults, type RefreshableLoad } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import type { ShopProduct } from '../../shared/ShopProduct';

/** What a list shows, whatever its form. */
export type ProductListProps = {
  products: readonly ShopProduct[] | undefined;
  /** Leave it out for products that don't have to be loaded. */
  load?: RefreshableLoad;
};

type Props = ProductListProps & {
  /** Shows while the products load. */
  loader: ReactElement;
  renderItem: (row: { item: ShopProduct }) => ReactElement;
  numColumns?: number;
  style: StyleProp<ViewStyle>;
};

const noProducts: readonly ShopProduct[] = [];

/** A list of products in each of its states. */
export function ProductListFrame({ products, load, loader, renderItem, numColumns, style }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const list = useTopOfResults<ShopProduct>(products);
  if (!products && load?.isLoading) return loader;
  return (
    <ListFrame
      ref={list}
      data={products ?? noProducts}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      numColumns={numColumns}
      // Only a search changes the products, and other results aren't moved ones.
      animatesMoves={false}
      hasFailed={load?.hasFailed}
      errorText={t('Shop:error.subTitle')}
      onRetry={load?.onRetry}
      onRefresh={load?.refresh}
      ListEmptyComponent={<NoResults title={t('Shop:catalog.emptyCatalog')} subTitle="" />}
      contentContainerStyle={[style, { paddingBottom: bottom + Spacing.MD }]}
    />
  );
}
