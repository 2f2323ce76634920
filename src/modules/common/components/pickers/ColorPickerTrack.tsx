/*
 * Turns touches, keys and accessibility actions on a surface into changes of one or two parts of
 * an HSV colour. While a finger moves, worklets write the shared `draggedColor`, which also places
 * the thumb, and React state is left alone until the gesture finalizes and `finish` runs. Keys and
 * actions start from the `color` prop instead and call `onChange` directly, so the thumb follows
 * once the parent writes the new colour to `draggedColor`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '@/i18n/useTranslation';
import { arePressesHeld } from '@/platform/pressHold';
import { Colors } from '@/theme/Colors';
import { Shadows } from '@/theme/Shadows';
import { adjustableProps } from '../controls/adjustableProps';
import type { Hsv } from './hsv';

type Props = {
  /** Follows the finger. */
  draggedColor: SharedValue<Hsv>;
  /**
   * The last settled colour, from which steps start and to which a dropped drag returns.
   */
  color: Hsv;
  /** Called when a drag ends, and for each step by keyboard or screen reader. */
  onChange: (color: Hsv) => void;
  /** What a horizontal movement changes. */
  x: keyof Hsv;
  /** What a vertical one changes. */
  y?: 'brightness';
  thumbColor: SharedValue<string>;
  label: string;
  valueText: string;
  style?: ViewStyle;
  /** The colours to choose from. */
  children: ReactNode;
};

const thumbSize = 32;
/**
 * A fiftieth of the range, which for the hue is 7.2°.
 */
const step = 0.02;

/** How far keys and accessibility actions move the thumb to the right and up. */
const moves: Readonly<Record<string, readonly [right: number, up: number]>> = {
  ArrowLeft: [-step, 0],
  ArrowRight: [step, 0],
  ArrowDown: [0, -step],
  ArrowUp: [0, step],
  decrement: [-step, 0],
  increment: [step, 0],
  darken: [0, -step],
  brighten: [0, step],
};

/** A surface with a thumb that is dragged, or put somewhere by a touch. */
export function ColorPickerTrack({
  draggedColor,
  color,
  onChange,
  x,
  y,
  thumbColor,
  label,
  valueText,
  style,
  children,
}: Props) {
  const { t } = useTranslation();
  const size = useSharedValue({ width: 0, height: 0 });

  /** `across` and `up` say where the thumb goes, from 0 to 1. */
  const moveThumb = (from: Hsv, across: number, up: number): Hsv => {
    'worklet';
    // The other parts of the colour are kept, and a finger beyond the edge stops at 0 or 1.
    // Without `y`, `up` has no effect.
    return { ...from, [x]: clamp(across, 0, 1), ...(y && { [y]: clamp(up, 0, 1) }) };
  };
  const followFinger = (finger: { x: number; y: number }) => {
    'worklet';
    const { width, height } = size.get();
    // The thumb's center travels from 16 to width - 16, and that stretch maps to 0 to 1. With a
    // width of 232, a finger at 66 gives (66 - 16) / 200 = 0.25.
    const across = (finger.x - thumbSize / 2) / (width - thumbSize);
    const down = (finger.y - thumbSize / 2) / (height - thumbSize);
    // Screen coordinates grow downwards but brightness grows upwards.
    draggedColor.set(moveThumb(draggedColor.get(), across, 1 - down));
  };
  // While presses are held, the drag is dropped: nothing is reported and the thumb goes back to
  // `color`.
  const finish = (picked: Hsv) => (arePressesHeld() ? draggedColor.set(color) : onChange(picked));
  const pan = usePanGesture({
    testID: label,
    minDistance: 0,
    onBegin: followFinger,
    onUpdate: followFinger,
    onFinalize: () => {
      'worklet';
      // `finish` is an ordinary function, not a worklet, so it must be scheduled on the RN thread.
      scheduleOnRN(finish, draggedColor.get());
    },
  });

  // The reverse of `followFinger`: 0.25 at a width of 232 moves the thumb's left edge to 50 and
  // its center to 66. Without `y` the thumb is centered vertically, and it stays transparent until
  // the layout is known.
  const thumb = useAnimatedStyle(() => {
    const { width, height } = size.get();
    const position = draggedColor.get();
    return {
      opacity: width > 0 ? 1 : 0,
      backgroundColor: thumbColor.get(),
      transform: [
        { translateX: position[x] * (width - thumbSize) },
        { translateY: (y ? 1 - position[y] : 0.5) * (height - thumbSize) },
      ],
    };
  });

  // On a track without `y` both directions change the same part, so all four arrows work: ArrowUp
  // takes a hue of 0.5 to 0.52. The clamp stops the hue at 1 instead of wrapping it to 0.
  const adjustable = adjustableProps(moves, ([right, up]) =>
    onChange(y ? moveThumb(color, color[x] + right, color[y] + up) : moveThumb(color, color[x] + right + up, 0)),
  );
  const verticalActions = [
    { name: 'brighten', label: t('uiMobile:ColorPicker.brighter') },
    { name: 'darken', label: t('uiMobile:ColorPicker.darker') },
  ];

  return (
    <GestureDetector gesture={pan}>
      <View
        collapsable={false}
        {...adjustable}
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(color[x] * 100)}
        aria-valuetext={valueText}
        accessibilityActions={[...adjustable.accessibilityActions, ...(y ? verticalActions : [])]}
        onLayout={({ nativeEvent: { layout } }) => size.set({ width: layout.width, height: layout.height })}
        style={style}
      >
        {children}
        <Animated.View style={[styles.thumb, thumb]} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  thumb: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: thumbSize,
    height: thumbSize,
    borderWidth: 3,
    borderColor: Colors.White,
    borderRadius: thumbSize / 2,
    ...Shadows.Light,
  },
});
