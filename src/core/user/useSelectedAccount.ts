import { useUserStore } from './UserStore';

/** The selected account's identifiers as operations take them: empty or 0 if there is none. */
export function useSelectedAccount() {
  const account = useUserStore(({ user }) => user?.selectedAccount);
  return { accountId: account?.id ?? 0, accountUuid: account?.uuid ?? '', username: account?.username ?? '' };
}
