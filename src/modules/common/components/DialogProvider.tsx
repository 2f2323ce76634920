/*
 * Registers itself as the presenter for dialog requests and keeps the current one in state. While
 * a request is set, a modal with its title, message and buttons is rendered after the screens.
 * Each way out goes through `press`, which clears the request and then runs the button's own
 * action. Going back or changing the account counts as pressing the cancel button.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useState, type PropsWithChildren } from 'react';
import { Text, View } from 'react-native';
import { registerDialogPresenter, type DialogButton, type DialogRequest } from '@/core/handles/dialog';
import { accountChanged } from '@/core/session/events';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { usePressHoldOnChange } from './layers/usePressHold';
import { ModalDialog } from './ModalDialog';
import { PressableHighlight } from './PressableHighlight';

/** Shows the app's one dialog above everything else. Mounted once, around all screens. */
export function DialogProvider({ children }: PropsWithChildren) {
  // Holds a single request and no queue: a new one replaces the one on screen.
  const [request, setRequest] = useState<DialogRequest>();
  // A layout effect, so that screens can show a dialog from their first effects.
  useLayoutEffect(() => registerDialogPresenter(setRequest), []);
  return (
    <>
      {children}
      {request && <DialogModal request={request} onClose={() => setRequest(undefined)} />}
    </>
  );
}

function DialogModal({ request, onClose }: { request: DialogRequest; onClose: () => void }) {
  const styles = useThemedStyleSheet(themedStyles);
  // The texts of the buttons serve as their React keys, so they must differ within one request.
  const { title, message, buttons } = request;
  const isRow = fitSideBySide(buttons);
  // Closing comes first because the action may show another dialog. In the opposite order,
  // `onClose` would clear the request that the action had just set, and the second dialog would
  // never appear.
  const press = (button: DialogButton) => {
    onClose();
    button.onPress?.();
  };
  const cancel = buttons.find(({ style }) => style === 'cancel');
  // Runs the cancel button's own action as well. A request without a cancel button ignores the
  // back action, so the user has to choose one of its buttons.
  const dismiss = () => cancel && press(cancel);
  // A button can lead to the next question, which has its own in the same place.
  usePressHoldOnChange(request);
  // Its question was about the previous account.
  const onAccountChanged = useEffectEvent(dismiss);
  // Registers once for the life of the modal. The effect event still sees the latest request, so a
  // dialog that has replaced another is dismissed with its own cancel button.
  useEffect(() => accountChanged.register(() => onAccountChanged()), []);

  return (
    <ModalDialog role="alertdialog" title={title} onBack={dismiss}>
      {message ? <Text style={styles.message}>{message}</Text> : null}
      <View style={[styles.buttons, !isRow && styles.stacked]}>
        {buttons.map((button) => (
          <PressableHighlight
            key={button.text}
            onPress={() => press(button)}
            style={({ pressed }) => [
              styles.button,
              styles[button.style ?? 'default'],
              isRow && styles.half,
              pressed && styles.pressed,
            ]}
          >
            <Text style={[styles.buttonText, button.style !== 'cancel' && styles.filledText]}>{button.text}</Text>
          </PressableHighlight>
        ))}
      </View>
    </ModalDialog>
  );
}

/**
 * Judges by character count, without measuring. Labels of 6 and 12 characters share a row, 6 and
 * 13 are stacked, and three buttons are stacked however short they are.
 */
const fitSideBySide = (buttons: readonly DialogButton[]): boolean =>
  buttons.length <= 2 && buttons.every(({ text }) => text.length <= 12);

/**
 * `cancel`, `default` and `destructive` are looked up by a button's `style`, so their names must
 * match its values. `column-reverse` puts the first button at the bottom: cancel followed by
 * confirm shows confirm on top.
 */
const themedStyles = ThemedStyleSheet.create({
  message: { ...ThemedFonts.P2, color: ThemedColors.textSecondary, marginTop: Spacing.SM, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: Spacing.SM, marginTop: Spacing.L },
  stacked: { flexDirection: 'column-reverse' },
  button: {
    minHeight: Spacing.XL,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.SM,
    paddingVertical: Spacing.SM,
    borderRadius: BorderRadiuses.ML,
    borderWidth: 1,
  },
  half: { flex: 1 },
  pressed: { opacity: 0.7 },
  cancel: { backgroundColor: ThemedColors.buttonSecondaryFill, borderColor: ThemedColors.buttonSecondaryBorder },
  default: { backgroundColor: ThemedColors.buttonPrimaryFill, borderColor: ThemedColors.buttonPrimaryFill },
  destructive: { backgroundColor: ThemedColors.buttonErrorFill, borderColor: ThemedColors.buttonErrorFill },
  buttonText: { ...ThemedFonts.SubH1, textAlign: 'center' },
  filledText: { color: ThemedColors.textOnLightContainer },
});
