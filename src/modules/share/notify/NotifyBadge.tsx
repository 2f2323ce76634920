/*
 * Draws a bell in a filled circle with a wider halo, and adds a check mark in the corner once
 * `isSent` is true. Without the prop, the plain bell is shown.
 */
import { View } from 'react-native';
import { Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function NotifyBadge({ isSent = false }: { isSent?: boolean }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={[styles.circle, styles.halo]}>
      <View style={[styles.circle, styles.badge]}>
        <Icon name="bell" size={36} strokeWidth={1.75} color={ThemedColors.iconOnBackground} />
      </View>
      {isSent && (
        <View testID="sent-mark" style={[styles.circle, styles.sentMark]}>
          <Icon name="check" size={16} strokeWidth={3.5} color={ThemedColors.container} />
        </View>
      )}
    </View>
  );
}

/**
 * The halo is 112 wide and the badge 80, which leaves a ring of 16 on each side. The mark's border
 * takes 3 from each side of its 36, so 30 remain for the check of 16.
 */
const themedStyles = ThemedStyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: BorderRadiuses.XXL },
  halo: { width: 112, height: 112, backgroundColor: ThemedColors.sectionStyleFill },
  badge: { width: 80, height: 80, backgroundColor: ThemedColors.primary },
  sentMark: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    width: 36,
    height: 36,
    borderWidth: 3,
    borderColor: ThemedColors.container,
    backgroundColor: ThemedColors.success,
  },
});
