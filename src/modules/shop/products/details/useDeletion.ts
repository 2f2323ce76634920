import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics, Toast, useCloseScreen, useConfirmationActionSheet, withLoadingOverlay } from '@/modules/common';
import type { ShopProduct } from '@/navigation/routes/shopParameters';
import { ThemedColors } from '@/theme/ColorTokens';
import { useProductChanges } from '../useProductChanges';

/** Deletes the product that a screen is about, and then closes the screen. Until then the screen keeps showing it. */
export function useDeletion(id: string, current: ShopProduct | undefined) {
  const { t } = useTranslation();
  const closeScreen = useCloseScreen();
  const { deleteProduct } = useProductChanges();
  const [deleted, setDeleted] = useState<ShopProduct>();
  const confirm = useConfirmationActionSheet({
    headerText: t('Shop:product.deleteProduct.description'),
    confirmButton: { text: t('Shop:product.deleteProduct.message'), icon: 'trash', color: ThemedColors.textError },
  });

  async function askToDelete() {
    Haptics.light();
    if (!(await confirm())) return;
    setDeleted(current);
    if (await withLoadingOverlay(() => deleteProduct(id))) {
      Toast.show({ type: 'success', title: t('Shop:productDetailsScreen.deleteProduct') });
      closeScreen();
    } else setDeleted(undefined);
  }

  return { product: current ?? deleted, askToDelete: () => void askToDelete() };
}
