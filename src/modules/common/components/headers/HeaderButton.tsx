import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { hitSlopProps } from '@/platform/hitSlop';
import { Colors } from '@/theme/Colors';

type Props = {
  children: ReactNode;
  onPress?: () => void;
  accessibilityLabel?: string;
  testID: string;
  /** Grows the pressable area around the content without moving its neighbours. */
  isRoomy?: boolean;
};

const ripple = { color: Colors.BgGrey, borderless: true, foreground: true };

/** A button in one of the header's slots. */
export function HeaderButton({ children, isRoomy = true, ...others }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      {...hitSlopProps(20)}
      android_ripple={ripple}
      {...others}
      style={({ pressed }) => [isRoomy && styles.roomy, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  roomy: { padding: 10, margin: -10 },
  pressed: { opacity: 0.4 },
});
