/*
 * Shows a template's title and product count beside one button that acts on all its products. The
 * add mode decides what the button does: with one, the products go into the shared
 * ProductSelectorStore; without one, they go to the hook that creates them and opens a new
 * collection. The button's state is read back from the same store, so it follows picks that are
 * made elsewhere on the screen.
 */
import { Text, View } from 'react-native';
import type { ProductFragment } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, useWaiting } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { toShopProducts } from '../../products/shopProduct';
import type { AddMode } from '../../shared/AddMode';
import { ProductSelectorStore, useProductSelectorStore } from '../../stores/ProductSelectorStore';
import { trackPress } from '../../trackPress';
import { useAddProductAndAddToNewCollection } from './useAddProductAndAddToNewCollection';

type Props = { products: readonly ProductFragment[]; title: string; addMode: AddMode | undefined };

/** Picks all products of a template. Outside an add flow, it makes a collection of them instead. */
export function CollectionTemplateHeader({ products, title, addMode }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const duplicate = useAddProductAndAddToNewCollection();
  // On an empty list this is true, so the button is disabled when there is nothing to take. It
  // stays enabled as long as one product is unpicked, also when the selection has no room for it.
  const isDisabled = useProductSelectorStore(({ isIdSelected }) => products.every(({ id }) => isIdSelected(id)));

  const { run: takeAll } = useWaiting(() => {
    trackPress('SelectAll', { addMode: addMode?.type });
    const shopProducts = toShopProducts(products);
    // The promise is returned so that useWaiting gets hold of the copying. Picking, below, is done
    // synchronously.
    if (!addMode) return duplicate(shopProducts, title);
    // The true makes this pick instead of flip, so a product that is already picked stays so. They
    // go in one at a time in the template's order, so the first ones win when not all of them fit.
    for (const product of shopProducts) ProductSelectorStore.getState().toggleSelectedProduct(product, true);
  });

  return (
    <View style={styles.row}>
      <Icon name="copy" />
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {t('Shop:collectionTemplate.title')}
        </Text>
        {products.length > 0 && (
          <Text style={styles.count}>{t('Shop:collectionTemplate.totalProducts', { count: products.length })}</Text>
        )}
      </View>
      <Pressable
        role="button"
        disabled={isDisabled}
        onPress={takeAll}
        style={[styles.button, isDisabled && styles.disabled]}
      >
        <Text style={styles.buttonText}>
          {t(addMode ? 'Shop:collectionTemplate.selectAll' : 'Shop:collectionTemplate.duplicate')}
        </Text>
      </Pressable>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD, padding: Spacing.MD, paddingBottom: 0 },
  texts: { flex: 1, gap: Spacing.XXS },
  title: ThemedFonts.SubH1,
  count: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  button: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: Spacing.MD,
    borderWidth: 1,
    borderColor: ThemedColors.buttonSecondaryBorder,
    borderRadius: BorderRadiuses.XXL,
  },
  disabled: { opacity: 0.23 },
  buttonText: ThemedFonts.Button2,
});
