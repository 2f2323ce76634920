import { useTranslation } from '@/i18n/useTranslation';
import { useWaiting } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { AddMode } from '../shared/AddMode';
import { trackPress } from '../trackPress';
import { SelectionFooter } from './SelectionFooter';
import { useAddPickedProducts } from './useAddPickedProducts';
import { usePickedProducts } from './usePickedProducts';

type Props = {
  /** Without one, the user is only browsing, and there is no footer. */
  addMode: AddMode | undefined;
  /** Closes the screen, or the flow, when the user is done. */
  close: () => void;
  /** The picked products already belong to the creator. */
  fromMyProducts?: boolean;
  /** The URL that the products were found by. */
  url?: string;
};

/** Says what has been picked, and adds it. Place it last in a view that fills the screen. */
export function AddedProductsFooter({ addMode, close, fromMyProducts = false, url = '' }: Props) {
  const { t } = useTranslation();
  const products = usePickedProducts();
  const addPickedProducts = useAddPickedProducts();
  // The button can still be pressed while the screen closes.
  const { run: finish } = useWaiting(() => {
    close();
    return addMode && addPickedProducts({ products, addMode, fromMyProducts, url });
  });
  if (!addMode) return null;

  function editSelection() {
    trackPress('DeselectProductsFromFooter');
    navigateTo(RootRoutes.ShopEditAddedProducts, { inputProducts: [...products] });
  }

  return (
    <SelectionFooter
      content={products.map(({ id, details }) => ({ id, imageUrl: details.image }))}
      text={t('Shop:add.product.addedProductsFooter.product', { count: products.length })}
      onPressContent={editSelection}
      onDone={finish}
      interactionFeatures={{ products: products.map(({ id }) => id) }}
    />
  );
}
