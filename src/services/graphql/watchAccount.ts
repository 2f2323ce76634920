import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { AuthTokenStore } from '../authentication/AuthTokenStore';

/** Returns a function that says whether another account has been selected since this call, or the session has ended. */
export function watchAccount(): () => boolean {
  const account = selectedAccountUuid();
  const session = AuthTokenStore.session();
  return () => selectedAccountUuid() !== account || AuthTokenStore.session() !== session;
}
