import { useSyncExternalStore } from 'react';
import { Authentication } from '../authentication/Authentication';

/** Whether somebody is signed in. A refreshed token changes nothing. */
export const useAuthState = (): boolean =>
  useSyncExternalStore(Authentication.onAuthStateChange, Authentication.isAuthenticated);
