import type { ComponentProps } from 'react';
import { Pressable } from '@/platform/Pressable';
import { hasRipple } from '@/platform/ripple';
import { Colors } from '@/theme/Colors';

const ripple = { color: Colors.BgGrey };

/** Rows fill their container, which would clip a browser's focus ring if it were outside them. */
const insetFocusRing = { outlineOffset: -2 };

/**
 * A Pressable with the platform's press feedback. A `backgroundColor` in `style` hides the highlight, but not the
 * ripple.
 */
export function PressableHighlight({ style, ...others }: ComponentProps<typeof Pressable>) {
  return (
    <Pressable
      role="button"
      android_ripple={hasRipple ? ripple : undefined}
      {...others}
      style={(state) => [
        insetFocusRing,
        !hasRipple && { backgroundColor: state.pressed ? Colors.BlackTransparent10 : Colors.Transparent },
        typeof style === 'function' ? style(state) : style,
      ]}
    />
  );
}
