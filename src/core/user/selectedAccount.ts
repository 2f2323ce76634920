import { UserStore } from './UserStore';

export const selectedAccountId = (): number | undefined => UserStore.getState().user?.selectedAccount?.id;

/** For requests about the selected account. Read it when the user acts, not when the response arrives. */
export const selectedAccountUuid = (): string => UserStore.getState().user?.selectedAccount?.uuid ?? '';
