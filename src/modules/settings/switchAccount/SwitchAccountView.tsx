/*
 * Shows the accounts in one of two frames, a sheet for a few or a full page with a search field
 * for many, with the same list and footer in both. The list reads the user from the store, has
 * `orderAccounts` filter and sort the accounts, and hands a press on to `useChooseAccount`. The
 * search term lives in the page and reaches the list as a prop; the sheet leaves it empty.
 */
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useUserStore } from '@/core/user/UserStore';
import { useTranslation } from '@/i18n/useTranslation';
import {
  Haptics,
  ModalScreen,
  NoResults,
  ScreenFrame,
  SearchInput,
  SheetScreen,
  useCloseScreen,
} from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Account } from './Account';
import { hasAccountSearch } from './hasAccountSearch';
import { HowToAddAccount } from './HowToAddAccount';
import { orderAccounts } from './orderAccounts';
import { useChooseAccount } from './useChooseAccount';

/** Lists the user's accounts. The chosen one becomes the account that the whole app works on. */
export default function SwitchAccountView() {
  const { t } = useTranslation();
  // The selector yields a boolean, so this view renders again only when the answer changes, not on
  // other changes to the user.
  const hasSearch = useUserStore(({ user }) => hasAccountSearch(user));
  // A press doesn't blur a field on phones. Below, one may hold text that belongs to the account being left.
  useEffect(() => Keyboard.dismiss(), []);

  if (hasSearch) return <SearchPage />;
  return (
    <SheetScreen label={t('Settings:AccountSwitcher.modalTitle')} footer={<HowToAddAccount />}>
      <AccountList />
    </SheetScreen>
  );
}

function SearchPage() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const [searchTerm, setSearchTerm] = useState('');
  return (
    <ModalScreen
      title="Settings:AccountSwitcher.modalTitle"
      closeButtonType="close"
      headerStyles={{ borderBottomWidth: 0 }}
    >
      <ScreenFrame footer={<HowToAddAccount />}>
        <View style={styles.search}>
          <SearchInput label={t('Settings:AccountSwitcher.inputLabel')} value={searchTerm} onChange={setSearchTerm} />
        </View>
        <AccountList searchTerm={searchTerm} />
      </ScreenFrame>
    </ModalScreen>
  );
}

function AccountList({ searchTerm = '' }: { searchTerm?: string }) {
  const user = useUserStore((state) => state.user);
  const close = useCloseScreen();
  const choose = useChooseAccount();
  // A copy of the store's value, taken on the first render. It lets the check mark move at once,
  // while the store still names the old account.
  const [selectedId, setSelectedId] = useState(user?.selectedAccount?.id);
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!user?.accounts) return null;

  // The screen closes before the switch starts, so it doesn't wait for the service. `selectedId`
  // is still the value from the last render here, even after the setter, so the comparison is with
  // the previous choice: pressing the selected account just closes the screen.
  function handlePress(id: number) {
    Haptics.medium();
    close();
    setSelectedId(id);
    if (id !== selectedId) void choose(id);
  }

  // Sorted by the store's selected account, not by `selectedId`, so a press alone doesn't make the
  // rows jump.
  const accounts = orderAccounts(user, searchTerm);
  if (accounts.length === 0) return <NoResults searchTerm={searchTerm} />;
  return (
    <View role="radiogroup">
      {accounts.map(({ id, username, pageTitle, profilePictureUrl, theme, status }) => (
        <Account
          key={id}
          id={id}
          userName={username ?? ''}
          pageTitle={pageTitle ?? ''}
          profilePictureUri={profilePictureUrl ?? ''}
          theme={theme?.key ?? ''}
          isSelected={id === selectedId}
          isPrimary={username === user.username}
          isBanned={status === 'disabled'}
          onPress={handlePress}
        />
      ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({ search: { padding: Spacing.MD, paddingTop: 0 } });
