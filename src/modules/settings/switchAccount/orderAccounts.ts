import type { User } from '@/core/user/User';
import { matchesHandle } from '@/modules/common';

export type UserAccount = NonNullable<NonNullable<User['accounts']>[number]>;

/** The accounts that match the search, the selected one first and the others by username. */
export function orderAccounts({ accounts, selectedAccount }: User, searchTerm: string): UserAccount[] {
  const isSelected = ({ id }: UserAccount) => id === selectedAccount?.id;
  const nameOf = ({ username }: UserAccount) => username ?? '';
  return (accounts ?? [])
    .filter((account) => account !== null)
    .filter((account) => matchesHandle(nameOf(account), searchTerm))
    .sort(
      (one, other) => Number(isSelected(other)) - Number(isSelected(one)) || nameOf(one).localeCompare(nameOf(other)),
    );
}
