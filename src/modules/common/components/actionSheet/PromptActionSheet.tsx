/*
 * Puts a header, free content and a row with two buttons into an action sheet. `PromptActionSheet`
 * gives `isVisible` and `onClose` to `ActionSheetWrapperView`, which presents the sheet, and
 * everything else to `PromptContent`, which is rendered inside the sheet with its `close`. A press
 * on confirm goes to the listeners in `BeforeConfirmContext` first and to `onConfirm` after that.
 */
import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import { createListeners } from '@/platform/listeners';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ActionSheetHeader } from './ActionSheetHeader';
import { ActionSheetWrapperView } from './ActionSheetWrapperView';
import { BeforeConfirmContext } from './BeforeConfirmContext';
import { PromptActionSheetButton } from './PromptActionSheetButton';

type ButtonHandler = (closeActionSheet: () => void) => void;

type Props = {
  isVisible?: boolean;
  headerText?: string;
  subHeaderText?: string;
  subHeaderTitleStyles?: StyleProp<TextStyle>;
  children?: ReactNode;
  cancelText?: string;
  confirmText?: string;
  /** The sheet stays open until one of these handlers calls `closeActionSheet`. */
  onCancel?: ButtonHandler;
  onConfirm?: ButtonHandler;
  /** Called however the sheet is dismissed. Reset `isVisible` here. */
  onClose?: () => void;
};

/** An action sheet with cancel and confirm buttons, controlled by `isVisible`. */
export function PromptActionSheet({ isVisible, onClose, ...content }: Props) {
  // The render function is a new one on each render, which makes the wrapper present the sheet
  // again. That is how changed children and texts reach a sheet that is already open.
  return (
    <ActionSheetWrapperView isVisible={isVisible} onClose={onClose}>
      {(close) => <PromptContent {...content} close={close} />}
    </ActionSheetWrapperView>
  );
}

type ContentProps = Omit<Props, 'isVisible' | 'onClose'> & { close: () => void };

/**
 * A button without a handler falls back to `noop`, so pressing it doesn't even close the sheet.
 */
function PromptContent({
  children,
  cancelText,
  confirmText,
  onCancel = noop,
  onConfirm = noop,
  close,
  ...header
}: ContentProps) {
  const styles = useThemedStyleSheet(themedStyles);
  // Created once per mounted content, so that listeners added by the children survive later
  // renders.
  const [beforeConfirm] = useState(() => createListeners());
  return (
    <>
      <ActionSheetHeader {...header} />
      <BeforeConfirmContext value={beforeConfirm}>{children}</BeforeConfirmContext>
      <View style={styles.buttons}>
        <PromptActionSheetButton buttonText={cancelText} onPress={onCancel} closeActionSheet={close} />
        <PromptActionSheetButton
          buttonText={confirmText}
          onPress={(closeActionSheet) => {
            // Must come before `onConfirm`, or the owner would confirm before the listeners have
            // reported their last value. Cancel doesn't emit.
            beforeConfirm.emit();
            onConfirm(closeActionSheet);
          }}
          closeActionSheet={close}
          buttonStyles={styles.confirm}
          buttonTextStyles={styles.confirmText}
        />
      </View>
    </>
  );
}

const noop = () => {};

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
