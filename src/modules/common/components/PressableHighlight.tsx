import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { hasRipple } from '@/platform/ripple';
import { Colors } from '@/theme/Colors';

const ripple = { color: Colors.BgGrey };

/** Rows fill what holds them, which would cut off a browser's focus ring around them. */
const ringWithin = { outlineOffset: -2 };

/** A pressable surface that answers a touch as the platform does. A background of its own hides all but a ripple. */
export function PressableHighlight({ style, ...others }: ComponentProps<typeof Pressable>) {
  return (
    <Pressable
      accessibilityRole="button"
      android_ripple={hasRipple ? ripple : undefined}
      {...others}
      style={(state) => [
        ringWithin,
        !hasRipple && { backgroundColor: state.pressed ? Colors.BlackTransparent10 : Colors.Transparent },
        typeof style === 'function' ? style(state) : style,
      ]}
    />
  );
}
