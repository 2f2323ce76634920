import { UserStore } from '@/core/user/UserStore';

const selectedAccount = () => UserStore.getState().user?.selectedAccount?.uuid;

/** Returns a function that says whether the selected account has changed since this call. */
export function watchAccount(): () => boolean {
  const account = selectedAccount();
  return () => selectedAccount() !== account;
}
