import { View } from 'react-native';
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AddedProductsFooter } from '../adding/AddedProductsFooter';
import { useCloseAddFlow } from '../adding/useCloseAddFlow';
import { useEmptySelectionOnClose } from '../adding/useEmptySelectionOnClose';
import { CatalogContainer } from './CatalogContainer';

/** Adds products that the user picks from the catalogue. */
export default function AddFromCatalogView({ route }: ScreenProps<typeof RootRoutes.AddFromCatalog>) {
  const { addMode } = route.params;
  const styles = useThemedStyleSheet(themedStyles);
  const close = useCloseAddFlow(addMode);
  useEmptySelectionOnClose();
  return (
    <View style={styles.screen}>
      <CatalogContainer addMode={addMode} />
      <AddedProductsFooter addMode={addMode} close={close} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
});
