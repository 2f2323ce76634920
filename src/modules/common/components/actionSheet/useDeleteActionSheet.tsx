/*
 * Builds a standard action sheet with a delete row and a cancel row, and returns the
 * `showActionSheet` that opens it. Either row closes the sheet first and then runs its callback,
 * `onDelete` or `onCancel`.
 */
import { ThemedColors } from '../../../../theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { Haptics } from '../Haptics';
import { ActionSheetButton } from './ActionSheetButton';
import { useActionSheet } from './useActionSheet';

export type DeleteConfirmation = {
  /** On the row that confirms. */
  deleteText: string;
  headerText: string;
  disclaimerText?: string;
  onClose?: () => void;
  onCancel?: () => void;
  onDelete?: () => void;
};

/** Asks before something is deleted. */
export function useDeleteActionSheet({
  deleteText,
  headerText,
  disclaimerText,
  onClose,
  onCancel,
  onDelete,
}: DeleteConfirmation) {
  const styles = useThemedStyleSheet(themedStyles);
  return useActionSheet({
    headerText,
    disclaimerText,
    onClose,
    // Passed even if the caller has no `onCancel`, because `useActionSheet` shows the cancel row
    // only when it gets a handler.
    onCancel: (close) => {
      close();
      onCancel?.();
    },
    children: (close) => (
      <ActionSheetButton
        buttonText={deleteText}
        buttonTextStyles={styles.delete}
        icon={<Icon name="trash" color={ThemedColors.iconError} />}
        onPress={() => {
          Haptics.light();
          // Before `onDelete`, so that a sheet presented by that callback isn't taken away by this
          // close.
          close();
          onDelete?.();
        }}
      />
    ),
  });
}

const themedStyles = ThemedStyleSheet.create({ delete: { color: ThemedColors.textError } });
