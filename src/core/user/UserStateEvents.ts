import { createEmitter } from '../session/events';
import type { User } from './User';

/** Lifecycle events of the signed-in user. Listen with `UserStateEvents.onUserSignedIn.register(…)`. */
export const UserStateEvents = {
  /** Also emitted at start-up with a stored session. `UserStore` doesn't hold the user yet. */
  onUserSignedIn: createEmitter<User>(),
  /** A new user's first account was created. */
  onAccountCreated: createEmitter<User>(),
  onOnboardingFinished: createEmitter(),
  onUserSignedOut: createEmitter(),
};
