import { useCloseScreen, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { AddProductsFrame } from '../AddProductsFrame';
import { AddProductsNavigator } from './AddProductsNavigator';

/** Adds products from the catalogue, from the creator's own, or by a URL. */
export default function AddProductsView({ route }: ScreenProps<typeof RootRoutes.AddProducts>) {
  const { addMode } = route.params;
  return (
    <AddProductsFrame addMode={addMode} close={useCloseScreen()}>
      <AddProductsNavigator addMode={addMode} />
    </AddProductsFrame>
  );
}
