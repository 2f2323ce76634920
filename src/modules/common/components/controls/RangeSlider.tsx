/*
 * Lets the user pick a range by dragging two thumbs or by stepping them with keys and
 * accessibility actions. The value belongs to the parent: each input becomes a target, `moveEnd`
 * turns it into a valid range, and `onChange` reports it. The new value then comes back as a prop
 * and animates the thumb positions, which the filled bar follows.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import { hitSlopProps } from '@/platform/hitSlop';
import { ThemedColors } from '@/theme/ColorTokens';
import { Shadows } from '@/theme/Shadows';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ScrollablePanConfig } from '../ScrollablePanConfig';
import { adjustableProps } from './adjustableProps';
import { moveEnd, type End, type Range, type Scale } from './rangeRules';

type Props = Scale & {
  value: Range;
  onChange: (value: Range) => void;
  /** Accessibility labels of the two thumbs. */
  labels: Readonly<Record<End, string>>;
};

const thumbSize = 28;
/**
 * Used for both the gesture and the view. It makes the touch target 28 + 2 * 8 = 44 high, the
 * height of the slider.
 */
const thumbHitSlop = 8;

/** A slider with two thumbs, for a minimum and a maximum. */
export function RangeSlider({ value, onChange, labels, ...scale }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // Zero until the track has been laid out, which puts both thumbs at the left end for that time.
  const [width, setWidth] = useState(0);
  const [low, high] = value;
  const lowPosition = useThumbPosition(low, scale, width);
  const highPosition = useThumbPosition(high, scale, width);
  // Reads the animated positions rather than the values, so the bar stays attached to the thumbs
  // during an animation.
  const filled = useAnimatedStyle(() => ({ left: lowPosition.value, width: highPosition.value - lowPosition.value }));
  const thumb = { value, scale, width, onChange };
  return (
    <View style={staticStyles.slider}>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.track}>
        <Animated.View style={[styles.filled, filled]} />
      </View>
      <Thumb {...thumb} end="low" label={labels.low} position={lowPosition} />
      <Thumb {...thumb} end="high" label={labels.high} position={highPosition} />
    </View>
  );
}

/** A value's x position on the track. It animates on every change, including those made outside the slider. */
function useThumbPosition(value: number, { min, max }: Scale, width: number): SharedValue<number> {
  // A value outside the scale is drawn at the nearest end. On a 300 wide track with a scale of 0
  // to 1000, 200 gives 60 and 1200 gives 300. The scale's max must be above its min, as their
  // difference is the divisor.
  const target = ((Math.min(max, Math.max(min, value)) - min) / (max - min)) * width;
  const position = useSharedValue(target);
  const isLaidOut = useRef(false);
  useEffect(() => {
    // The first measured width places the thumb at once, so it doesn't slide in from the left on
    // mount. The flag is updated after this line because the choice depends on the previous run.
    position.value = isLaidOut.current ? withTiming(target, { duration: 120 }) : target;
    isLaidOut.current = width > 0;
  }, [position, target, width]);
  return position;
}

type ThumbProps = {
  end: End;
  label: string;
  position: SharedValue<number>;
  value: Range;
  scale: Scale;
  width: number;
  onChange: (value: Range) => void;
};

/**
 * Keys and accessibility actions share one table of directions, each multiplied by the scale's
 * step.
 */
const steps = { ArrowLeft: -1, ArrowDown: -1, decrement: -1, ArrowRight: 1, ArrowUp: 1, increment: 1 };

function Thumb({ end, label, position, value, scale, width, onChange }: ThumbProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const current = value[end === 'low' ? 0 : 1];
  // The value when the drag began. `current` changes during the drag while the translation keeps
  // counting from its start, so adding the two would count the movement twice.
  const start = useRef(current);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: position.value }] }));

  function moveTo(target: number) {
    const moved = moveEnd(value, end, target, scale);
    // `moveEnd` returns a new array each time, so the ends are compared one by one. Movement
    // within a step doesn't reach the parent.
    if (moved[0] !== value[0] || moved[1] !== value[1]) onChange(moved);
  }

  // The handlers run on the JS thread because `moveTo` is an ordinary function that calls the
  // parent. "pan-y" leaves vertical scrolling to the browser.
  const panConfig: ScrollablePanConfig = {
    touchAction: 'pan-y',
    runOnJS: true,
    hitSlop: thumbHitSlop,
    onActivate: () => {
      start.current = current;
    },
    // With a width of 300 and a scale of 0 to 1000, dragging 30 from 200 gives 200 + 0.1 * 1000 =
    // 300.
    onUpdate: ({ translationX }) => moveTo(start.current + (translationX / width) * (scale.max - scale.min)),
  };

  return (
    <GestureDetector gesture={usePanGesture(panConfig)}>
      <Animated.View
        {...adjustableProps(steps, (step) => moveTo(current + step * scale.step))}
        aria-label={label}
        aria-valuemin={scale.min}
        aria-valuemax={scale.max}
        aria-valuenow={current}
        {...hitSlopProps(thumbHitSlop)}
        style={[styles.thumb, slide]}
      />
    </GestureDetector>
  );
}

const staticStyles = StyleSheet.create({ slider: { height: 44, justifyContent: 'center' } });

/**
 * The track is inset by half a thumb on each side, so a thumb moved by its position has its centre
 * exactly on that point of the track.
 */
const themedStyles = ThemedStyleSheet.create({
  track: { height: 4, marginHorizontal: thumbSize / 2, borderRadius: 2, backgroundColor: ThemedColors.field },
  filled: { position: 'absolute', height: 4, borderRadius: 2, backgroundColor: ThemedColors.primary },
  thumb: {
    position: 'absolute',
    left: 0,
    width: thumbSize,
    height: thumbSize,
    borderRadius: thumbSize / 2,
    borderWidth: 2,
    borderColor: ThemedColors.primary,
    backgroundColor: ThemedColors.buttonPrimaryFilledOnBackground,
    ...Shadows.Light,
  },
});
