/*
 * Draws an action sheet as a modal dialog: a backdrop button that fills the screen, and over it a
 * panel at the bottom that makes room for the keyboard. The backdrop and the `close` handed to
 * `children` run `onClose` and then `onLeave`, while the dismiss key and the accessibility escape
 * run `onLeave` alone. The owner takes the panel away in `onLeave`, and its removal reports
 * `onDismissed`.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type HostInstance } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ActionSheetRequest } from '@/core/handles/actionSheet';
import { useTranslation } from '@/i18n/useTranslation';
import { platform } from '@/platform/device';
import { useDismissKey } from '@/platform/dismissKey';
import { useFocusTrap } from '@/platform/focus';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { raisedEdge } from '../raisedEdge';
import { sheetTitleId } from './ActionSheetHeader';

type Props = ActionSheetRequest & {
  /** For a sheet without an `ActionSheetHeader`. */
  label?: string;
  /** Removes the sheet. */
  onLeave: () => void;
};

/** An action sheet's content, at the bottom edge or above the keyboard, and the backdrop that closes it. */
export function ActionSheetPanel({ label, children, onClose, onDismissed, onLeave }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  // Only the cleanup does something, so a dismissal is reported whatever removes the panel. The
  // cleanup also runs when `onDismissed` changes, so a caller that updates an open sheet must pass
  // the same function again, as `ActionSheetWrapperView` does.
  useEffect(() => () => onDismissed?.(), [onDismissed]);
  useDismissKey(onLeave);
  const panel = useRef<HostInstance>(null);
  useFocusTrap(panel);

  const close = () => {
    onClose?.();
    onLeave();
  };

  // The panel already pads its content by the bottom inset, so the keyboard offset of `-bottom`
  // takes that amount off again.
  return (
    <Animated.View
      entering={FadeInDown}
      role="dialog"
      aria-modal
      aria-label={label}
      aria-labelledby={label === undefined ? sheetTitleId : undefined}
      accessibilityViewIsModal
      onAccessibilityEscape={onLeave}
      style={styles.screen}
    >
      <Pressable
        testID="action-sheet-wrapper-view"
        role="button"
        aria-label={t('Global:close')}
        onPress={close}
        style={styles.backdrop}
      />
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.aboveKeyboard}>
        <View ref={panel} tabIndex={-1} style={[styles.panel, { paddingBottom: bottom }]}>
          {children?.(close)}
        </View>
      </KeyboardAvoidingView>
    </Animated.View>
  );
}

/**
 * `box-none` lets presses above the panel reach the backdrop, which lies underneath. The panel's
 * `maxHeight` keeps a tenth of the area free for them.
 */
const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1 },
  backdrop: StyleSheet.absoluteFill,
  aboveKeyboard: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  panel: {
    maxHeight: '90%',
    overflow: 'hidden',
    // Its outline also replaces the browser's focus ring.
    ...raisedEdge,
    backgroundColor: ThemedColors.container,
    borderTopLeftRadius: platform === 'android' ? BorderRadiuses.LG : BorderRadiuses.ML,
    borderTopRightRadius: platform === 'android' ? BorderRadiuses.LG : BorderRadiuses.ML,
  },
});
