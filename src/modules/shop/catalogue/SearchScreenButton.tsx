/*
 * Draws a search icon and the search field's placeholder as one button that leads to the search
 * screen. It holds no query and passes none on, so typing starts on the screen it opens. The
 * catalogue puts it in place of its own input when navigation to that screen is enabled.
 */
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/** Looks like a `SearchInput`, and opens the screen that has one. */
export function SearchScreenButton() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Pressable role="button" onPress={() => navigateTo(RootRoutes.ShopSearchScreen)} style={styles.field}>
      <Icon name="search" size={16} />
      <Text numberOfLines={1} style={styles.text}>
        {t('Shop:catalog.searchMillionsOfProducts')}
      </Text>
    </Pressable>
  );
}

/**
 * The text takes the rest of the row, and with one line allowed, a long translation is cut off
 * instead of outgrowing the fixed height.
 */
const themedStyles = ThemedStyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SM,
    height: 48,
    paddingHorizontal: Spacing.MD,
    borderRadius: BorderRadiuses.SM,
    borderWidth: 1,
    borderColor: ThemedColors.selectionDefaultBorder,
    backgroundColor: ThemedColors.container,
  },
  text: { ...ThemedFonts.FieldText, flex: 1, color: ThemedColors.textSecondary },
});
