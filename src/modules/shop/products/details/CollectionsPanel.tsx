/*
 * Lists the collections that contain a product, each row opening its collection. The hook supplies
 * both the list and its load state, and GroupsPanel turns the latter into a placeholder, so the
 * rows here needn't handle loading.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, MenuListItem } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { openGroup } from '../../groups/openGroup';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ShopBottomSheetStore } from '../../stores/ShopBottomSheetStore';
import { useGetProductCollections } from './groupsOfProduct';
import { GroupsPanel } from './GroupsPanel';

export function CollectionsPanel({ product }: { product: ShopProduct }) {
  const { t } = useTranslation();
  // The list is undefined until it has loaded. The empty default keeps the count and the map below
  // working, and the resulting count of 0 isn't seen, because GroupsPanel leaves out the title
  // while loading.
  const { productCollections = [], load } = useGetProductCollections(product.accountProductId);
  return (
    <GroupsPanel
      load={load}
      title={t('Shop:productDetailsScreen.collections', { count: productCollections.length })}
      addButton={t('Shop:productDetailsScreen.addToCollection')}
      onAdd={() => ShopBottomSheetStore.getState().navigate({ type: 'addToCollection', products: [product] })}
    >
      <View style={{ marginHorizontal: -Spacing.MD }}>
        {productCollections.map(({ id, title }) => (
          <MenuListItem
            key={id}
            label={title ?? ''}
            hasBorder={false}
            rightIcon={<Icon name="chevronRight" size={20} />}
            onPress={() => openGroup('collection', id)}
          />
        ))}
      </View>
    </GroupsPanel>
  );
}
