import { ThemedColors } from '@/theme/ColorTokens';
import { useConfirmActionSheet, type Question } from './useConfirmActionSheet';

export type DeleteConfirmation = Question & {
  headerText: string;
  /** On the row that confirms. */
  deleteText: string;
  onDelete?: () => void;
};

/** Asks before something is deleted. */
export function useDeleteActionSheet({ deleteText, onDelete, ...question }: DeleteConfirmation) {
  return useConfirmActionSheet(question, {
    text: deleteText,
    icon: 'trash',
    color: ThemedColors.textError,
    onConfirm: onDelete,
  });
}
