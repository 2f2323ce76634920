/*
 * Offers a button for adding products where the list has none to show. A feature flag decides
 * where it leads: to a bottom sheet for the creator's products, or to the screen that adds to the
 * storefront.
 */
import { View } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AddProductButton } from '../editor/AddProductButton';
import { trackPress } from '../trackPress';
import { startAddingProducts } from './startAddingProducts';

/** Takes the place of the creator's products, and adds the first one. */
export function ShopNoProducts() {
  const styles = useThemedStyleSheet(themedStyles);
  const hasCatalogue = useFlag('mobile_store_enabled');

  function add() {
    startAddingProducts(hasCatalogue);
    trackPress('AddProductToMyProducts');
  }

  return (
    <View style={styles.frame}>
      <AddProductButton onPress={add} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  frame: { padding: Spacing.MD, backgroundColor: ThemedColors.container },
});
