/*
 * Draws the settings tab: the account card, the groups that `visibleGroups` lets through, and the
 * version text. One `access` value decides both which groups appear and what a pull to refresh
 * reads again. One `actions` object goes to every group, so the rows can stay plain data and still
 * navigate, reset the password or log out. Settings that were already loaded are read again when
 * the tab mounts, apart from what the tab draws.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLogger } from '@/core/monitoring/Logger';
import { useUserStore } from '@/core/user/UserStore';
import { LoadingView, RefreshControl, ScreenFrame, usePressHoldOnChange } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useSettings } from '../page/useSettings';
import { usePasswordReset } from '../user/usePasswordReset';
import { AccountCard } from './AccountCard';
import { AppVersionText } from './AppVersionText';
import { DeleteAccountButton } from './DeleteAccountButton';
import { SettingsGroup } from './SettingsGroup';
import { visibleGroups } from './settingsGroups';
import { useLogOut } from './useLogOut';
import { useRefresh } from './useRefresh';
import { useSettingsAccess } from './useSettingsAccess';

export default function SettingsView() {
  const styles = useThemedStyleSheet(themedStyles);
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const user = useUserStore((state) => state.user);
  const { handlePasswordReset: resetPassword } = usePasswordReset();
  // `useLogOut` is a hook, so it is called on every render. What the row gets is the function it
  // returns.
  const actions = { navigate, resetPassword, logOut: useLogOut() };
  const access = useSettingsAccess();
  const pull = useRefresh(access);
  usePreloadedSettings();
  // The shop group is missing without a wallet, so the count used below goes from undefined to 1
  // for the wallet row alone, and to 3 once there is a store.
  const groups = visibleGroups(access);
  // `SocialIntegrationCards` come late too, and see to it themselves.
  usePressHoldOnChange(groups.find(({ id }) => id === 'shop')?.items.length);

  // Has to stay below the hooks, as React needs the same ones in the same order on every render.
  if (!user) return <LoadingView loaderType="loadingCorva" />;
  return (
    <ScreenFrame
      testID="settings"
      style={styles.screen}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl {...pull} />}
    >
      <AccountCard />
      {groups.map((group) => (
        <SettingsGroup key={group.id} group={group} actions={actions} />
      ))}
      {user.isAccountOwner && <DeleteAccountButton />}
      <AppVersionText />
    </ScreenFrame>
  );
}

/** Loads the settings, or reloads older ones, so that their screens open with current values. */
function usePreloadedSettings(): void {
  const logger = useLogger();
  const { settings, refetchSettings } = useSettings();
  // Keeps the answer of the first render. Settings that arrive later leave it false, so a first
  // load is not followed by a second one.
  const [isOlder] = useState(settings !== undefined);
  useEffect(() => {
    // Nothing awaits this promise, so a failure is caught here and only logged.
    if (isOlder) refetchSettings().catch((error: unknown) => logger.error('refetchSettings', error));
  }, [isOlder, refetchSettings, logger]);
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.background },
  content: { padding: Spacing.MD },
});
