/*
 * Shows placeholder rows, each a picture block beside two text bars, and fades them with
 * Reanimated's CSS animations. All rows run the same keyframes and differ only in their delay, so
 * the fade travels down the list. With reduced motion there is no animation, and the rows stay at
 * full opacity.
 */
import { View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * Each number is both the key and the factor for the delay: the rows start after 0, 160, 320 and
 * 480 ms.
 */
const rows = [0, 1, 2, 3];
/**
 * Only one direction is given, because the animation alternates: 640 ms down to 0.25, then 640 ms
 * back up, with no jump in between.
 */
const fade = { from: { opacity: 1 }, to: { opacity: 0.25 } };

/** A skeleton list whose rows fade one after another. */
export function FadingListView() {
  const styles = useThemedStyleSheet(themedStyles);
  const reduceMotion = useReducedMotion();
  return (
    <View style={styles.list}>
      {rows.map((row) => (
        <Animated.View
          key={row}
          style={[
            styles.row,
            {
              animationName: reduceMotion ? 'none' : fade,
              animationDelay: row * 160,
              animationDuration: 640,
              animationDirection: 'alternate',
              animationIterationCount: 'infinite',
              animationTimingFunction: 'ease-in-out',
            },
          ]}
        >
          <View style={styles.picture} />
          <View style={styles.texts}>
            <View style={styles.title} />
            <View style={styles.subTitle} />
          </View>
        </Animated.View>
      ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  list: { width: 250, gap: Spacing.MD },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD },
  picture: { width: 44, height: 44, borderRadius: BorderRadiuses.SSM, backgroundColor: ThemedColors.midGrey },
  texts: { flex: 1, gap: Spacing.SM },
  title: { width: '85%', height: 12, borderRadius: BorderRadiuses.SM, backgroundColor: ThemedColors.midGrey },
  subTitle: { width: '55%', height: 10, borderRadius: BorderRadiuses.SM, backgroundColor: ThemedColors.midGrey },
});
