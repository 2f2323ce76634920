/*
 * Draws a themed circle with an icon and, if there is a press handler, wraps it in a labelled
 * touchable with a larger touch area.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { hitSlopProps } from '@/platform/hitSlop';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../icons/Icon';

type Props = {
  /** Leave it out inside a `PopupMenu`, which is the button then. */
  onPress?: () => void;
  widthHeight?: number;
};

/** A round "more" button. */
export function EllipsisButton({ onPress, widthHeight = 36 }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Half the side as radius gives a circle at any size, such as 18 for 36.
  const circle = (
    <View style={[styles.circle, { width: widthHeight, height: widthHeight, borderRadius: widthHeight / 2 }]}>
      <Icon name="more" size={20} color={ThemedColors.iconDefault} />
    </View>
  );
  if (!onPress) return circle;
  // The slop fills the circle up to 44 points: at the default 36 it is (44 - 36) / 2 = 4 per side,
  // and above 44 it is clamped to 0.
  return (
    <TouchableOpacity
      role="button"
      aria-label={t('Global:more')}
      {...hitSlopProps(Math.max(0, (44 - widthHeight) / 2))}
      onPress={onPress}
    >
      {circle}
    </TouchableOpacity>
  );
}

const themedStyles = ThemedStyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', backgroundColor: ThemedColors.formFieldsDefault },
});
