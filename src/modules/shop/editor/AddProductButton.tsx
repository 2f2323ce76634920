/*
 * Renders a square with a plus icon and a text beside it, all of it one button that calls onPress.
 * GroupList uses it as the empty component of its list, so it goes away with the first product,
 * and gives it the same handler as the add action of the header.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Takes the place of the first product row. */
export function AddProductButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <TouchableOpacity role="button" onPress={onPress} style={styles.row}>
      <View style={styles.square}>
        <Icon name="add" size={16} />
      </View>
      <Text style={styles.text}>{t('Shop:productsSection.addNoProductsButton')}</Text>
    </TouchableOpacity>
  );
}

/**
 * The text may shrink, so a long translation wraps beside the fixed square instead of running out
 * of the row.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 84,
    height: 84,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: ThemedColors.formFieldsDefault,
  },
  text: { ...ThemedFonts.SubH2, flexShrink: 1 },
});
