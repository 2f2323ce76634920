import { CommonActions, useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics, Toast, useConfirmActionSheet, withLoadingOverlay } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { useProductChanges } from '../useProductChanges';

/** Returns the function that asks before it deletes the product that a screen is about, and then closes all that show it. */
export function useDeletion(id: string): () => Promise<void> {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { deleteProduct } = useProductChanges();
  const { confirm } = useConfirmActionSheet(
    { headerText: t('Shop:product.deleteProduct.description') },
    { text: t('Shop:product.deleteProduct.message'), icon: 'trash', color: ThemedColors.textError },
  );

  return async () => {
    Haptics.light();
    if (!(await confirm()) || !(await withLoadingOverlay(() => deleteProduct(id)))) return;
    Toast.show({ type: 'success', title: t('Shop:productDetailsScreen.deleteProduct') });
    navigation.dispatch((state) => {
      const routes = state.routes.filter(({ params }) => !isAbout(id, params));
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  };
}

/** The user can reach a product's details again from its collections and posts. */
const isAbout = (id: string, params: object | undefined): boolean =>
  params !== undefined && 'accountProductId' in params && params.accountProductId === id;
