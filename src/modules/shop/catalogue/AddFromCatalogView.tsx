/*
 * Passes the route's add mode to the frame, to the hook that makes its close handler and to the
 * catalogue inside, so that all three work on the same target.
 */
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { AddProductsFrame } from '../addFlow/AddProductsFrame';
import { useCloseAddFlow } from '../addFlow/useCloseAddFlow';
import { CatalogContainer } from './CatalogContainer';

/** Adds products that the user picks from the catalogue. */
export default function AddFromCatalogView({ route }: ScreenProps<typeof RootRoutes.AddFromCatalog>) {
  const { addMode } = route.params;
  return (
    <AddProductsFrame addMode={addMode} close={useCloseAddFlow(addMode)}>
      <CatalogContainer addMode={addMode} />
    </AddProductsFrame>
  );
}
