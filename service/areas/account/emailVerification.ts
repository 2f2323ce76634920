import { randomBytes } from 'node:crypto';
import type { Call } from '../../base/call.ts';
import type { User } from '../../base/people.ts';
import { html } from '../../base/responses.ts';
import { worldState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { markup } from '../../pages/markup.ts';
import { page } from '../../pages/page.ts';
import { sendMail } from '../mail/outbox.ts';

type PendingVerification = { user: User; email: string };

/** Verification links that were sent and not yet used, by their assertion. */
const assertionsOf = worldState(() => new Map<string, PendingVerification>());

export function sendVerificationEmail(world: World, user: User): void {
  const assertion = randomBytes(18).toString('base64url');
  assertionsOf(world).set(assertion, { user, email: user.email });
  const query = new URLSearchParams({ assertion, username: user.username });
  sendMail(world, user, {
    subject: 'Verify your email address',
    text: 'Follow the link and we know that this address is yours.',
    link: { title: 'Verify my address', url: `${world.origin}/site/verify-email?${query}` },
  });
}

/** A link works once, and only while the user still has the e-mail address that it was sent to. */
export function confirmEmail(world: World, { assertion, username }: { assertion: string; username: string }): boolean {
  const pending = assertionsOf(world).get(assertion);
  if (!pending || pending.user.username !== username || pending.user.email !== pending.email) return false;
  assertionsOf(world).delete(assertion);
  pending.user.isEmailVerified = true;
  return true;
}

/** Handles the verification link when it opens in a browser instead of the app. */
export function verificationPage({ world, url }: Call): Response {
  const { assertion = '', username = '' } = Object.fromEntries(url.searchParams);
  const isConfirmed = confirmEmail(world, { assertion, username });
  if (isConfirmed) return html(page('en', 'Thank you', 'Your email address is verified.', markup``));
  return html(page('en', 'This link doesn’t work any more', 'Ask for a new one in the app.', markup``), 410);
}
