import { ScrollView } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionSheetButton, Icon, LoadingOverlayStore, MenuListItem, Switch, useActionSheet } from '@/modules/common';
import { Authentication } from '@/services/authentication/Authentication';
import { useColorSchemeStore } from '@/theme/ColorSchemeStore';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export default function SettingsView() {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.rows}>
      <DarkModeRow />
      <LogOutRow />
    </ScrollView>
  );
}

function DarkModeRow() {
  const { t } = useTranslation();
  const { colorScheme, setColorScheme } = useColorSchemeStore();
  const label = t('Settings:displayGroup.darkMode');
  const isDark = colorScheme === 'dark';
  const toggle = () => setColorScheme(isDark ? 'light' : 'dark');
  return (
    <MenuListItem
      label={label}
      leftIcon={<Icon name="moon" />}
      hint={<Switch accessibilityLabel={label} value={isDark} onValueChange={toggle} />}
    />
  );
}

function LogOutRow() {
  const { t } = useTranslation();
  const { showActionSheet } = useActionSheet({
    headerText: t('Settings:logoutConfirm'),
    onCancel: (close) => close(),
    children: (close) => (
      <ActionSheetButton
        buttonText={t('Global:logout')}
        icon={<Icon name="logOut" />}
        onPress={() => {
          close();
          void logOut();
        }}
      />
    ),
  });
  return (
    <MenuListItem
      label={t('Global:logout')}
      leftIcon={<Icon name="logOut" />}
      hasBorder={false}
      onPress={showActionSheet}
    />
  );
}

async function logOut(): Promise<void> {
  LoadingOverlayStore.getState().displayLoading();
  await Authentication.logout({ cancellable: true });
  LoadingOverlayStore.getState().hideLoading();
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.background },
  rows: {
    margin: Spacing.MD,
    borderRadius: BorderRadiuses.MD,
    overflow: 'hidden',
    backgroundColor: ThemedColors.container,
  },
});
