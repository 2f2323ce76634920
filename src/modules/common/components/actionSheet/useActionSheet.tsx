import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';
import { presentActionSheet } from '@/core/handles/actionSheet';
import { ActionSheetCancelButton } from './ActionSheetCancelButton';
import { ActionSheetDisclaimer } from './ActionSheetDisclaimer';
import { ActionSheetHeader } from './ActionSheetHeader';

type Options = {
  /** The screen's own rows. None of them closes the sheet by itself. */
  children: (close: () => void) => ReactNode;
  onClose?: () => void;
  /** Adds a cancel row. The sheet closes when this runs the given function. */
  onCancel?: (close: () => void) => void;
  headerText?: string;
  subHeaderText?: string;
  subHeaderTitleStyles?: StyleProp<TextStyle>;
  disclaimerText?: string;
  showBackButton?: boolean;
};

/** An action sheet with the usual frame. An open one keeps the content that it was opened with. */
export function useActionSheet(options: Options): { showActionSheet: () => void } {
  const { children, onClose, onCancel, disclaimerText, ...header } = options;
  const content = (close: () => void) => (
    <>
      <ActionSheetHeader {...header} onClose={close} />
      {/* Scrolls only where the sheet is too high for the screen: a small phone, large letters. */}
      <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
        {children(close)}
        {onCancel && <ActionSheetCancelButton onPress={() => onCancel(close)} />}
        {disclaimerText ? <ActionSheetDisclaimer text={disclaimerText} /> : null}
      </ScrollView>
    </>
  );
  return { showActionSheet: () => presentActionSheet({ children: content, onClose }) };
}
