import { GetUserDocument } from '@/api/generated/operations';
import { Toast } from '@/core/handles/toast';
import { getUsernameFromUser } from '@/core/user/User';
import { UserStore } from '@/core/user/UserStore';
import { i18nInstance } from '@/i18n/language';
import { platform } from '@/platform/device';
import { fetchQuery, type Refetch } from '../graphql/refetch';

export const userRequest = { query: GetUserDocument, variables: { platform } };

/**
 * For changes that the user's record shows too, such as a page's title. If another account has been selected, it moves the
 * app there and says so.
 */
export const refetchUser: Refetch = async (client, signal) => {
  const data = await fetchQuery(client, { ...userRequest, namesAccount: true }, signal);
  const { user: previous, setUser } = UserStore.getState();
  const user = data.currentUser;
  const hasAccountChanged = previous && user && previous.selectedAccount?.id !== user.selectedAccount?.id;
  // In this order, because a change of account empties the cache.
  if (hasAccountChanged) setUser(user);
  // Without `overwrite`, unlike other refetches: it would drop the social icons' fields that `GetUser` doesn't select.
  client.writeQuery({ ...userRequest, data });
  if (!hasAccountChanged || !user.selectedAccount) return;
  const { t } = i18nInstance;
  const username = getUsernameFromUser(user) || t('Settings:AccountSwitcher.unknownUser');
  Toast.show({ type: 'info', title: t('Settings:AccountSwitcher.switchedTo', { username }) });
};
