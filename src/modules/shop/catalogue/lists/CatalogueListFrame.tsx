import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AddMode } from '@/navigation/routes/shopParameters';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { AddedProductsFooter } from '../../adding/AddedProductsFooter';
import { useCloseAddFlow } from '../../adding/useCloseAddFlow';

type Props = { addMode: AddMode | undefined; children: ReactNode };

/** A screen that opens from the catalogue. While the user adds products, those picked so far are listed at its end. */
export function CatalogueListFrame({ addMode, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const close = useCloseAddFlow(addMode);
  return (
    <KeyboardAvoidingView behavior="padding" automaticOffset keyboardVerticalOffset={-bottom} style={styles.screen}>
      {children}
      <AddedProductsFooter addMode={addMode} close={close} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
