import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, ScreenFrame } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useArchiveInactiveLinks } from './useArchiveInactiveLinks';

export default function ArchiveSettingsView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const archiveInactiveLinks = useArchiveInactiveLinks();

  return (
    <ScreenFrame style={styles.screen} contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('Settings:archiveSettingsScreen.headerTitle')}
      </Text>
      <Text style={styles.description}>{t('Settings:archiveSettingsScreen.description')}</Text>
      <Button
        fullWidth
        title={t('Settings:archiveSettingsScreen.buttonTitle')}
        onPress={() => void archiveInactiveLinks()}
      />
    </ScreenFrame>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  content: { gap: Spacing.MD, padding: Spacing.MD },
  title: ThemedFonts.SubH1,
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});
