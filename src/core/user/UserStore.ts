import { createStore } from 'zustand';
import { accountChanged } from '../session/events';
import { hookFor } from '../stores';
import { hasAccount, type User } from './User';
import { UserStateEvents } from './UserStateEvents';

type UserState = {
  user: User | null;
  isAccountAvailable: boolean;
  /** Only `src/services/user` calls this, when the auth state or the user's record changes. */
  setUser: (user?: User | null) => void;
};

/** The signed-in user and the selected account. `user` is null until the record has loaded. */
export const UserStore = createStore<UserState>((set, get) => ({
  user: null,
  isAccountAvailable: false,
  setUser(user = null) {
    emitChanges(get().user, user);
    set({ user, isAccountAvailable: Boolean(user?.selectedAccount) });
  },
}));

/** Runs before the store updates, so that the previous user's data is cleared before the new user renders. */
function emitChanges(previous: User | null, next: User | null): void {
  if (next && !previous) void UserStateEvents.onUserSignedIn.emit(next);
  if (previous && !next) void UserStateEvents.onUserSignedOut.emit();
  const isSameAccount = previous?.selectedAccount?.uuid === next?.selectedAccount?.uuid;
  // A user's first account replaces none.
  if (next && hasAccount(previous) && !isSameAccount) void accountChanged.emit();
}

export const useUserStore = hookFor(UserStore);
