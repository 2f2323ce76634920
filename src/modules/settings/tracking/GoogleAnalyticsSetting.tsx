/*
 * Edits the Google Analytics ID in one text field, by typing or by pasting from the clipboard.
 * Both ways lead into `useTextField`, which is given the stored ID, a pattern check and a
 * mutation, and a save that succeeds is confirmed by a toast.
 */
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/core/handles/toast';
import { useTranslation } from '@/i18n/useTranslation';
import { ClipboardButton, FloatingInput, useTextField } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import type { SettingsFormProps } from '../page/SettingsPage';
import { SubHeader } from './SubHeader';
import { validateTracking } from './trackingValues';

export function GoogleAnalyticsSetting({ settings, mutateAccount }: SettingsFormProps) {
  const { t } = useTranslation();
  const { field, paste } = useTextField({
    saved: settings.googleAnalyticsId,
    // `reportSuccess` is a const declared further down. That works because the arrow reads it only
    // when a save runs, after the render has initialised it.
    save: (text) => mutateAccount({ google_analytics_id: text }, { onSaved: reportSuccess }),
    // An empty text matches the pattern, so the ID can be removed, while 'G-1234567' gets a
    // message instead of being saved.
    validate: (text) => validateTracking('googleAnalyticsId', text),
    hasOwnQueue: true,
  });
  const reportSuccess = () =>
    Toast.show({ type: 'success', title: t('Settings:analyticsIntegrations.googleSettings.successMessage') });

  return (
    <View style={styles.group}>
      <SubHeader
        title={t('Settings:analyticsIntegrations.googleSettings.title')}
        helpLink={t('Settings:analyticsIntegrations.googleSettings.googleAnalyticsHelp')}
      />
      <View>
        <FloatingInput
          {...field}
          label={t('Settings:analyticsIntegrations.googleSettings.googleAnalytics')}
          placeholder={t('Settings:analyticsIntegrations.googleSettings.googleAnalyticsPlaceholder')}
          autoCapitalize="none"
        />
        <ClipboardButton buttonType="link" onFetchCopiedText={paste} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ group: { gap: Spacing.SM } });
