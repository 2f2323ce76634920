/*
 * Draws a dot of 6 by 6 that is moved out by 5 at the top and right, so it overlaps its parent's
 * corner by 1 each way. Its absolute position keeps it from affecting the icon's layout.
 */
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** A dot on a tab's icon that signals new content. */
export function TabBarBadge() {
  const styles = useThemedStyleSheet(themedStyles);
  return <View testID="tab-bar-badge" style={styles.dot} />;
}

const themedStyles = ThemedStyleSheet.create({
  dot: {
    position: 'absolute',
    top: -5,
    right: -5,
    width: 6,
    height: 6,
    borderRadius: BorderRadiuses.XS,
    backgroundColor: ThemedColors.tabBarBadging,
  },
});
