/*
 * Moves the signed-in user to another account through the app's own Apollo client. The mutation
 * goes first, then the user query runs again, and the wait ends once `UserStore` holds the chosen
 * account.
 */
import { act, waitFor } from '@testing-library/react-native';
import { GetUserDocument, SwitchAccountDocument } from '@/api/generated/operations';
import { UserStore } from '@/core/user/UserStore';
import { platform } from '@/platform/device';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';

export const selectedAccount = () => UserStore.getState().user?.selectedAccount;

/**
 * `network-only` skips the cached user, so the answer shows what the service holds now.
 */
export const refetchUser = () =>
  act(() =>
    ApolloClientInstance.query({ query: GetUserDocument, variables: { platform }, fetchPolicy: 'network-only' }),
  );

/** Selects another of the signed-in user's accounts, and waits until the app has followed. */
export async function switchAccount() {
  const other = UserStore.getState().user?.accounts?.find((account) => account?.id !== selectedAccount()?.id);
  await act(() => ApolloClientInstance.mutate({ mutation: SwitchAccountDocument, variables: { id: other?.id ?? 0 } }));
  await refetchUser();
  await waitFor(() => expect(selectedAccount()?.id).toBe(other?.id));
}
