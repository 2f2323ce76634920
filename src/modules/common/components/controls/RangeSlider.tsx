import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type AccessibilityActionEvent, type KeyDownEvent } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import { hitSlopProps } from '@/platform/hitSlop';
import { ThemedColors } from '@/theme/ColorTokens';
import { Shadows } from '@/theme/Shadows';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { moveEnd, type End, type Range, type Scale } from './rangeRules';

type Props = Scale & {
  value: Range;
  onChange: (value: Range) => void;
  /** What each end is called for screen readers. */
  labels: Readonly<Record<End, string>>;
};

const thumbSize = 28;
const thumbReach = 8;

/** Two thumbs on one line, for a lowest and a highest value. */
export function RangeSlider({ value, onChange, labels, ...scale }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const [width, setWidth] = useState(0);
  const [low, high] = value;
  const lowAt = usePlace(low, scale, width);
  const highAt = usePlace(high, scale, width);
  const filled = useAnimatedStyle(() => ({ left: lowAt.value, width: highAt.value - lowAt.value }));
  const thumb = { value, scale, width, onChange };
  return (
    <View style={staticStyles.slider}>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.line}>
        <Animated.View style={[styles.filled, filled]} />
      </View>
      <Thumb {...thumb} end="low" label={labels.low} place={lowAt} />
      <Thumb {...thumb} end="high" label={labels.high} place={highAt} />
    </View>
  );
}

/** Where a value stands on the line. It glides there, also when the value was typed elsewhere. */
function usePlace(value: number, { min, max }: Scale, width: number): SharedValue<number> {
  const wished = ((Math.min(max, Math.max(min, value)) - min) / (max - min)) * width;
  const place = useSharedValue(wished);
  const isLaidOut = useRef(false);
  useEffect(() => {
    place.value = isLaidOut.current ? withTiming(wished, { duration: 120 }) : wished;
    isLaidOut.current = width > 0;
  }, [place, wished, width]);
  return place;
}

type ThumbProps = {
  end: End;
  label: string;
  place: SharedValue<number>;
  value: Range;
  scale: Scale;
  width: number;
  onChange: (value: Range) => void;
};

const keys: Readonly<Record<string, number>> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };

function Thumb({ end, label, place, value, scale, width, onChange }: ThumbProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const current = value[end === 'low' ? 0 : 1];
  const start = useRef(current);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: place.value }] }));

  function moveTo(wished: number) {
    const moved = moveEnd(value, end, wished, scale);
    if (moved[0] !== value[0] || moved[1] !== value[1]) onChange(moved);
  }

  const pan = usePanGesture({
    runOnJS: true,
    hitSlop: thumbReach,
    onActivate: () => {
      start.current = current;
    },
    onUpdate: ({ translationX }) => moveTo(start.current + (translationX / width) * (scale.max - scale.min)),
  });

  const adjust = ({ nativeEvent }: AccessibilityActionEvent) =>
    moveTo(current + (nativeEvent.actionName === 'increment' ? scale.step : -scale.step));

  function pressKey(event: KeyDownEvent) {
    const steps = keys[event.nativeEvent.key];
    if (steps === undefined) return;
    event.preventDefault();
    moveTo(current + steps * scale.step);
  }

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <Animated.View
        accessible
        accessibilityRole="adjustable"
        aria-label={label}
        aria-valuemin={scale.min}
        aria-valuemax={scale.max}
        aria-valuenow={current}
        accessibilityActions={adjustments}
        onAccessibilityAction={adjust}
        tabIndex={0}
        {...hitSlopProps(thumbReach)}
        onKeyDown={pressKey}
        style={[styles.thumb, slide]}
      />
    </GestureDetector>
  );
}

const adjustments = [{ name: 'increment' }, { name: 'decrement' }];

const staticStyles = StyleSheet.create({ slider: { height: 44, justifyContent: 'center' } });

const themedStyles = ThemedStyleSheet.create({
  line: { height: 4, marginHorizontal: thumbSize / 2, borderRadius: 2, backgroundColor: ThemedColors.field },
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
