/*
 * Renders two buttons side by side: one opens a preview of the product, the other toggles it in
 * the shared `ProductSelectorStore`. The component keeps no state of its own. A press changes the
 * store, the subscription below sees the new answer for this id, and the second button changes its
 * text, icon and colours to match.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Icon } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontSize, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ProductSelectorStore, useProductSelectorStore } from '../../stores/ProductSelectorStore';

/** Buttons to look at a product, and to pick it or take it out again. */
export function ProductActions({ product }: { product: ShopProduct }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The selector returns a boolean for this one id, so picking some other product leaves its
  // result unchanged. If the store turns a pick down, as it does once `MAX_SELECTABLE_ITEMS` are
  // selected, the button simply stays on "Add".
  const isSelected = useProductSelectorStore(({ isIdSelected }) => isIdSelected(product.id));
  const openPreview = () =>
    navigateTo(RootRoutes.PreviewProduct, { inputProduct: product, inAddFlow: true, analyticsValues: { product } });
  return (
    <View style={styles.row}>
      <Button
        type="outline"
        Icon={ViewIcon}
        removeSpacing
        title={t('Shop:add.product.viewButtonLabel')}
        onPress={openPreview}
        containerStyles={[styles.button, styles.view]}
        titleStyles={styles.title}
      />
      <Button
        type="outline"
        Icon={isSelected ? CheckIcon : undefined}
        removeSpacing
        title={t(isSelected ? 'Shop:add.product.addedProductsFooter.addedProduct' : 'Shop:add.product.addButtonLabel')}
        onPress={() => ProductSelectorStore.getState().toggleSelectedProduct(product)}
        containerStyles={[styles.button, !isSelected && styles.add]}
        titleStyles={[styles.title, isSelected ? styles.addedTitle : styles.addTitle]}
      />
    </View>
  );
}

/**
 * Both icons are components at module level because `Button` takes a component. Defined inside
 * `ProductActions`, they would be a new type on each render, and React would mount them afresh.
 */
const ViewIcon = () => <Icon name="eye" size={FontSize.Small} />;
const CheckIcon = () => <Icon name="check" size={18} color={ThemedColors.success} />;

/**
 * How the width is shared: if the row is 30 points too narrow for two buttons of 100, shrink
 * factors of 100 and 1 take about 29.7 from the view button and 0.3 from the other.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: Spacing.SM },
  button: {
    gap: Spacing.XXS,
    flexShrink: 1,
    width: 100,
    minHeight: 40,
    padding: 0,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.SM,
  },
  // On a narrow phone it leaves its width to the other button, whose text is longer.
  view: { flexShrink: 100, gap: Spacing.XS, minWidth: 56 },
  title: ThemedFonts.Button2,
  add: { backgroundColor: ThemedColors.appearanceFill },
  addTitle: { color: ThemedColors.textOnBackground },
  addedTitle: { color: ThemedColors.textSuccess },
});
