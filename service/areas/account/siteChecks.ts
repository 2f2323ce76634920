/*
 * Validates single form fields for the routes under /site/validate/. checkValue finds the entry
 * for the path in CHECKS, reads that entry's field from the body and turns the check's message
 * into a verdict. The exported predicates hold the bare rules, which changeEmail shares.
 */
import * as v from 'valibot';
import type { Call } from '../../base/call.ts';
import type { World } from '../../base/world.ts';

type Verdict = { result: 'pass' | 'fail'; message: string };
type Check = (value: string, world: World) => string | null;

export const isEmailAddress = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);
export const isUsername = (text: string) => /^[a-z0-9._]{3,30}$/i.test(text);
export const isLongPassword = (text: string) => text.length >= 8;
/**
 * Spaces, brackets and hyphens are dropped first. What remains must be a plus sign and 7 to 15
 * digits that don't start with 0.
 */
const isPhoneNumber = (text: string) => /^\+[1-9]\d{6,14}$/.test(text.replace(/[\s()-]/g, ''));

const checkPhone: Check = (value) =>
  isPhoneNumber(value) ? null : 'Please enter a phone number with its country code';

/** Validators by their path under /site/validate/. Each returns an error message, or null. */
const CHECKS: Record<string, { field: string; check: Check }> = {
  email: {
    field: 'email',
    check: (value) => (isEmailAddress(value.trim()) ? null : 'Please enter a valid email address'),
  },
  username: { field: 'username', check: checkUsername },
  password: {
    field: 'password',
    check: (value) => (isLongPassword(value) ? null : 'Please choose at least 8 characters'),
  },
  phone: { field: 'phoneNumber', check: checkPhone },
  'login/phone': { field: 'phoneNumber', check: checkPhone },
};

function checkUsername(value: string, world: World): string | null {
  if (!isUsername(value)) return 'Use 3 to 30 letters, digits, dots or underscores';
  return world.people.isUsernameTaken(value) ? 'This username is taken' : null;
}

const Body = v.record(v.string(), v.unknown());

/** An invalid value also gets status 200: the form shows the message beside its field. */
export function checkValue({ world, params: { rest = '' }, body }: Call): Verdict | Response {
  // A plain lookup would also find inherited names such as "constructor".
  const entry = Object.hasOwn(CHECKS, rest) ? CHECKS[rest] : undefined;
  if (!entry) return new Response(null, { status: 404 });
  const parsed = v.safeParse(Body, body);
  const value = parsed.success ? parsed.output[entry.field] : undefined;
  // A body that isn't an object, a missing field and a non-string value are all checked as empty
  // text, which fails with the field's usual message.
  const message = entry.check(typeof value === 'string' ? value : '', world);
  return message === null ? { result: 'pass', message: '' } : { result: 'fail', message };
}
