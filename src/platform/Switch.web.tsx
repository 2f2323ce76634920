import { Pressable, StyleSheet, View, type SwitchProps } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { platform } from './device';
import { hitSlopProps } from './hitSlop';

/** Sizes in points as each platform draws its switch. */
const looks = {
  ios: { width: 51, height: 31, track: 31, thumb: 27, inset: 2, on: '#34C759', off: '#E9E9EA', thumbColor: '#FFFFFF' },
  android: {
    width: 40,
    height: 28,
    track: 16,
    thumb: 22,
    inset: 0,
    on: '#9C9C9C',
    off: '#C4C4C4',
    thumbColor: '#ECECEC',
  },
}[platform];

/** A browser has no switch of its own: this one looks like that of the platform it imitates. */
export function Switch({
  value = false,
  onValueChange,
  disabled = false,
  trackColor,
  thumbColor,
  style,
  ...others
}: SwitchProps) {
  const motion = useReducedMotion() ? undefined : styles.moving;
  const track = (value ? trackColor?.true : trackColor?.false) ?? (value ? looks.on : looks.off);
  const way = looks.width - looks.thumb - 2 * looks.inset;
  return (
    <Pressable
      role="switch"
      aria-checked={value}
      aria-label={others['aria-label'] ?? others.accessibilityLabel}
      testID={others.testID}
      disabled={disabled ?? false}
      {...hitSlopProps(12)}
      onPress={() => void onValueChange?.(!value)}
      style={[styles.area, disabled && styles.disabled, style]}
    >
      <View style={[styles.track, motion, { backgroundColor: track }]} />
      <View
        style={[
          styles.thumb,
          motion,
          { backgroundColor: thumbColor ?? looks.thumbColor, transform: [{ translateX: value ? way : 0 }] },
        ]}
      />
    </Pressable>
  );
}

/** A browser's own styles, which the phone's types don't know. */
const transition: object = {
  transitionProperty: 'background-color, transform',
  transitionDuration: '180ms',
  transitionTimingFunction: 'ease-out',
};

const styles = StyleSheet.create({
  area: { width: looks.width, height: looks.height, justifyContent: 'center' },
  moving: transition,
  disabled: { opacity: 0.5 },
  track: { height: looks.track, borderRadius: looks.track / 2 },
  thumb: {
    position: 'absolute',
    left: looks.inset,
    width: looks.thumb,
    height: looks.thumb,
    borderRadius: looks.thumb / 2,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
