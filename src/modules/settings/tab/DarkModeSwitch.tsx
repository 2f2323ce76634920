/*
 * Connects a switch to the app's colour scheme store, which holds the only copy of the setting.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Switch } from '@/modules/common';
import { useColorSchemeStore } from '@/theme/ColorSchemeStore';
import { Spacing } from '@/theme/Sizes';

export function DarkModeSwitch() {
  const { t } = useTranslation();
  // The switch is on for exactly 'dark'. Using it stores either 'dark' or 'light', and the new
  // store value then moves the switch.
  const { colorScheme, setColorScheme } = useColorSchemeStore();
  return (
    <Switch
      aria-label={t('Settings:displayGroup.darkMode')}
      value={colorScheme === 'dark'}
      onValueChange={(isDark) => setColorScheme(isDark ? 'dark' : 'light')}
      style={styles.switch}
    />
  );
}

// Keeps the row as high as the others.
const styles = StyleSheet.create({ switch: { marginVertical: -Spacing.XS } });
