/*
 * Puts the Google Analytics and UTM settings together in one modal. `SettingsPage` is given the
 * form as a component and supplies its props, which both settings receive unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { ModalScreen } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { SettingsPage, type SettingsFormProps } from '../page/SettingsPage';
import { GoogleAnalyticsSetting } from './GoogleAnalyticsSetting';
import { UtmParametersSetting } from './UtmParametersSetting';

/** Has Google Analytics count the page's visitors, and where they go. */
export default function GoogleAnalyticsIntegrationView() {
  return (
    <ModalScreen title="Settings:analyticsIntegrations.googleSettings.header" headerStyles={styles.header}>
      <SettingsPage Form={GoogleForms} />
    </ModalScreen>
  );
}

/**
 * Declared outside the view so that it stays the same component between renders. One created
 * inside would be new each time, and React would remount both forms and drop their state.
 */
const GoogleForms = (props: SettingsFormProps) => (
  <View style={styles.groups}>
    <GoogleAnalyticsSetting {...props} />
    <UtmParametersSetting {...props} />
  </View>
);

const styles = StyleSheet.create({ header: { borderBottomWidth: 0 }, groups: { gap: Spacing.XL } });
