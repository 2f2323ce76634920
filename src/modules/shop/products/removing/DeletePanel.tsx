/*
 * Draws the red delete button that a swiped row uncovers. It only reports the press; the list that
 * shows it decides what is removed.
 */
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * Passed to `SwipeRow` as the width of its actions. The panel itself sets no width and fills the
 * space it gets, so this number alone decides how wide it is.
 */
export const deletePanelWidth = 88;

type Props = { title: string; onPress: () => void };

/** The button behind a product's row. */
export function DeletePanel({ title, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <TouchableOpacity
      role="button"
      aria-label={`${t('Global:delete')}: ${title}`}
      onPress={onPress}
      style={styles.panel}
    >
      <Text numberOfLines={1} style={styles.text}>
        {t('Global:delete')}
      </Text>
    </TouchableOpacity>
  );
}

const themedStyles = ThemedStyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.SM,
    backgroundColor: ThemedColors.error,
  },
  text: { ...ThemedFonts.P2, color: ThemedColors.textOnLightContainer },
});
