/*
 * Guards the way out of an add flow: with nothing picked the close button leaves at once,
 * otherwise a dialog decides. Discarding only closes the screen here and doesn't touch the store.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Dialog, HeaderBack, useCloseScreen } from '@/modules/common';
import { ProductSelectorStore } from '../stores/ProductSelectorStore';

/** Closes a screen that adds products. Asks first if any are picked. */
export function AddProductBackButton() {
  const { t } = useTranslation();
  const closeScreen = useCloseScreen();

  function close() {
    // Read when pressed, so the button needs no subscription. The count also selects the wording,
    // such as "Discard 1 product?".
    const count = ProductSelectorStore.getState().selectedProducts.length;
    if (count === 0) closeScreen();
    else {
      Dialog.show({
        title: t('Shop:add.product.discardAlert.title', { count }),
        message: t('Shop:add.product.discardAlert.message', { count }),
        buttons: [
          { text: t('Shop:add.product.discardAlert.cancel'), style: 'cancel' },
          { text: t('Shop:add.product.discardAlert.discard'), style: 'destructive', onPress: closeScreen },
        ],
      });
    }
  }

  return <HeaderBack isCloseButton customOnPress={close} />;
}
