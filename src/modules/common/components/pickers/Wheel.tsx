import { use, useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '@/core/useLatest';
import { Pressable } from '@/platform/Pressable';
import { scrollSnap } from '@/platform/scrollSnap';
import { FontSize, maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { BeforeConfirmContext } from '../actionSheet/BeforeConfirmContext';
import { adjustableProps } from '../controls/adjustableProps';
import { Haptics } from '../Haptics';
import { useIsClosing } from '../layers/ClosingGuard';

export type WheelOption<Value> = { label: string; value: Value };

type Props<Value> = {
  options: readonly WheelOption<Value>[];
  value: Value;
  /** Called when a row is selected or a scroll settles on one. The wheel scrolls back if `value` isn't updated. */
  onChange: (value: Value) => void;
  label: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const rowHeight = 40;
const rowsPerSide = 2;
export const wheelHeight = rowHeight * (2 * rowsPerSide + 1);

/** Scrolling has ended after this many milliseconds without an event. Browsers don't report momentum end. */
const settleDelay = 120;

/** Longer distances jump without animation, because the rows in between aren't all rendered. */
const maxAnimatedRows = 12;

/** A wheel with a longer label, such as a time zone's, has smaller text. */
const maxLargeLabel = 30;

const steps = {
  ArrowUp: -1,
  ArrowDown: 1,
  decrement: -1,
  increment: 1,
  PageUp: -5,
  PageDown: 5,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/** A picker wheel, operated by swipe, row press, mouse wheel, keyboard or screen reader. */
export function Wheel<Value>({ options, value, onChange, label, style, testID }: Props<Value>) {
  const found = options.findIndex((option) => option.value === value);
  const index = Math.max(0, found);
  const list = useRef<FlatList<WheelOption<Value>>>(null);
  /** Runs while the wheel turns. */
  const settleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Undefined while the wheel scrolls to a row selected by press, key or screen reader. */
  const [settledRow, setSettledRow] = useState<number | undefined>(index);
  const offset = useSharedValue(index * rowHeight);
  const isClosing = useIsClosing();
  const beforeConfirm = use(BeforeConfirmContext);
  const isSmall = useMemo(() => options.some((option) => option.label.length > maxLargeLabel), [options]);

  function choose(row: number) {
    const option = options[Math.min(options.length - 1, Math.max(0, row))];
    if (!option || option === options[index]) return;
    Haptics.light();
    onChange(option.value);
  }

  // Selects before the scroll ends, or a quick "Save" would keep the previous row.
  function goToRow(row: number) {
    setSettledRow(undefined);
    choose(row);
  }

  function settle() {
    clearTimeout(settleTimer.current);
    settleTimer.current = undefined;
    if (isClosing()) return;
    const row = Math.round(offset.get() / rowHeight);
    setSettledRow(row);
    choose(row);
  }

  function settleIfTurning() {
    if (settleTimer.current !== undefined && settledRow !== undefined) settle();
  }

  // The timer and the sheet call these after later renders.
  const latest = useLatest({ settle, settleIfTurning });

  function scheduleSettle() {
    clearTimeout(settleTimer.current);
    settleTimer.current = setTimeout(() => latest.current.settle(), settleDelay);
  }

  const scrollHandler = useAnimatedScrollHandler((event) => {
    offset.value = event.contentOffset.y;
    scheduleOnRN(scheduleSettle);
  });

  useEffect(() => () => clearTimeout(settleTimer.current), []);
  useEffect(() => beforeConfirm?.add(() => latest.current.settleIfTurning()), [beforeConfirm, latest]);
  useEffect(() => {
    if (settledRow === index) return;
    const isNear = Math.abs(offset.get() / rowHeight - index) <= maxAnimatedRows;
    list.current?.scrollToOffset({ offset: index * rowHeight, animated: isNear });
  }, [settledRow, index, offset]);

  return (
    <View
      {...adjustableProps(steps, (step) => goToRow(index + step))}
      aria-label={label}
      aria-valuetext={options[index]?.label}
      testID={testID}
      style={[staticStyles.wheel, style]}
    >
      <Animated.FlatList
        ref={list}
        data={options}
        // Otherwise browsers make the list a second tab stop inside the wheel.
        tabIndex={-1}
        onScroll={scrollHandler}
        // A finger that stops the wheel on its way to a selected row turns it from there.
        onScrollBeginDrag={() => setSettledRow(index)}
        scrollEventThrottle={16}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        initialScrollIndex={index}
        getItemLayout={getItemLayout}
        keyExtractor={keyExtractor}
        contentContainerStyle={staticStyles.content}
        style={scrollSnap.list}
        renderItem={({ item, index: row }) => (
          <Row label={item.label} isSmall={isSmall} row={row} offset={offset} onPress={() => goToRow(row)} />
        )}
      />
    </View>
  );
}

const getItemLayout = (_options: unknown, index: number) => ({ length: rowHeight, offset: rowHeight * index, index });
const keyExtractor = (_option: unknown, index: number) => String(index);

type RowProps = {
  label: string;
  isSmall: boolean;
  row: number;
  offset: SharedValue<number>;
  onPress: () => void;
};

function Row({ label, isSmall, row, offset, onPress }: RowProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const animatedStyle = useAnimatedStyle(() => {
    const distance = Math.abs(offset.value / rowHeight - row);
    return {
      opacity: interpolate(distance, [0, 1, 2, 3], [1, 0.45, 0.2, 0]),
      transform: [{ scale: interpolate(distance, [0, 3], [1, 0.8], 'clamp') }],
    };
  });
  return (
    <Pressable tabIndex={-1} aria-hidden onPress={onPress} style={[staticStyles.row, scrollSnap.row]}>
      <Animated.Text
        numberOfLines={1}
        maxFontSizeMultiplier={maxFixedFontScale}
        style={[styles.text, isSmall && styles.smallText, animatedStyle]}
      >
        {label}
      </Animated.Text>
    </Pressable>
  );
}

const staticStyles = StyleSheet.create({
  wheel: { height: wheelHeight, borderRadius: BorderRadiuses.SSM },
  content: { paddingVertical: rowsPerSide * rowHeight },
  row: { height: rowHeight, justifyContent: 'center', paddingHorizontal: Spacing.SM },
});

const themedStyles = ThemedStyleSheet.create({
  text: { ...ThemedFonts.P1, fontSize: 18, textAlign: 'center', userSelect: 'none' },
  smallText: { fontSize: FontSize.Regular },
});
