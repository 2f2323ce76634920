import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { hitSlopProps } from '@/platform/hitSlop';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { Icon } from '../icons/Icon';
import { useConfirmActionSheet, type Question } from './actionSheet/useConfirmActionSheet';

type Props = Question & {
  style?: StyleProp<ViewStyle>;
  color?: ThemedColor;
  /** Names the button, and the row that confirms. */
  ungroupText?: string;
  onShowConfirmActionSheet?: () => void;
  onUngroup?: () => void;
};

/** Takes a collection apart, after asking. */
export function UngroupButton({
  style,
  color = ThemedColors.buttonPrimaryFill,
  ungroupText,
  onShowConfirmActionSheet,
  onUngroup,
  ...question
}: Props) {
  const { showActionSheet } = useConfirmActionSheet(question, {
    text: ungroupText,
    icon: 'ungroup',
    color: ThemedColors.buttonPrimaryFill,
    onConfirm: onUngroup,
  });

  return (
    <Pressable
      onPress={() => {
        onShowConfirmActionSheet?.();
        showActionSheet();
      }}
      {...hitSlopProps(10)}
      accessibilityRole="button"
      accessibilityLabel={ungroupText}
      style={style}
    >
      <Icon name="ungroup" color={color} />
    </Pressable>
  );
}
