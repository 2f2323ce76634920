import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useEmptySelectionOnClose } from './useEmptySelectionOnClose';

/** A screen that an add flow starts from. Its last child, the flow's footer, stays above the keyboard. */
export function AddProductsFrame({ children }: { children: ReactNode }) {
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  useEmptySelectionOnClose();
  return (
    <KeyboardAvoidingView behavior="padding" automaticOffset keyboardVerticalOffset={-bottom} style={styles.screen}>
      {children}
    </KeyboardAvoidingView>
  );
}

const themedStyles = ThemedStyleSheet.create({ screen: { flex: 1, backgroundColor: ThemedColors.container } });
