/*
 * Offers the kinds of content that can be added, as a fixed set of entries handed to AddMenuList.
 * The entries live outside the component because they navigate through rnNavigate, which needs no
 * hook.
 */
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { shopIcons } from '../../shared/shopIcons';
import { rnNavigate } from '../rnNavigate';
import { ShopSheetPage } from '../ShopSheetPage';
import { AddMenuList, type AddMenuItem } from './AddMenuList';

const product: AddMenuItem = {
  texts: 'default.product',
  icon: shopIcons.product,
  onPress: () => rnNavigate(RootRoutes.AddProducts, { addMode: { type: 'myShop' } }),
};
const collection: AddMenuItem = {
  texts: 'default.collection',
  icon: shopIcons.collection,
  // Passes no contents, unlike the row for a new group, which hands over a product.
  onPress: () => rnNavigate(RootRoutes.ShopCollection),
};
const post: AddMenuItem = {
  texts: 'default.post',
  icon: 'image',
  onPress: () => rnNavigate(RootRoutes.AddNewUgc),
};

/** Asks what to add to the shop. */
export function DefaultAddMenu() {
  const { t } = useTranslation();
  // Without the flag the menu has two entries, product and collection.
  const hasPosts = useFlag('mobile_store_enabled');
  return (
    <ShopSheetPage title={t('Shop:add.default.title')}>
      <AddMenuList items={hasPosts ? [product, collection, post] : [product, collection]} />
    </ShopSheetPage>
  );
}
