import { useTranslation } from '@/i18n/useTranslation';
import { Haptics, Toast, useCloseScreen, useConfirmationActionSheet, withLoadingOverlay } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { useProductChanges } from '../useProductChanges';

/** Returns the function that asks before it deletes the product that a screen is about, and then closes the screen. */
export function useDeletion(id: string): () => Promise<void> {
  const { t } = useTranslation();
  const closeScreen = useCloseScreen();
  const { deleteProduct } = useProductChanges();
  const confirm = useConfirmationActionSheet({
    headerText: t('Shop:product.deleteProduct.description'),
    confirmButton: { text: t('Shop:product.deleteProduct.message'), icon: 'trash', color: ThemedColors.textError },
  });

  return async () => {
    Haptics.light();
    if (!(await confirm()) || !(await withLoadingOverlay(() => deleteProduct(id)))) return;
    Toast.show({ type: 'success', title: t('Shop:productDetailsScreen.deleteProduct') });
    closeScreen();
  };
}
