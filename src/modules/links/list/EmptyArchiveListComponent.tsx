/*
 * Fills an archive without links with a large icon and a message below it, both centred in the
 * space that the list leaves.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function EmptyArchiveListComponent() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.area}>
      <Icon name="archive" size={80} strokeWidth={1.25} color={ThemedColors.iconLinkEditorDefault} />
      <Text style={styles.text}>{t('LinkArchive:emptyView.message')}</Text>
    </View>
  );
}

/**
 * `flexGrow` stretches the area to the free height but keeps the content's own height as its
 * starting point, so enlarged text makes it taller instead of being squeezed.
 */
const themedStyles = ThemedStyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.MD, padding: Spacing.L },
  text: { ...ThemedFonts.P1, color: ThemedColors.textSecondary, textAlign: 'center' },
});
