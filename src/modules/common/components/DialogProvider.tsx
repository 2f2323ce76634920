import { useLayoutEffect, useState, type PropsWithChildren } from 'react';
import { Text, View } from 'react-native';
import { registerDialogPresenter, type DialogButton, type DialogRequest } from '@/core/handles/dialog';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ModalLayer } from './layers/ModalLayer';
import { PressableHighlight } from './PressableHighlight';
import { raisedEdge } from './raisedEdge';

/** Shows the app's one dialog above everything else. Mounted once, around all screens. */
export function DialogProvider({ children }: PropsWithChildren) {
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
  const press = (button: DialogButton) => {
    onClose();
    button.onPress?.();
  };
  const cancel = request.buttons.find(({ style }) => style === 'cancel');
  const goBack = () => cancel && press(cancel);
  return (
    <ModalLayer onBack={goBack}>
      <DialogCard {...request} onButtonPress={press} onBack={goBack} />
    </ModalLayer>
  );
}

type CardProps = DialogRequest & { onButtonPress: (button: DialogButton) => void; onBack: () => void };

export function DialogCard({ title, message, buttons, onButtonPress, onBack }: CardProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const isRow = fitSideBySide(buttons);
  return (
    <View style={styles.backdrop}>
      <View
        role="alertdialog"
        aria-label={title}
        accessibilityViewIsModal
        onAccessibilityEscape={onBack}
        style={styles.card}
      >
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {message ? <Text style={styles.message}>{message}</Text> : null}
        <View style={[styles.buttons, !isRow && styles.stacked]}>
          {buttons.map((button) => (
            <PressableHighlight
              key={button.text}
              onPress={() => onButtonPress(button)}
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
      </View>
    </View>
  );
}

const fitSideBySide = (buttons: readonly DialogButton[]): boolean =>
  buttons.length <= 2 && buttons.every(({ text }) => text.length <= 12);

const themedStyles = ThemedStyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.LG,
    backgroundColor: Colors.BlackTransparent50,
  },
  card: {
    width: '100%',
    maxWidth: 340,
    ...raisedEdge,
    padding: Spacing.L,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
  title: { ...ThemedFonts.H1, lineHeight: 26, textAlign: 'center' },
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
