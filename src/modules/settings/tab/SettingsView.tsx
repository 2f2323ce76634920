import { useApolloClient } from '@apollo/client/react';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useWarehouseNativeFlag } from '@/core/flags/useFlag';
import { useLogger } from '@/core/monitoring/Logger';
import { useUserStore } from '@/core/user/UserStore';
import { LoadingView, RefreshControl, ScreenFrame, useWaiting } from '@/modules/common';
import { useRefetchEarnings } from '@/modules/earnings/shared/useRefetchEarnings';
import { socialIntegrationQueue } from '@/modules/shop/shared/socialIntegrationQueue';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { selectedAccountId } from '@/services/user/followSelectedAccount';
import { useUserContext } from '@/services/user/UserContext';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useSettings } from '../page/useSettings';
import { usePasswordReset } from '../user/usePasswordReset';
import { AccountCard } from './AccountCard';
import { AppVersionText } from './AppVersionText';
import { DeleteAccountButton } from './DeleteAccountButton';
import { SettingsGroup } from './SettingsGroup';
import { visibleGroups, type SettingsAccess } from './settingsGroups';
import { useLogOut } from './useLogOut';
import { useSettingsAccess } from './useSettingsAccess';

export default function SettingsView() {
  const styles = useThemedStyleSheet(themedStyles);
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const user = useUserStore((state) => state.user);
  const { handlePasswordReset: resetPassword } = usePasswordReset();
  const actions = { navigate, resetPassword, logOut: useLogOut() };
  const access = useSettingsAccess();
  const refreshing = useRefresh(access);
  usePreloadedSettings();

  if (!user) return <LoadingView loaderType="loadingCorva" />;
  return (
    <ScreenFrame
      testID="settings"
      style={styles.screen}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={refreshing.isWaiting} onRefresh={refreshing.run} />}
    >
      <AccountCard />
      {visibleGroups(access).map((group) => (
        <SettingsGroup key={group.id} group={group} actions={actions} />
      ))}
      {user.isAccountOwner && <DeleteAccountButton />}
      <AppVersionText />
    </ScreenFrame>
  );
}

/** Reads again what the tab itself shows. */
function useRefresh({ hasWallet }: SettingsAccess) {
  const client = useApolloClient();
  const { reFetchUser } = useUserContext();
  const refetchEarnings = useRefetchEarnings();
  const managesSocialIntegrations = useWarehouseNativeFlag('mobile_social_management');

  async function refresh() {
    const accountId = selectedAccountId();
    const { data } = await reFetchUser();
    // If another account was selected on the web, everything loads anew by itself.
    if (data?.currentUser?.selectedAccount?.id !== accountId) return;
    await Promise.all([
      hasWallet && refetchEarnings(),
      // Accounts can be connected on the web.
      managesSocialIntegrations && socialIntegrationQueue.refresh(client),
    ]);
  }
  return useWaiting(() => refresh().catch(defaultErrorHandler));
}

/** Loads the settings, or reloads older ones, so that their screens open with current values. */
function usePreloadedSettings(): void {
  const logger = useLogger();
  const { settings, refetchSettings } = useSettings();
  const [isOlder] = useState(settings !== undefined);
  useEffect(() => {
    if (isOlder) refetchSettings().catch((error: unknown) => logger.error('refetchSettings', error));
  }, [isOlder, refetchSettings, logger]);
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.background },
  content: { padding: Spacing.MD },
});
