/*
 * An icon button that never ungroups by itself: a press opens a confirmation sheet, and
 * `onUngroup` is handed to that sheet as its confirm action. Props that the button does not use
 * itself pass through to the sheet as its options.
 */
import { type StyleProp, type ViewStyle } from 'react-native';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { Icon } from '../icons/Icon';
import { useConfirmActionSheet, type ConfirmSheetOptions } from './actionSheet/useConfirmActionSheet';

type Props = ConfirmSheetOptions & {
  style?: StyleProp<ViewStyle>;
  color?: ThemedColor;
  /** The button's accessibility label, and the text of the sheet's confirm row. */
  ungroupText?: string;
  /**
   * Runs on each press, before the sheet is asked to open, and says nothing about the user's
   * answer.
   */
  onShowConfirmActionSheet?: () => void;
  /**
   * Cancelling has no callback among the button's own props.
   */
  onUngroup?: () => void;
};

/** An icon button that asks for confirmation before it ungroups a collection. */
export function UngroupButton({
  style,
  color = ThemedColors.buttonPrimaryFill,
  ungroupText,
  onShowConfirmActionSheet,
  onUngroup,
  ...sheetOptions
}: Props) {
  const { showActionSheet } = useConfirmActionSheet(sheetOptions, {
    text: ungroupText,
    icon: 'ungroup',
    color: ThemedColors.textHyperlink,
    onConfirm: onUngroup,
  });

  return (
    <Pressable
      onPress={() => {
        onShowConfirmActionSheet?.();
        showActionSheet();
      }}
      {...hitSlopProps(10)}
      role="button"
      aria-label={ungroupText}
      style={style}
    >
      <Icon name="ungroup" color={color} />
    </Pressable>
  );
}
