import { StyleSheet, View } from 'react-native';
import { ModalScreen, QueryScreen } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { useSettings } from '../page/useSettings';
import { GoogleAnalyticsSetting } from './GoogleAnalyticsSetting';
import { UtmParametersSetting } from './UtmParametersSetting';

/** Has Google Analytics count the page's visitors, and where they go. */
export default function GoogleAnalyticsIntegrationView() {
  const { settings, load, mutateAccount } = useSettings();
  return (
    <ModalScreen title="Settings:analyticsIntegrations.googleSettings.header" headerStyles={styles.header}>
      <QueryScreen load={load}>
        {settings && (
          <View style={styles.groups}>
            <GoogleAnalyticsSetting id={settings.googleAnalyticsId} mutateAccount={mutateAccount} />
            <UtmParametersSetting utm={settings.utmParameter} mutateAccount={mutateAccount} />
          </View>
        )}
      </QueryScreen>
    </ModalScreen>
  );
}

const styles = StyleSheet.create({ header: { borderBottomWidth: 0 }, groups: { gap: Spacing.XL } });
