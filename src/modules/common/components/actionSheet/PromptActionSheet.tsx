import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ActionSheetHeader } from './ActionSheetHeader';
import { ActionSheetWrapperView } from './ActionSheetWrapperView';
import { PromptActionSheetButton } from './PromptActionSheetButton';

type Decision = (closeActionSheet: () => void) => void;

type Props = {
  isVisible?: boolean;
  headerText?: string;
  subHeaderText?: string;
  subHeaderTitleStyles?: StyleProp<TextStyle>;
  children?: ReactNode;
  cancelText?: string;
  confirmText?: string;
  /** The sheet stays open unless these run the function that they are given. */
  onCancel?: Decision;
  onConfirm?: Decision;
  /** Runs however the sheet goes away: the place to clear the visible flag. */
  onClose?: () => void;
};

/** A sheet that asks for a decision, open while its flag is set. */
export function PromptActionSheet({ isVisible, onClose, ...content }: Props) {
  return (
    <ActionSheetWrapperView isVisible={isVisible} onClose={onClose}>
      {(close) => <PromptContent {...content} close={close} />}
    </ActionSheetWrapperView>
  );
}

type ContentProps = Omit<Props, 'isVisible' | 'onClose'> & { close: () => void };

function PromptContent({
  children,
  cancelText,
  confirmText,
  onCancel = doNothing,
  onConfirm = doNothing,
  close,
  ...header
}: ContentProps) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <>
      <ActionSheetHeader {...header} />
      {children}
      <View style={styles.buttons}>
        <PromptActionSheetButton buttonText={cancelText} onPress={onCancel} closeActionSheet={close} />
        <PromptActionSheetButton
          buttonText={confirmText}
          onPress={onConfirm}
          closeActionSheet={close}
          buttonStyles={styles.confirm}
          buttonTextStyles={styles.confirmText}
        />
      </View>
    </>
  );
}

const doNothing = () => {};

const themedStyles = ThemedStyleSheet.create({
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 68,
    paddingHorizontal: Spacing.MD,
    backgroundColor: ThemedColors.container,
  },
  confirm: { backgroundColor: ThemedColors.buttonPrimaryFill, borderColor: ThemedColors.buttonPrimaryFill },
  confirmText: { color: ThemedColors.textOnLightContainer },
});
