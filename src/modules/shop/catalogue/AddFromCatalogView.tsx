import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { AddedProductsFooter } from '../adding/AddedProductsFooter';
import { AddProductsFrame } from '../adding/AddProductsFrame';
import { useCloseAddFlow } from '../adding/useCloseAddFlow';
import { CatalogContainer } from './CatalogContainer';

/** Adds products that the user picks from the catalogue. */
export default function AddFromCatalogView({ route }: ScreenProps<typeof RootRoutes.AddFromCatalog>) {
  const { addMode } = route.params;
  const close = useCloseAddFlow(addMode);
  return (
    <AddProductsFrame>
      <CatalogContainer addMode={addMode} />
      <AddedProductsFooter addMode={addMode} close={close} />
    </AddProductsFrame>
  );
}
