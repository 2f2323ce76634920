/*
 * Puts a picture, a title and the caller's children into a scrolling card, centered on a dimmed
 * backdrop in a modal layer. It keeps no open state: `onBack` only reports the wish to leave, and
 * the parent closes the dialog by no longer rendering it.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ModalLayer } from './layers/ModalLayer';
import { raisedEdge } from './raisedEdge';

type Props = PropsWithChildren<{
  title: string;
  /** Rendered above the title. */
  picture?: ReactNode;
  role?: 'dialog' | 'alertdialog';
  /** The back action, Escape, and VoiceOver's escape gesture. */
  onBack: () => void;
}>;

/** A box in the middle of the screen, shown while mounted. Its fields stay above the keyboard. */
export function ModalDialog({ title, picture, role = 'dialog', onBack, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // `handled` lets a button in the card react to the first tap while the keyboard is open; by
  // default that tap would only close the keyboard.
  return (
    <ModalLayer onBack={onBack}>
      <View style={styles.backdrop}>
        <KeyboardAvoidingView behavior="padding" style={styles.aboveKeyboard}>
          <ScrollView
            role={role}
            aria-label={title}
            accessibilityViewIsModal
            onAccessibilityEscape={onBack}
            keyboardShouldPersistTaps="handled"
            alwaysBounceVertical={false}
            style={styles.card}
            contentContainerStyle={styles.content}
          >
            {picture}
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            {children}
          </ScrollView>
        </KeyboardAvoidingView>
      </View>
    </ModalLayer>
  );
}

/**
 * A ScrollView grows to fill its parent by default, so `flexGrow: 0` keeps the card as high as its
 * content. When the keyboard leaves less room than that, the card shrinks and its content scrolls.
 * Radius and background stand after `raisedEdge`, so they win over it.
 */
const themedStyles = ThemedStyleSheet.create({
  backdrop: { flex: 1, padding: Spacing.L, backgroundColor: Colors.BlackTransparent50 },
  aboveKeyboard: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '100%',
    maxWidth: 340,
    flexGrow: 0,
    ...raisedEdge,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
  content: { padding: Spacing.L },
  title: { ...ThemedFonts.H1, lineHeight: 26, textAlign: 'center' },
});
