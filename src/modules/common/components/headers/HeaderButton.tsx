/*
 * The pressable base of the header's buttons, which adds the role, a larger touch area and
 * feedback on press. The caller's remaining props are spread after the defaults.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/theme/Colors';

type Props = {
  children: ReactNode;
  onPress?: () => void;
  'aria-label'?: string;
  testID: string;
  /** Grows the pressable area around the content without moving its neighbours. */
  isPadded?: boolean;
};

const ripple = { color: Colors.BgGrey, borderless: true, foreground: true };

export function HeaderButton({ children, isPadded = true, ...others }: Props) {
  return (
    <Pressable
      role="button"
      {...hitSlopProps(20)}
      android_ripple={ripple}
      {...others}
      style={({ pressed }) => [isPadded && styles.padded, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

/**
 * Padding and margin cancel out: content 24 points wide gets a pressable box of 44 but still takes
 * 24 in the row.
 */
const styles = StyleSheet.create({
  padded: { padding: 10, margin: -10 },
  pressed: { opacity: 0.4 },
});
