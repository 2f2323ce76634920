import { createStore } from 'zustand';
import { accountChanged } from '../session/moments';
import { hookFor } from '../stores';
import type { User } from './User';
import { UserStateEvents } from './UserStateEvents';

type UserState = {
  user: User | null;
  isAccountAvailable: boolean;
  /** For the user context only, which follows the sign-in and the user's record. */
  setUser: (user?: User | null) => void;
};

/** Who is signed in, and with which account. Nobody while the record is on its way. */
export const UserStore = createStore<UserState>((set, get) => ({
  user: null,
  isAccountAvailable: false,
  setUser(user = null) {
    react(get().user, user);
    set({ user, isAccountAvailable: Boolean(user?.selectedAccount) });
  },
}));

/** Reactions begin before anybody sees the new user, so that nothing of the former one is left to be mixed in. */
function react(previous: User | null, next: User | null): void {
  if (next && !previous) void UserStateEvents.onUserSignedIn.emit(next);
  if (previous && !next) void UserStateEvents.onUserSignedOut.emit();
  const former = previous?.selectedAccount?.uuid;
  const selected = next?.selectedAccount?.uuid;
  if (former && selected && former !== selected) void accountChanged.emit();
}

export const useUserStore = hookFor(UserStore);
