/*
 * Takes a template's products out of the route params and shows them in a list, under the header
 * that picks or copies them all.
 */
import { useMemo } from 'react';
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { CatalogueScreenFrame } from '../lists/CatalogueScreenFrame';
import { ProductList } from '../lists/ProductList';
import { CollectionTemplateHeader } from './CollectionTemplateHeader';

/** A ready-made set of catalogue products. */
export default function CollectionTemplateView({ route }: ScreenProps<typeof RootRoutes.ShopCollectionTemplate>) {
  const { storeProducts, title = '', addMode } = route.params;
  // Missing storeProducts give an empty list. The memo keeps the same array between renders for
  // the header and the list.
  const products = useMemo(() => storeProducts?.edges.map(({ node }) => node) ?? [], [storeProducts]);
  return (
    <CatalogueScreenFrame addMode={addMode}>
      <CollectionTemplateHeader products={products} title={title} addMode={addMode} />
      <ProductList products={products} addMode={addMode} />
    </CatalogueScreenFrame>
  );
}
