import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AddMode } from '@/navigation/routes/shopParameters';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AddedProductsFooter } from '../../adding/AddedProductsFooter';
import { useCloseAddFlow } from '../../adding/useCloseAddFlow';

type Props = { addMode: AddMode | undefined; children: ReactNode };

/** A screen that opens from the catalogue. While the user adds products, those picked so far are listed at its end. */
export function CatalogueListFrame({ addMode, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const close = useCloseAddFlow(addMode);
  return (
    <KeyboardAvoidingView
      enabled={Boolean(addMode)}
      behavior="padding"
      automaticOffset
      keyboardVerticalOffset={-bottom}
      style={[styles.screen, !addMode && styles.browsing]}
    >
      {children}
      <AddedProductsFooter addMode={addMode} close={close} />
    </KeyboardAvoidingView>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  // As in the Shop tab.
  browsing: { backgroundColor: ThemedColors.background },
});
