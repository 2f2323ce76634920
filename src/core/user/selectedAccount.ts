import { UserStore, useUserStore } from './UserStore';

/** For requests about the selected account. Read it when the user acts, not when the response arrives. */
export const selectedAccountUuid = (): string => UserStore.getState().user?.selectedAccount?.uuid ?? '';

/** For queries about the selected account: empty without one. */
export const useSelectedAccountUuid = (): string => useUserStore(({ user }) => user?.selectedAccount?.uuid) ?? '';
