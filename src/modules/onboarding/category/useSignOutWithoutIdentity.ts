import { useEffect } from 'react';
import { DataDog } from '@/core/monitoring/DataDog';
import { useUserStore } from '@/core/user/UserStore';
import { Authentication } from '@/services/authentication/Authentication';
import { defaultErrorHandler } from '@/services/http/errorToasts';

/** No account can be created for a user with neither a username nor an email address. Returns whether that is so. */
export function useSignOutWithoutIdentity(): boolean {
  const uuid = useUserStore(({ user }) => user?.uuid);
  const hasIdentity = useUserStore(({ user }) => Boolean(user?.username || user?.email));
  const mustSignOut = uuid !== undefined && !hasIdentity;

  useEffect(() => {
    if (!mustSignOut) return;
    DataDog.log.error(`Logging out user without username & email, ${uuid}`);
    void Authentication.logout().then(() => defaultErrorHandler());
  }, [mustSignOut, uuid]);

  return mustSignOut;
}
