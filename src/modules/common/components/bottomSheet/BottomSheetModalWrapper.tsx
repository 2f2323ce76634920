import Sheet, { type BottomSheetBackgroundProps, type BottomSheetProps } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useReducedMotion, useSharedValue } from 'react-native-reanimated';
import { neverScrolled } from '@/platform/focusedField';
import { holdPresses } from '@/platform/pressHold';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { DragHandle } from '../DragHandle';
import { ClosingGuard } from '../layers/ClosingGuard';
import { SheetLayer } from '../layers/SheetLayer';
import { raisedEdge } from '../raisedEdge';
import { SheetBackdrop } from './SheetBackdrop';

export type BottomSheetHandle = {
  /** Opens the sheet. Does nothing while it is open. */
  present: () => void;
  dismiss: () => void;
};

export type SheetProps = Omit<BottomSheetProps, 'onClose' | 'backdropComponent'> & {
  ref?: Ref<BottomSheetHandle>;
  /** Called once the sheet has closed, whatever closed it. */
  onDismiss?: () => void;
  /** False for a sheet without a backdrop, whose screen stays usable. Don't change it while the sheet is open. */
  isModal?: boolean;
};

/**
 * The library's sheet with all its props, in the app's colours and layers. Screens normally use `BottomSheet`.
 * It replaces the library's `BottomSheetModal`, whose provider would put the whole library into the start bundle.
 */
export function BottomSheetModalWrapper({ ref, onDismiss, isModal = true, ...props }: SheetProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const reducesMotion = useReducedMotion();
  const ownIndex = useSharedValue(-1);
  const { animatedIndex = ownIndex, enablePanDownToClose = true } = props;
  const sheet = useRef<Sheet>(null);
  const status = useRef<'closed' | 'open' | 'closing'>('closed');
  // A closing sheet can't be called back, so each presentation mounts a new one.
  const latestKey = useRef(0);
  const [key, setKey] = useState<number>();
  /** Only re-renders the guard. */
  const [, setClosingKey] = useState<number>();

  function present() {
    if (status.current === 'open') return;
    status.current = 'open';
    // The keyboard of a field on the screen would cover the sheet.
    Keyboard.dismiss();
    animatedIndex.set(-1);
    latestKey.current += 1;
    setKey(latestKey.current);
  }

  function dismiss() {
    if (status.current === 'closed') return;
    status.current = 'closing';
    // Until the sheet has been laid out and has moved, the library ignores a request to close it.
    if (!sheet.current || animatedIndex.get() <= -1) return unmount();
    Keyboard.dismiss();
    holdPresses();
    setClosingKey(key);
    sheet.current.forceClose();
  }

  function unmount() {
    if (status.current === 'closed') return;
    status.current = 'closed';
    animatedIndex.set(-1);
    setKey(undefined);
    onDismiss?.();
  }

  useImperativeHandle(ref, () => ({ present, dismiss }));

  if (key === undefined) return null;
  return (
    <SheetLayer key={key} isModal={isModal} onBack={dismiss}>
      {isModal && <SheetBackdrop animatedIndex={animatedIndex} onPress={enablePanDownToClose ? dismiss : undefined} />}
      <ClosingGuard
        isClosing={() => status.current === 'closing'}
        onAccessibilityEscape={dismiss}
        style={staticStyles.container}
      >
        <Sheet
          containerStyle={neverScrolled}
          backgroundStyle={styles.background}
          backgroundComponent={Background}
          handleComponent={Handle}
          keyboardBlurBehavior="restore"
          enableBlurKeyboardOnGesture
          // As one accessibility element, the sheet would hide its content from screen readers.
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          {...props}
          ref={sheet}
          animatedIndex={animatedIndex}
          enablePanDownToClose={enablePanDownToClose}
          animateOnMount={!reducesMotion}
          onClose={() => {
            if (key === latestKey.current) unmount();
          }}
        />
      </ClosingGuard>
    </SheetLayer>
  );
}

/** The library's background and handle announce themselves to screen readers, in English. */
const Background = ({ style }: BottomSheetBackgroundProps) => <View style={style} />;

const Handle = () => (
  <View style={staticStyles.handle}>
    <DragHandle />
  </View>
);

const staticStyles = StyleSheet.create({
  container: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  handle: { alignItems: 'center', paddingBottom: Spacing.SM },
});

const themedStyles = ThemedStyleSheet.create({
  background: {
    ...raisedEdge,
    backgroundColor: ThemedColors.container,
    borderTopLeftRadius: BorderRadiuses.ML,
    borderTopRightRadius: BorderRadiuses.ML,
  },
});
