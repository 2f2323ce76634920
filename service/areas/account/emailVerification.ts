import { randomBytes } from 'node:crypto';
import type { Call } from '../../base/call.ts';
import type { User } from '../../base/people.ts';
import { html } from '../../base/responses.ts';
import { worldState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';
import { sendMail } from '../mail/outbox.ts';

type Asked = { user: User; email: string };

/** Whose address each link that is under way proves. */
const assertionsOf = worldState(() => new Map<string, Asked>());

export function sendVerificationEmail(world: World, user: User): void {
  const assertion = randomBytes(18).toString('base64url');
  assertionsOf(world).set(assertion, { user, email: user.email });
  const query = new URLSearchParams({ assertion, username: user.username });
  sendMail(world, user, {
    subject: 'Verify your email address',
    text: 'Follow the link and we know that this address is yours.',
    link: { title: 'Verify my address', address: `${world.origin}/site/verify-email?${query}` },
  });
}

/** A link proves the address that it was sent to, once, and no other that the user has moved to since. */
export function confirmEmail(world: World, { assertion, username }: { assertion: string; username: string }): boolean {
  const asked = assertionsOf(world).get(assertion);
  if (!asked || asked.user.username !== username || asked.user.email !== asked.email) return false;
  assertionsOf(world).delete(assertion);
  asked.user.isEmailVerified = true;
  return true;
}

/** The same link in a browser, where no app takes it over. */
export function verificationPage({ world, url }: Call): Response {
  const { assertion = '', username = '' } = Object.fromEntries(url.searchParams);
  const isConfirmed = confirmEmail(world, { assertion, username });
  if (isConfirmed) return html(page('en', 'Thank you', 'Your email address is verified.', markup``));
  return html(page('en', 'This link doesn’t work any more', 'Ask for a new one in the app.', markup``), 410);
}
