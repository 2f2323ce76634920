/*
 * Renders a trash icon that opens a confirmation sheet. Pressing it deletes nothing: the texts and
 * the callback go to the sheet's hook, which takes over from there.
 */
import { type StyleProp, type ViewStyle } from 'react-native';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { Icon } from '../icons/Icon';
import { useDeleteActionSheet, type DeleteConfirmation } from './actionSheet/useDeleteActionSheet';

/**
 * Props that the component doesn't name are collected into `confirmation` and passed to the hook.
 * A new prop meant for the button itself has to be destructured, or it ends up there.
 */
type Props = DeleteConfirmation & {
  style?: StyleProp<ViewStyle>;
  color?: ThemedColor;
  shouldShowSmallIcon?: boolean;
  onShowConfirmActionSheet?: () => void;
  /** Defaults to `deleteText`. Set it when that text is unclear out of context. */
  'aria-label'?: string;
};

/** A trash icon that asks for confirmation before it calls `onDelete`. */
export function DeleteButton({
  style,
  color = ThemedColors.textSecondary,
  shouldShowSmallIcon = false,
  onShowConfirmActionSheet,
  'aria-label': ariaLabel,
  ...confirmation
}: Props) {
  const { showActionSheet } = useDeleteActionSheet(confirmation);
  return (
    <Pressable
      role="button"
      aria-label={ariaLabel ?? confirmation.deleteText}
      {...hitSlopProps(12)}
      onPress={() => {
        // Called before the sheet is requested, and whether or not the user goes on to confirm.
        onShowConfirmActionSheet?.();
        showActionSheet();
      }}
      style={style}
    >
      <Icon name="trash" size={shouldShowSmallIcon ? 20 : 24} color={color} />
    </Pressable>
  );
}
