/*
 * Lists the places a new product can come from as a page of the shop's sheet. A press goes through
 * `rnNavigate`, which closes the sheet before the source's screen opens with the same add mode.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { AddMode } from '../../shared/AddMode';
import { shopIcons } from '../../shared/shopIcons';
import { rnNavigate } from '../rnNavigate';
import { ShopSheetPage } from '../ShopSheetPage';
import { AddMenuList } from './AddMenuList';

const sources = [
  { texts: 'product.url', icon: 'link', route: RootRoutes.AddShopProduct },
  { texts: 'product.catalog', icon: shopIcons.explore, route: RootRoutes.AddFromCatalog },
  { texts: 'product.library', icon: shopIcons.myProducts, route: RootRoutes.AddFromMyProducts },
] as const;

/** Asks where a new product comes from. */
export function ProductAddMenu({ addMode }: { addMode: AddMode }) {
  const { t } = useTranslation();
  // The mode 'myProducts' drops the library entry, so two of the three sources remain; other modes
  // keep all three.
  const items = sources
    .filter(({ route }) => addMode.type !== 'myProducts' || route !== RootRoutes.AddFromMyProducts)
    .map(({ route, ...item }) => ({
      ...item,
      onPress: () => rnNavigate(route, { addMode, analyticsValues: { addMode } }),
    }));
  return (
    <ShopSheetPage title={t('Shop:add.product.title')} withBackButton>
      <AddMenuList items={items} />
    </ShopSheetPage>
  );
}
