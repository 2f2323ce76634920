/*
 * Puts a screen's content above the footer, inside a frame from the common module. Props other
 * than the children go to the footer unchanged, so its requirements are the frame's too.
 */
import type { ComponentProps, ReactNode } from 'react';
import { KeyboardFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AddedProductsFooter } from './AddedProductsFooter';
import { useOwnSelection } from './useOwnSelection';

type Props = ComponentProps<typeof AddedProductsFooter> & { children: ReactNode };

/** A screen that an add flow starts from, with the flow's footer. */
export function AddProductsFrame({ children, ...footer }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // Called by the frame, so screens built on it needn't do so themselves.
  useOwnSelection();
  return (
    <KeyboardFrame style={styles.screen}>
      {children}
      <AddedProductsFooter {...footer} />
    </KeyboardFrame>
  );
}

const themedStyles = ThemedStyleSheet.create({ screen: { backgroundColor: ThemedColors.container } });
