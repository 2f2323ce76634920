/*
 * Passes the route's id, filters and add mode to the section's content, and the add mode also to
 * the frame around it, which lists the picked products.
 */
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { CatalogueScreenFrame } from './CatalogueScreenFrame';
import { SectionContent } from './SectionContent';

/** All products of a section, or of a retailer. */
export default function ProductListView({ route }: ScreenProps<typeof RootRoutes.ShopProductCatalogProductList>) {
  const { id, filters, addMode } = route.params;
  return (
    <CatalogueScreenFrame addMode={addMode}>
      <SectionContent {...{ id, filters, addMode }} />
    </CatalogueScreenFrame>
  );
}
