/*
 * Turns a posted log-in or sign-up form into a user, or into the key of the text that explains the
 * refusal. `readForm` comes first and gives `logIn` and `signUp` a form in which each field is a
 * string. Both return either a user object or a plain string, which is how a caller tells success
 * from failure.
 */
import * as v from 'valibot';
import { hasPassword, setPassword } from '../../base/passwords.ts';
import type { User } from '../../base/people.ts';
import type { World } from '../../base/world.ts';
import { addFreshCreator, SEED_CREATORS, SIGN_UPS, type SignUp } from '../../story/creators.ts';
import { isEmailAddress, isLongPassword, isUsername } from '../account/siteChecks.ts';

/** Text keys of the form's errors. */
export type Problem = 'wrongLogIn' | 'badEmail' | 'emailTaken' | 'badUsername' | 'usernameTaken' | 'shortPassword';

/**
 * A missing field becomes an empty string, so the code below can trim and compare without null
 * checks. A field of another type, such as a number, makes `readForm` throw.
 */
const Form = v.object({
  creator: v.optional(v.string(), ''),
  newcomer: v.optional(v.string(), ''),
  email: v.optional(v.string(), ''),
  username: v.optional(v.string(), ''),
  password: v.optional(v.string(), ''),
});
export type Form = v.InferOutput<typeof Form>;
export const readForm = (body: unknown): Form => v.parse(Form, body);

export const isSeedCreator = (email: string) => Object.values(SEED_CREATORS).some((creator) => creator.email === email);

const isSignUp = (value: string): value is SignUp => SIGN_UPS.some((known) => known === value);

export function logIn(world: World, { creator, newcomer, email, password }: Form): User | Problem {
  // Each press signs somebody else up, so that onboarding can be tried again and again.
  if (isSignUp(newcomer))
    return addFreshCreator(world.people, world.clock.now(), { story: 'empty', signUp: newcomer }).user;
  // A ready-made creator is picked without a password. Any other value of `creator` falls through
  // to the email and password below.
  if (isSeedCreator(creator)) return world.people.userByEmail(creator) ?? 'wrongLogIn';
  const user = world.people.userByEmail(email);
  // An unknown email and a wrong password give the same answer.
  return user && hasPassword(user, password) ? user : 'wrongLogIn';
}

/** A new user has no account yet: the app's onboarding creates the first one. */
export function signUp(world: World, { email, username, password }: Form): User | Problem {
  const address = email.trim();
  // The name is checked and stored in lower case: ' Maya.P ' becomes 'maya.p'.
  const name = username.trim().toLowerCase();
  // The first failed check decides the answer, and the user is added only after all of them have
  // passed, so a refused form leaves nothing behind.
  if (!isEmailAddress(address)) return 'badEmail';
  if (world.people.userByEmail(address)) return 'emailTaken';
  if (!isUsername(name)) return 'badUsername';
  if (world.people.isUsernameTaken(name)) return 'usernameTaken';
  if (!isLongPassword(password)) return 'shortPassword';
  const user = world.people.addUser({ email: address, username: name, realName: '' });
  setPassword(user, password);
  return user;
}
