/*
 * Draws a minus sign in a filled circle and, on a press, gives light haptic feedback before it
 * calls `onPress`. Removing the item is left to the caller.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * `title` is not drawn. It only completes the spoken label, so that a screen reader can tell the
 * button of one row from that of the next.
 */
type Props = { title: string; onPress: () => void };

/** A round red button with a minus sign, at the start of a row. */
export function ContentDeleteButton({ title, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <TouchableOpacity
      role="button"
      aria-label={t('Global:deleteSomething', { deleteText: title })}
      {...hitSlopProps(10)}
      onPress={() => {
        Haptics.light();
        onPress();
      }}
      style={styles.circle}
    >
      <View style={styles.minus} />
    </TouchableOpacity>
  );
}

/**
 * The circle is 24 points wide, small for a finger, so `hitSlopProps(10)` above enlarges the area
 * that takes the press.
 */
const themedStyles = ThemedStyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: BorderRadiuses.LG,
    backgroundColor: ThemedColors.error,
  },
  minus: { width: 12, height: 2, backgroundColor: ThemedColors.iconOnBackground },
});
