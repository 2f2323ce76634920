/*
 * Lists products and collects the ones the user removes, without changing anything outside the
 * screen until Done. The removed products are the only state of its own; the visible list is
 * worked out from them and the `products` prop on each render. Done hands them to `onDone` and
 * closes the screen, while leaving any other way drops them.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { HeaderCancel, HeaderDone, ListFrame, SwipeRow, useCloseScreen } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ShopIllustration } from '../../shared/illustrations/ShopIllustration';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ProductDetails } from '../row/ProductDetails';
import { DeletePanel, deletePanelWidth } from './DeletePanel';

type Props = {
  products: readonly ShopProduct[];
  /** Called with the products that the user has removed. Cancelling the screen discards them. */
  onDone: (removed: readonly ShopProduct[]) => void;
};

/** A screen that removes products from a list. */
export function EditProductsView({ products, onDone }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const navigation = useNavigation();
  const closeScreen = useCloseScreen();
  const { bottom } = useSafeAreaInsets();
  // Holds what was removed, not what is left. A product that joins `products` while the screen is
  // open therefore shows up, and isn't mistaken for a removed one.
  const [removed, setRemoved] = useState<readonly ShopProduct[]>([]);
  // With products a, b and c and b removed, a and c remain. While nothing is removed, `every` is
  // true for each product and the whole list shows.
  const remaining = products.filter(({ id }) => removed.every((product) => product.id !== id));

  // The header's buttons live outside this component's tree, so they are set through the
  // navigation options. The effect depends on `removed`, because `finish` would otherwise report
  // the list from an earlier render.
  useLayoutEffect(() => {
    function finish() {
      // Runs before the screen closes, and with an empty list if nothing was removed.
      onDone(removed);
      closeScreen();
    }
    navigation.setOptions({
      headerLeft: () => <HeaderCancel />,
      headerRight: () => <HeaderDone inputOnPress={finish} />,
    });
  }, [navigation, closeScreen, onDone, removed]);

  // Deleting takes two presses: the one in `ProductDetails` calls `open` to uncover the panel, and
  // the panel's own adds the product to `removed`.
  return (
    <View style={styles.screen}>
      <ListFrame
        data={remaining}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <SwipeRow
            id={item.id}
            actionsWidth={deletePanelWidth}
            actions={() => (
              <DeletePanel title={item.details.title} onPress={() => setRemoved((others) => [...others, item])} />
            )}
            style={styles.separator}
          >
            {(open) => (
              <View style={styles.row}>
                <ProductDetails product={item} productState="reorder" onDelete={open} />
              </View>
            )}
          </SwipeRow>
        )}
        ListEmptyComponent={
          <View style={styles.empty}>
            <ShopIllustration name="emptyCollection" width={120} />
            <Text style={styles.emptyText}>{t('Shop:editProducts.empty')}</Text>
          </View>
        }
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  );
}

/**
 * The row has a background of its own because the delete panel lies behind it.
 */
const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  separator: { borderBottomWidth: 1, borderBottomColor: ThemedColors.border },
  row: { paddingVertical: Spacing.SM, paddingHorizontal: Spacing.MD, backgroundColor: ThemedColors.container },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.MD },
  emptyText: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, textAlign: 'center' },
});
