import { UserStore } from '@/core/user/UserStore';
import { AuthTokenStore } from '../authentication/AuthTokenStore';

const selectedAccount = () => UserStore.getState().user?.selectedAccount?.uuid;

/** Returns a function that says whether another account has been selected since this call, or the session has ended. */
export function watchAccount(): () => boolean {
  const account = selectedAccount();
  const session = AuthTokenStore.session();
  return () => selectedAccount() !== account || AuthTokenStore.session() !== session;
}
