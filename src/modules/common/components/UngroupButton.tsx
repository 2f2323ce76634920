import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { ThemedColors, type ThemedColor } from '../../../theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../theme/ThemedStyleSheet';
import { Icon } from '../icons/Icon';
import { ActionSheetButton } from './actionSheet/ActionSheetButton';
import { useActionSheet } from './actionSheet/useActionSheet';
import { Haptics } from './Haptics';

type Props = {
  style?: StyleProp<ViewStyle>;
  color?: ThemedColor;
  /** Names the button, and the row that confirms. */
  ungroupText?: string;
  headerText?: string;
  disclaimerText?: string;
  onShowConfirmActionSheet?: () => void;
  onClose?: () => void;
  onCancel?: () => void;
  onUngroup?: () => void;
};

/** Takes a collection apart, after asking. */
export function UngroupButton({
  style,
  color = ThemedColors.buttonPrimaryFill,
  ungroupText,
  headerText,
  disclaimerText,
  onShowConfirmActionSheet,
  onClose,
  onCancel,
  onUngroup,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { showActionSheet } = useActionSheet({
    headerText,
    disclaimerText,
    onClose,
    onCancel: (close) => {
      close();
      onCancel?.();
    },
    children: (close) => (
      <ActionSheetButton
        buttonText={ungroupText}
        buttonTextStyles={styles.ungroupText}
        icon={<Icon name="ungroup" color={ThemedColors.buttonPrimaryFill} />}
        onPress={() => {
          Haptics.light();
          close();
          onUngroup?.();
        }}
      />
    ),
  });

  return (
    <Pressable
      onPress={() => {
        onShowConfirmActionSheet?.();
        showActionSheet();
      }}
      hitSlop={10}
      accessibilityRole="button"
      accessibilityLabel={ungroupText}
      style={style}
    >
      <Icon name="ungroup" color={color} />
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create({ ungroupText: { color: ThemedColors.buttonPrimaryFill } });
