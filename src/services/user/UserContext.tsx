/*
 * Runs `useUserState` for the whole tree and shares its result through context, under a key that
 * depends on whether a user is signed in.
 */
import { createContext, useContext, type PropsWithChildren } from 'react';
import { useAuthState } from './useAuthState';
import { useUserState } from './useUserState';

type UserContextValue = ReturnType<typeof useUserState>;

const UserContext = createContext<UserContextValue | undefined>(undefined);

/** Signing in or out remounts all children, so that no screen keeps state from the previous user. */
export function UserContextProvider({ children }: PropsWithChildren) {
  const session = useAuthState() ? 'signed in' : 'signed out';
  return <SessionProvider key={session}>{children}</SessionProvider>;
}

/**
 * A component of its own below the key, so the hooks in `useUserState` start afresh together with
 * the children.
 */
const SessionProvider = ({ children }: PropsWithChildren) => (
  <UserContext value={useUserState()}>{children}</UserContext>
);

export function useUserContext(): UserContextValue {
  const value = useContext(UserContext);
  // A real value is an object and so truthy; only the default `undefined` ends up here.
  if (!value) throw new Error('useUserContext must be used inside an UserContextProvider');
  return value;
}
