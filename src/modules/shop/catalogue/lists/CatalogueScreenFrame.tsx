import type { ReactNode } from 'react';
import { KeyboardFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AddedProductsFooter } from '../../addFlow/AddedProductsFooter';
import { useCloseAddFlow } from '../../addFlow/useCloseAddFlow';
import type { AddMode } from '../../shared/AddMode';

type Props = { addMode: AddMode | undefined; children: ReactNode };

/** A screen that opens from the catalogue. While the user adds products, those picked so far are listed at its end. */
export function CatalogueScreenFrame({ addMode, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const close = useCloseAddFlow(addMode);
  return (
    <KeyboardFrame style={addMode ? styles.adding : styles.browsing}>
      {children}
      <AddedProductsFooter addMode={addMode} close={close} />
    </KeyboardFrame>
  );
}

const themedStyles = ThemedStyleSheet.create({
  adding: { backgroundColor: ThemedColors.container },
  // As in the Shop tab.
  browsing: { backgroundColor: ThemedColors.background },
});
