import { StyleSheet, View } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { EventTracking } from '@/eventTracking/EventTracking';
import { Spacing } from '@/theme/Sizes';
import { AddProductButton } from '../editor/AddProductButton';
import { startAddingProducts } from './startAddingProducts';

/** Takes the place of the creator's products, and adds the first one. */
export function ShopNoProducts() {
  const hasCatalogue = useFlag('mobile_store_enabled');

  function add() {
    startAddingProducts(hasCatalogue);
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'Button',
      interactionFeatures: { eventTitle: 'AddProductToMyProducts', createdAt: new Date().toUTCString() },
    });
  }

  return (
    <View style={styles.frame}>
      <AddProductButton onPress={add} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { padding: Spacing.MD } });
