import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Spacing } from '@/theme/Sizes';

type Props = { isOpen: boolean; children: ReactNode };

/** Assumed for the content until its first layout, so that none of it shows early. */
const UNMEASURED_HEIGHT = 10_000;

/** Slides its content open and shut. Closed content is unmounted, out of reach of the keyboard and screen readers. */
export function Collapsible({ isOpen, children }: Props) {
  const [isMounted, setIsMounted] = useState(isOpen);
  const hiddenShare = useSharedValue(isOpen ? 0 : 1);
  const height = useSharedValue(UNMEASURED_HEIGHT);
  if (isOpen && !isMounted) setIsMounted(true);

  useEffect(() => {
    hiddenShare.set(
      withTiming(isOpen ? 0 : 1, { duration: 200 }, (isFinished) => {
        if (!isFinished || isOpen) return;
        height.set(UNMEASURED_HEIGHT);
        scheduleOnRN(setIsMounted, false);
      }),
    );
  }, [isOpen, hiddenShare, height]);

  // A margin instead of a height: open content keeps its natural size, also when an error message appears in it.
  const slide = useAnimatedStyle(() => ({
    marginBottom: -hiddenShare.get() * height.get(),
    opacity: 1 - hiddenShare.get(),
  }));

  if (!isMounted) return null;
  return (
    <View style={styles.clip}>
      <Animated.View
        collapsable={false}
        onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
        style={slide}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Leaves room at the sides for a browser's focus rings.
  clip: { overflow: 'hidden', marginHorizontal: -Spacing.SM, paddingHorizontal: Spacing.SM },
});
