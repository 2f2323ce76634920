/*
 * Loads the retailers and shows a placeholder, an error with a retry or the list, depending on the
 * load state. `id` and `addMode` go from the route through to the list.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { useCommerceVendors } from '../useCommerceVendors';
import { CatalogueScreenFrame } from './CatalogueScreenFrame';
import { VendorsList } from './VendorsList';
import { VendorsListLoader } from './VendorsListLoader';

/** All retailers of the catalogue. */
export default function VendorsListView({ route }: ScreenProps<typeof RootRoutes.ShopProductCatalogVendorsList>) {
  const { id, addMode } = route.params;
  const { t } = useTranslation();
  // The page size, which fills seven rows of four. A test puts the first page in the cache under
  // the same number, so change both together.
  const { vendors, load, onNextPage, endCursor } = useCommerceVendors(28);
  return (
    <CatalogueScreenFrame addMode={addMode}>
      {load.isLoading && <VendorsListLoader />}
      {load.hasFailed && <SectionFrame hasFailed errorText={t('Shop:error.subTitle')} onRetry={load.onRetry} />}
      {vendors && <VendorsList {...{ id, vendors, onNextPage, endCursor, addMode }} refresh={load.refresh} />}
    </CatalogueScreenFrame>
  );
}
