/*
 * Edits the UTM settings: a switch in the heading turns them on, and two text fields below it hold
 * the medium and the source. The switch and both fields save separately, each through its own hook
 * and with a mutation that names one value. The fields are rendered inside a collapsible that
 * follows the value of the switch.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Collapsible, FloatingInput, useChoice, useTextField } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { SettingsFormProps } from '../page/SettingsPage';
import { SubHeader } from './SubHeader';
import { validateTracking } from './trackingValues';

/** Parameters that the service adds to the URLs of the page's links. */
export function UtmParametersSetting({ settings, mutateAccount }: SettingsFormProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const activation = useChoice({
    saved: settings.utmParameter?.isActive ?? false,
    // Names only the flag. The request carries medium and source too, as they are stored when it
    // is sent. Copies taken from this render could be older than a change that still waits its
    // turn.
    save: (isActive) => mutateAccount({ utm_active: isActive }),
    hasOwnQueue: true,
  });
  return (
    <View>
      <SubHeader
        title={t('Settings:analyticsIntegrations.utmParameterSettings.title')}
        helpLink={t('Settings:analyticsIntegrations.utmParameterSettings.utmParametersHelp')}
        choice={activation}
      />
      <Text style={styles.description}>
        {t('Settings:analyticsIntegrations.utmParameterSettings.utmParameterText')}
      </Text>
      <Collapsible isOpen={activation.value}>
        <UtmFields settings={settings} mutateAccount={mutateAccount} />
      </Collapsible>
    </View>
  );
}

/** Unmounted with the switch off, which saves what was being typed. */
function UtmFields({ settings: { utmParameter }, mutateAccount }: SettingsFormProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Medium and source are saved apart, so a medium that the service refuses doesn't hold back a
  // new source.
  const medium = useTextField({
    saved: utmParameter?.medium,
    save: (text) => mutateAccount({ utm_medium: text }),
    // Emptying the field shows a message and sends nothing, so the stored medium stays as it was.
    validate: (text) => validateTracking('utmMedium', text),
    hasOwnQueue: true,
  });
  const source = useTextField({
    saved: utmParameter?.source,
    save: (text) => mutateAccount({ utm_source: text }),
    validate: (text) => validateTracking('utmSource', text),
    hasOwnQueue: true,
  });
  return (
    <View style={styles.fields}>
      <FloatingInput
        {...medium.field}
        label={t('Settings:analyticsIntegrations.utmParameterSettings.utmMedium')}
        placeholder={t('Settings:analyticsIntegrations.utmParameterSettings.utmMediumPlaceholder')}
        autoCapitalize="none"
      />
      <FloatingInput
        {...source.field}
        label={t('Settings:analyticsIntegrations.utmParameterSettings.utmSource')}
        placeholder={t('Settings:analyticsIntegrations.utmParameterSettings.utmSourcePlaceholder')}
        autoCapitalize="none"
      />
    </View>
  );
}

/**
 * The space above the fields is part of their own style, so it goes away together with them.
 */
const themedStyles = ThemedStyleSheet.create({
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  fields: { gap: Spacing.MD, paddingTop: Spacing.MD },
});
