import { UserStore } from './UserStore';

/** For requests about the selected account. Read it when the user acts, not when the response arrives. */
export const selectedAccountUuid = (): string => UserStore.getState().user?.selectedAccount?.uuid ?? '';
