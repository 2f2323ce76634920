/*
 * Frames the pixel form in a modal with a help link. The form is mounted only once the settings
 * are there, because it takes the saved id as its starting value, and until then a `QueryScreen`
 * shows the load.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { HelpLink, ModalScreen, QueryScreen } from '@/modules/common';
import { useSettings } from '../page/useSettings';
import { FacebookPixelForm } from './FacebookPixelForm';

/** Connects the page to the creator's Facebook pixel. */
export default function FacebookPixelIntegrationView() {
  const { t } = useTranslation();
  // One call supplies the settings, their load and the mutation to the form. The form is keyed by
  // the settings' id, so settings with another id start a new form, and a typed token or a
  // rejection does not carry over.
  const { settings, load, mutateAccount } = useSettings();
  return (
    <ModalScreen
      title="Settings:analyticsIntegrations.facebookSettings.header"
      closeButtonType="close"
      headerStyles={styles.header}
      rightElement={
        <HelpLink
          size={22}
          href={t('Settings:analyticsIntegrations.facebookSettings.facebookPixelHelp')}
          testID="HeaderHelpLink"
          containerStyles={styles.help}
        />
      }
    >
      {settings ? (
        <FacebookPixelForm
          key={settings.id}
          pixelId={settings.facebookPixelId ?? ''}
          load={load}
          mutateAccount={mutateAccount}
        />
      ) : (
        <QueryScreen load={load} />
      )}
    </ModalScreen>
  );
}

const styles = StyleSheet.create({ header: { borderBottomWidth: 0 }, help: { padding: 0 } });
