/*
 * Shows the products of a group under a heading, as a list that can be reordered by dragging, or a
 * single add button while there are none. The order is not kept here: a drop is reported through
 * `onMove`, and the list changes when the parent passes `products` in their new order.
 * `renderProduct`, `keyOfProduct` and the icons stand outside the component, so they stay the same
 * from render to render, and the memoized rows can be skipped.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, DragList, Icon, type Move } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { openProductDetails } from '../products/openProductDetails';
import { ProductDetails } from '../products/row/ProductDetails';
import type { ShopProduct } from '../shared/ShopProduct';
import { AddProductButton } from './AddProductButton';

/**
 * `from` and `to` are positions in `products`, counted from 0: moving the first product down by
 * one place is from 0 to 1. The editor of a new group needs only the positions, while that of a
 * saved one passes the whole move on, with the product's id.
 */
export type ProductMove = { accountProductId: string; from: number; to: number };

type Props = {
  products: readonly ShopProduct[];
  onAdd: () => void;
  onEdit: () => void;
  onMove: (move: ProductMove) => void;
};

/** The products of a collection or post, dragged into order. */
export function ProductsSection({ products, onAdd, onEdit, onMove }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Decides three things together: the subtitle, the buttons of the header, and whether the list
  // or `AddProductButton` shows. Exactly one set of controls for adding is therefore on screen.
  const isEmpty = products.length === 0;

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {t('Shop:productsSection.title')}
          </Text>
          <Text style={styles.subtitle}>
            {t(isEmpty ? 'Shop:productsSection.subTitleWithoutProduct' : 'Shop:productsSection.subTitleWithProduct')}
          </Text>
        </View>
        {!isEmpty && (
          <View style={styles.buttons}>
            <HeaderAction icon={AddIcon} title={t('Shop:productsSection.addButton')} onPress={onAdd} />
            <HeaderAction icon={EditIcon} title={t('Shop:productsSection.editButton')} onPress={onEdit} />
          </View>
        )}
      </View>
      {isEmpty ? (
        <AddProductButton onPress={onAdd} />
      ) : (
        <View style={styles.list}>
          <DragList
            items={products}
            keyOf={keyOfProduct}
            renderItem={renderProduct}
            onMove={({ item, from, to }: Move<ShopProduct>) =>
              onMove({ accountProductId: item.accountProductId, from: from.index, to: to.index })
            }
          />
        </View>
      )}
    </View>
  );
}

/**
 * The memo of the row compares `product` by identity, so it helps only while the parent passes the
 * same objects again. `SavedGroupEditor` memoizes its products, which keeps them the same while a
 * title is typed.
 */
const renderProduct = ({ item }: { item: ShopProduct }) => <ProductRow product={item} />;

/** Not rendered again at each keystroke in the title above. */
const ProductRow = memo(function ProductRow({ product }: { product: ShopProduct }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <View style={styles.separator} />
      <ProductDetails
        product={product}
        productState="default"
        addSpacerPadding
        onPress={() => openProductDetails(product.accountProductId)}
      />
    </View>
  );
});

type HeaderActionProps = { icon: () => React.ReactElement; title: string; onPress: () => void };

/**
 * Gives both buttons of the header the same compact look, so that they differ only in icon, title
 * and action.
 */
function HeaderAction({ icon, title, onPress }: HeaderActionProps) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Button
      type="outline"
      Icon={icon}
      removeSpacing
      title={title}
      onPress={onPress}
      containerStyles={styles.button}
      titleStyles={styles.buttonTitle}
    />
  );
}

const AddIcon = () => <Icon name="add" size={16} />;
const EditIcon = () => <Icon name="edit" size={16} />;

/**
 * Uses the `id` of the entry, which has to be unique within the list. `accountProductId` is what
 * the details and `onMove` go by.
 */
const keyOfProduct = ({ id }: ShopProduct) => `product-${id}`;

/**
 * The negative margin of `list` and the padding of `row` have the same size, so the rows still
 * line up with the header. Changing one alone would shift them.
 */
const themedStyles = ThemedStyleSheet.create({
  section: { gap: Spacing.MD, paddingTop: Spacing.SM },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.SM },
  texts: { flexGrow: 1, flexShrink: 1, gap: Spacing.XS },
  title: ThemedFonts.H1,
  subtitle: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  buttons: { flexDirection: 'row', gap: Spacing.SM },
  button: { gap: Spacing.XS, minHeight: 40, paddingVertical: 0, paddingHorizontal: Spacing.SMD },
  buttonTitle: ThemedFonts.Button2,
  // The rows extend beyond the section, so that a lifted one has room around its picture.
  list: { marginHorizontal: -Spacing.SM },
  row: { paddingHorizontal: Spacing.SM, backgroundColor: ThemedColors.container },
  separator: { height: 1, backgroundColor: ThemedColors.border },
});
