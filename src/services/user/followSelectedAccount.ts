import type { ApolloClient } from '@apollo/client';
import { Toast } from '@/core/handles/toast';
import { selectedAccountId } from '@/core/user/selectedAccount';
import { getUsernameFromUser } from '@/core/user/User';
import { UserStore } from '@/core/user/UserStore';
import { i18nInstance } from '@/i18n/language';
import { fetchQuery } from '../graphql/refetch';
import { userRequest } from './refetchUser';

/**
 * Asks the service which account is selected. If it is another, it moves the app there and says so. Otherwise it changes
 * nothing, so a late response can't undo a newer change to the user's record.
 */
export async function followSelectedAccount(client: ApolloClient): Promise<void> {
  const data = await fetchQuery(client, userRequest, new AbortController().signal);
  if (!data.currentUser || data.currentUser.selectedAccount?.id === selectedAccountId()) return;
  // In this order, because a change of account empties the cache.
  UserStore.getState().setUser(data.currentUser);
  client.writeQuery({ ...userRequest, data });
  const { t } = i18nInstance;
  const username = getUsernameFromUser(data.currentUser) || t('Settings:AccountSwitcher.unknownUser');
  Toast.show({ type: 'info', title: t('Settings:AccountSwitcher.switchedTo', { username }) });
}
