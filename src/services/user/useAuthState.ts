import { useSyncExternalStore } from 'react';
import { Authentication } from '../authentication/Authentication';

/** Whether a user is signed in. A token refresh doesn't cause a re-render. */
export const useAuthState = (): boolean =>
  useSyncExternalStore(Authentication.onAuthStateChange, Authentication.isAuthenticated);
