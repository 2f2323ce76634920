import { createMoment } from '../session/moments';
import type { User } from './User';

/** What happens to the signed-in user. Whoever has to react registers: `UserStateEvents.onUserSignedIn.register(…)`. */
export const UserStateEvents = {
  /** Also at every start with a stored sign-in. The store doesn't show the user yet. */
  onUserSignedIn: createMoment<User>(),
  /** A user who signed up has just got the first account. */
  onAccountCreated: createMoment<User>(),
  onOnboardingFinished: createMoment(),
  onUserSignedOut: createMoment(),
};
