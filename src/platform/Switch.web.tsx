/*
 * Draws a switch from a pressable area, a track and a thumb laid over it, in the sizes and colours
 * of the chosen platform. It keeps no state: a press only reports the opposite of `value`, and the
 * thumb moves once the parent passes the new value back.
 */
import { Pressable, StyleSheet, View, type SwitchProps } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { platform } from './device';
import { hitSlopProps } from './hitSlop';

/** Sizes (in points) and colours of each platform's native switch. */
const metrics = {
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

/** Browsers have no native switch, so this one is styled like that of the simulated platform. */
export function Switch({
  value = false,
  onValueChange,
  disabled = false,
  trackColor,
  thumbColor,
  style,
  ...props
}: SwitchProps) {
  // With reduced motion there is no transition, so thumb and colour jump to their new state.
  const motion = useReducedMotion() ? undefined : styles.moving;
  // A caller may set the colour of one state only; the other then falls back to the platform's
  // own.
  const track = (value ? trackColor?.true : trackColor?.false) ?? (value ? metrics.on : metrics.off);
  // The inset counts at both ends: 51 - 27 - 2 * 2 = 20 on iOS, 40 - 22 - 0 = 18 on Android.
  const thumbTravel = metrics.width - metrics.thumb - 2 * metrics.inset;
  return (
    <Pressable
      role="switch"
      aria-checked={value}
      aria-label={props['aria-label']}
      testID={props.testID}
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
          { backgroundColor: thumbColor ?? metrics.thumbColor, transform: [{ translateX: value ? thumbTravel : 0 }] },
        ]}
      />
    </Pressable>
  );
}

/** Typed as `object` because React Native's style types lack these CSS properties. */
const transition: object = {
  transitionProperty: 'background-color, transform',
  transitionDuration: '180ms',
  transitionTimingFunction: 'ease-out',
};

/**
 * The area centres the track, which on Android is lower than the thumb: 16 of 28 points, leaving 6
 * above and below.
 */
const styles = StyleSheet.create({
  area: { width: metrics.width, height: metrics.height, justifyContent: 'center' },
  moving: transition,
  disabled: { opacity: 0.5 },
  track: { height: metrics.track, borderRadius: metrics.track / 2 },
  thumb: {
    position: 'absolute',
    left: metrics.inset,
    width: metrics.thumb,
    height: metrics.thumb,
    borderRadius: metrics.thumb / 2,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
