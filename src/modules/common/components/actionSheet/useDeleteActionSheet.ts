/*
 * Gives the confirm sheet the look of a deletion, with a trash icon and the error colour, and
 * returns what `useConfirmActionSheet` returns, including the `confirm` promise.
 */
import { ThemedColors } from '@/theme/ColorTokens';
import { useConfirmActionSheet, type ConfirmSheetOptions } from './useConfirmActionSheet';

export type DeleteConfirmation = ConfirmSheetOptions & {
  headerText: string;
  /** Text of the confirm row. */
  deleteText: string;
  onDelete?: () => void;
};

export function useDeleteActionSheet({ deleteText, onDelete, ...sheetOptions }: DeleteConfirmation) {
  return useConfirmActionSheet(sheetOptions, {
    text: deleteText,
    icon: 'trash',
    color: ThemedColors.textError,
    onConfirm: onDelete,
  });
}
