import { useEffect, useRef, useState } from 'react';
import {
  FlatList,
  Pressable,
  StyleSheet,
  View,
  type AccessibilityActionEvent,
  type KeyDownEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, {
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { scrollSnap } from '@/platform/scrollSnap';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Haptics } from '../Haptics';

export type WheelOption<Value> = { label: string; value: Value };

type Props<Value> = {
  options: readonly WheelOption<Value>[];
  value: Value;
  /** Called when a row is named, or a swipe comes to rest on one. It turns back where its owner keeps the old value. */
  onChange: (value: Value) => void;
  label: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const rowHeight = 40;
const rowsBeside = 2;
export const wheelHeight = rowHeight * (2 * rowsBeside + 1);

/** Scrolling counts as over when no more of it comes for so long. Browsers don't tell when it ends. */
const restAfter = 120;

/** Over more rows than these it jumps: they aren't all drawn. */
const longestTurn = 12;
const steps: Readonly<Record<string, number>> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -5,
  PageDown: 5,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/** A column that turns to one of its rows: by a swipe, a touch on a row, a mouse's wheel, the keyboard or a screen reader. */
export function Wheel<Value>({ options, value, onChange, label, style, testID }: Props<Value>) {
  const found = options.findIndex((option) => option.value === value);
  const index = Math.max(0, found);
  const list = useRef<FlatList<WheelOption<Value>>>(null);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Nothing while it is on its way to a row that was named. */
  const [restsAt, setRestsAt] = useState<number | undefined>(index);
  const offset = useSharedValue(index * rowHeight);

  function choose(row: number) {
    const option = options[Math.min(options.length - 1, Math.max(0, row))];
    if (!option || option === options[index]) return;
    Haptics.light();
    onChange(option.value);
  }

  // Chosen before the wheel gets there, or a quick "Save" would keep the former row.
  function turnTo(row: number) {
    setRestsAt(undefined);
    choose(row);
  }

  function rest(row: number) {
    setRestsAt(row);
    choose(row);
  }

  function watch(scrolledTo: number) {
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(() => rest(Math.round(scrolledTo / rowHeight)), restAfter);
  }

  const follow = useAnimatedScrollHandler((event) => {
    offset.value = event.contentOffset.y;
    scheduleOnRN(watch, event.contentOffset.y);
  });

  useEffect(() => () => clearTimeout(restTimer.current), []);
  useEffect(() => {
    if (restsAt === index) return;
    const isNear = Math.abs(offset.get() / rowHeight - index) <= longestTurn;
    list.current?.scrollToOffset({ offset: index * rowHeight, animated: isNear });
  }, [restsAt, index, offset]);

  function pressKey(event: KeyDownEvent) {
    const step = steps[event.nativeEvent.key];
    if (step === undefined) return;
    event.preventDefault();
    turnTo(index + step);
  }

  const step = ({ nativeEvent }: AccessibilityActionEvent) =>
    turnTo(index + (nativeEvent.actionName === 'increment' ? 1 : -1));

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      aria-label={label}
      aria-valuetext={options[index]?.label}
      accessibilityActions={adjustments}
      onAccessibilityAction={step}
      tabIndex={0}
      onKeyDown={pressKey}
      testID={testID}
      style={[staticStyles.wheel, style]}
    >
      <Animated.FlatList
        ref={list}
        data={options}
        // Browsers would stop at the list too, within the wheel that holds it.
        tabIndex={-1}
        onScroll={follow}
        scrollEventThrottle={16}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        initialScrollIndex={index}
        getItemLayout={layoutOf}
        keyExtractor={keyOf}
        contentContainerStyle={staticStyles.content}
        style={scrollSnap.list}
        renderItem={({ item, index: row }) => (
          <Row label={item.label} row={row} offset={offset} onPress={() => turnTo(row)} />
        )}
      />
    </View>
  );
}

const adjustments = [{ name: 'increment' }, { name: 'decrement' }] as const;
const layoutOf = (_options: unknown, index: number) => ({ length: rowHeight, offset: rowHeight * index, index });
const keyOf = (_option: unknown, index: number) => String(index);

type RowProps = {
  label: string;
  row: number;
  offset: SharedValue<number>;
  onPress: () => void;
};

function Row({ label, row, offset, onPress }: RowProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const bend = useAnimatedStyle(() => {
    const distance = Math.abs(offset.value / rowHeight - row);
    return {
      opacity: interpolate(distance, [0, 1, 2, 3], [1, 0.45, 0.2, 0]),
      transform: [{ scale: interpolate(distance, [0, 3], [1, 0.8], 'clamp') }],
    };
  });
  return (
    <Pressable tabIndex={-1} aria-hidden onPress={onPress} style={[staticStyles.row, scrollSnap.row]}>
      <Animated.Text numberOfLines={1} style={[styles.text, bend]}>
        {label}
      </Animated.Text>
    </Pressable>
  );
}

const staticStyles = StyleSheet.create({
  wheel: { height: wheelHeight, borderRadius: BorderRadiuses.SSM },
  content: { paddingVertical: rowsBeside * rowHeight },
  row: { height: rowHeight, justifyContent: 'center', paddingHorizontal: Spacing.SM },
});

const themedStyles = ThemedStyleSheet.create({
  text: { ...ThemedFonts.P1, fontSize: 18, textAlign: 'center', userSelect: 'none' },
});
