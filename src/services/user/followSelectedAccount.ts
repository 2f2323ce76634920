import type { ApolloClient } from '@apollo/client';
import { UserStore } from '@/core/user/UserStore';
import { fetchQuery } from '../graphql/refetch';
import { userRequest } from './refetchUser';

export const selectedAccountId = () => UserStore.getState().user?.selectedAccount?.id;

/**
 * Asks the service which account is selected, and moves the app there if it is another. Otherwise it changes nothing, so
 * a late response can't undo a newer change to the user's record.
 */
export async function followSelectedAccount(client: ApolloClient): Promise<void> {
  const data = await fetchQuery(client, userRequest, new AbortController().signal);
  if (!data.currentUser || data.currentUser.selectedAccount?.id === selectedAccountId()) return;
  // In this order, because a change of account empties the cache.
  UserStore.getState().setUser(data.currentUser);
  client.writeQuery({ ...userRequest, data });
}
