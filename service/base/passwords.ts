import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { User } from './people.ts';

const passwords = new WeakMap<User, { salt: Buffer; hash: Buffer }>();

export function setPassword(user: User, password: string): void {
  const salt = randomBytes(16);
  passwords.set(user, { salt, hash: scryptSync(password, salt, 32) });
}

/** Users without a password, such as the seeded creators, can't sign in with one. */
export function hasPassword(user: User, password: string): boolean {
  const known = passwords.get(user);
  return known !== undefined && timingSafeEqual(scryptSync(password, known.salt, 32), known.hash);
}
