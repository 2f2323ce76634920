import { UserStore } from '@/core/user/UserStore';

const selectedAccount = () => UserStore.getState().user?.selectedAccount?.uuid;

/** Gives a function that tells whether the account that is selected now has been left by then. */
export function watchAccount(): () => boolean {
  const account = selectedAccount();
  return () => selectedAccount() !== account;
}
