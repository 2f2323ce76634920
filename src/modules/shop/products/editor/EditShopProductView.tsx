/*
 * Connects the route's product, the picture upload and the form state. `useProductForm` owns the
 * edits: the fields below read their values and handlers from it, and a finished upload writes the
 * new address into it. Done submits the form, and the screen closes once that has succeeded.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import {
  Button,
  FloatingInput,
  ModalScreen,
  ScreenFrame,
  useCloseScreen,
  usePictureActionSheet,
  type ScreenProps,
} from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Spacing } from '@/theme/Sizes';
import { useShopProduct } from '../useShopProduct';
import { EditProductImage } from './EditProductImage';
import { PriceRow } from './PriceRow';
import { useProductForm } from './useProductForm';

/** The form of one product, the creator's own or one that is about to be added. */
export default function EditShopProductView({ route }: ScreenProps<typeof RootRoutes.EditShopProduct>) {
  const { t } = useTranslation();
  const { inputProduct } = route.params;
  // A copy found by id wins over the route's product. So a product that isn't in the shop yet
  // shows its earlier edits when it is opened again with the same params.
  const product = useShopProduct(inputProduct.id) ?? inputProduct;
  const form = useProductForm(product);
  const closeScreen = useCloseScreen();
  const { showActionSheet, isBusy } = usePictureActionSheet({
    purpose: 'linkThumbnail',
    headerText: t('ThumbnailEditor:actionSheet.header'),
    onSuccess: form.setImage,
  });

  async function finish() {
    // `submit` resolves to false while the typed price can't be read as a number. The screen then
    // stays open, with the message at the price.
    if (await form.submit()) closeScreen();
  }

  return (
    <ModalScreen title="Shop:product.editProductModalTitle" closeButtonType="close">
      <ScreenFrame
        // The picture would arrive after the product has been saved.
        footer={<Button fullWidth title={t('Global:done')} disabled={isBusy} onPress={() => void finish()} />}
      >
        <View style={{ gap: Spacing.MD, padding: Spacing.MD }}>
          <EditProductImage image={form.values.image} isBusy={isBusy} onPress={showActionSheet} />
          <FloatingInput label={t('Shop:product.title')} {...form.title} />
          <FloatingInput label={t('Shop:product.retailer')} value={product.details.vendor} isEditable={false} />
          <PriceRow details={product.details} isFixed={Boolean(product.catalogInstanceId)} form={form} />
        </View>
      </ScreenFrame>
    </ModalScreen>
  );
}
