import type { ReactNode } from 'react';
import { KeyboardFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useEmptySelectionOnClose } from './useEmptySelectionOnClose';

/** A screen that an add flow starts from. Its last child, the flow's footer, stays above the keyboard. */
export function AddProductsFrame({ children }: { children: ReactNode }) {
  const styles = useThemedStyleSheet(themedStyles);
  useEmptySelectionOnClose();
  return <KeyboardFrame style={styles.screen}>{children}</KeyboardFrame>;
}

const themedStyles = ThemedStyleSheet.create({ screen: { backgroundColor: ThemedColors.container } });
