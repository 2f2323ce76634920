import { KEYBOARD_STATUS, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { createContext, useLayoutEffect, useRef, useState, type PropsWithChildren, type ReactNode } from 'react';
import { View, type BlurEvent, type FocusEvent, type HostInstance } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusTrap, useInitialFocus } from '@/platform/focus';
import { noFocusRing } from '@/platform/focusRing';
import { holdPresses } from '@/platform/pressHold';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SheetDragArea } from './SheetDragArea';
import { useRestingIndex } from './useRestingIndex';

/** Height at the bottom of the sheet that the footer and the safe area cover. */
export const SheetBottomInsetContext = createContext(0);

/** Height at the top of the sheet that the header covers. */
export const SheetHeaderHeightContext = createContext(0);

type Props = PropsWithChildren<{
  isModal: boolean;
  /** Stays at the top while the content scrolls. A drag on it moves the sheet. */
  header?: ReactNode;
  footer?: ReactNode;
  'aria-label'?: string;
  /** The snap point that the sheet opens at. */
  index?: number;
  onIndexChange?: (index: number) => void;
}>;

/**
 * The keyboard-aware frame of a sheet. The library moves the sheet above the keyboard, but only once it knows that the
 * focused field is inside. Focus events bubble, so the frame reports this for every kind of field.
 */
export function SheetFrame({
  isModal,
  header,
  footer,
  'aria-label': ariaLabel,
  index,
  onIndexChange,
  children,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const { animatedKeyboardState, animatedPosition, animatedDetentsState, enableContentPanningGesture } =
    useBottomSheetInternal();
  useRestingIndex(index, onIndexChange);
  // The sheet itself holds them when it begins to close.
  useLayoutEffect(holdPresses, []);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const focusTrap = useRef<HostInstance>(null);
  useFocusTrap(focusTrap);
  const initialFocus = useRef<HostInstance>(null);
  useInitialFocus(initialFocus, !isModal);

  // These run on the UI thread, where the library updates the same value.
  const trackFocus = ({ nativeEvent: { target } }: FocusEvent) =>
    animatedKeyboardState.modify((keyboard) => {
      'worklet';
      return { ...keyboard, target };
    });
  const trackBlur = ({ nativeEvent: { target } }: BlurEvent) =>
    animatedKeyboardState.modify((keyboard) => {
      'worklet';
      // The next field's focus event can arrive first.
      return keyboard.target === target ? { ...keyboard, target: undefined } : keyboard;
    });

  // The content is always laid out for the highest snap point. At lower ones, this much of it is below the screen.
  const offScreenHeight = useDerivedValue(() => {
    const { detents = [], highestDetentPosition = 0 } = animatedDetentsState.get();
    return Math.max(0, Math.min(animatedPosition.get(), detents[0] ?? 0) - highestDetentPosition);
  });
  // Only content that scrolls at lower snap points has to end at the screen's edge, which costs a layout per frame.
  const bodyStyle = useAnimatedStyle(() => ({ marginBottom: enableContentPanningGesture ? 0 : offScreenHeight.get() }));
  const footerStyle = useAnimatedStyle(() => {
    const behindKeyboard = animatedKeyboardState.get().status === KEYBOARD_STATUS.SHOWN ? bottom : 0;
    return { transform: [{ translateY: behindKeyboard - offScreenHeight.get() }] };
  });

  return (
    <View
      ref={isModal ? focusTrap : initialFocus}
      role="dialog"
      aria-modal={isModal}
      aria-label={ariaLabel}
      tabIndex={-1}
      onFocus={trackFocus}
      onBlur={trackBlur}
      style={[styles.fill, header ? styles.rounded : null, noFocusRing]}
    >
      {header ? (
        <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)} style={styles.header}>
          <SheetDragArea>{header}</SheetDragArea>
        </View>
      ) : null}
      <Animated.View style={[styles.fill, bodyStyle]}>
        <SheetHeaderHeightContext value={headerHeight}>
          <SheetBottomInsetContext value={bottom + (footer ? footerHeight : 0)}>{children}</SheetBottomInsetContext>
        </SheetHeaderHeightContext>
      </Animated.View>
      {footer ? (
        <Animated.View style={[styles.footer, { paddingBottom: bottom }, footerStyle]}>
          <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>{footer}</View>
        </Animated.View>
      ) : null}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  // Not `flex: 1`: a sheet that is sized by its content has no height until that is measured.
  fill: { flexGrow: 1, flexShrink: 1 },
  // What has scrolled behind the header would show beside its corners.
  rounded: {
    overflow: 'hidden',
    borderTopLeftRadius: BorderRadiuses.ML,
    borderTopRightRadius: BorderRadiuses.ML,
  },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: ThemedColors.container },
});
