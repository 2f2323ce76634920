import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';
import { presentActionSheet } from '@/core/handles/actionSheet';
import { holdPresses } from '@/platform/pressHold';
import { ActionSheetCancelButton } from './ActionSheetCancelButton';
import { ActionSheetDisclaimer } from './ActionSheetDisclaimer';
import { ActionSheetHeader } from './ActionSheetHeader';

type Options = {
  /** Renders the rows. Pressing one doesn't close the sheet unless its handler calls `close`. */
  children: (close: () => void) => ReactNode;
  onClose?: () => void;
  /** Called once the sheet is gone, whatever closed it. */
  onDismissed?: () => void;
  /** Adds a cancel row. The handler must call `close` to close the sheet. */
  onCancel?: (close: () => void) => void;
  headerText?: string;
  subHeaderText?: string;
  subHeaderTitleStyles?: StyleProp<TextStyle>;
  disclaimerText?: string;
  showBackButton?: boolean;
};

/** An action sheet with the standard layout. Its content doesn't update while it is open. */
export const useActionSheet = (options: Options) => ({ showActionSheet: () => showStandardSheet(options) });

export function showStandardSheet({ children, onClose, onDismissed, onCancel, disclaimerText, ...header }: Options) {
  const content = (close: () => void) => (
    <>
      <ActionSheetHeader {...header} onClose={close} />
      {/* Scrolls only if the sheet is taller than the screen, as on a small phone or with large fonts. */}
      <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
        {children(close)}
        {onCancel && <ActionSheetCancelButton onPress={() => onCancel(close)} />}
        {disclaimerText ? <ActionSheetDisclaimer text={disclaimerText} /> : null}
      </ScrollView>
    </>
  );
  // It can take the place of another sheet, on the same route.
  holdPresses();
  presentActionSheet({ children: content, onClose, onDismissed });
}
