/*
 * Offers a button that archives all inactive links of the page and reports the result in a toast.
 * The work itself is done by useArchiveInactiveLinks; this screen adds the loading overlay, the
 * messages and the crash report.
 */
import { Text } from 'react-native';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, ScreenFrame, Toast, withLoadingOverlay } from '@/modules/common';
import { useArchiveInactiveLinks } from '@/modules/links/shared/changes/useArchiveInactiveLinks';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export default function ArchiveSettingsView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const archiveInactiveLinks = useArchiveInactiveLinks();

  // Failure and success arrive in different ways: an error comes through the callback, success as
  // the returned value.
  async function archive() {
    // The callback records the error for monitoring and tells the user. It doesn't throw, so
    // archive carries on to the check below.
    const isArchived = await archiveInactiveLinks((error) => {
      CrashReporting.captureError(error);
      Toast.show({ type: 'error', title: t('Settings:archiveSettingsScreen.errorTitle'), timeToDismiss: 3000 });
    });
    // Without this check, a failed attempt would be followed by a success message as well.
    if (isArchived)
      Toast.show({ type: 'success', title: t('Settings:archiveSettingsScreen.successTitle'), timeToDismiss: 3000 });
  }

  // The overlay wraps the whole of archive, from the request to its toast. The promise is dropped
  // on purpose, since onPress has no use for it.
  return (
    <ScreenFrame style={styles.screen} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        {t('Settings:archiveSettingsScreen.headerTitle')}
      </Text>
      <Text style={styles.description}>{t('Settings:archiveSettingsScreen.description')}</Text>
      <Button
        fullWidth
        title={t('Settings:archiveSettingsScreen.buttonTitle')}
        onPress={() => void withLoadingOverlay(archive)}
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
