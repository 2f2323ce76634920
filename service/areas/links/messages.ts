/*
 * Works out a link's messages from its current state and the time of the call, and stores nothing.
 * The URL, payment and schedule checks each give at most one message, so the order of the tests
 * inside them decides which problem is shown. The link's own notices follow at the end.
 */
import type { Call } from '../../base/call.ts';
import { destinationOf, moderateUrl } from '../../story/urls.ts';
import { serviceIntegrationsOf } from '../integrations/services.ts';
import type { Link, Message } from './link.ts';

const PAID_KINDS = ['COMMERCE_PAY', 'REQUEST'];

/** The errors, warnings and hints that the app shows under a link. */
export function messagesOf(link: Link, call: Call): (Message & { path: string[] })[] {
  const messages = [...urlMessages(link), ...paymentMessages(link, call), ...scheduleMessages(link, call.now)];
  // The spread makes new objects, so adding `path` leaves the stored notices as they are.
  return [...messages, ...link.notices].map((message) => ({ ...message, path: [] }));
}

function urlMessages({ type, url }: Link): Message[] {
  if (moderateUrl(url) === 'unsafe') return [{ code: 'UNSAFE_URL', level: 'ERROR' }];
  // An empty URL is not invalid, since some kinds of link have none. Just 'MUSIC_GENERIC' gets a
  // hint about it.
  if (url !== '' && !destinationOf(url)) return [{ code: 'INVALID_URL', level: 'ERROR' }];
  return type === 'MUSIC_GENERIC' && url === '' ? [{ code: 'INCOMPLETE_MUSIC_LINK', level: 'INFO' }] : [];
}

function paymentMessages({ type, title, context }: Link, call: Call): Message[] {
  if (!PAID_KINDS.includes(type)) return [];
  // `context` may be null. The id is then undefined and normally matches no integration, which
  // ends in the 'INCOMPLETE_PAY_LINK' warning.
  const provider = serviceIntegrationsOf(call).find(({ id }) => id === context?.serviceIntegrationId);
  // Comes before the check for completeness, so a link with an unhealthy provider and no title
  // shows this warning alone.
  if (provider && provider.status !== 'healthy') return [{ code: 'UNHEALTHY_SERVICE_INTEGRATION', level: 'WARNING' }];
  return provider && title ? [] : [{ code: 'INCOMPLETE_PAY_LINK', level: 'WARNING' }];
}

function scheduleMessages({ modifiers: { scheduleStart, scheduleEnd } }: Link, now: Date): Message[] {
  // The end is exclusive and the start inclusive: at the exact end the link has expired, at the
  // exact start it is no longer pending. Testing the end first means that an expired link is never
  // called pending.
  if (scheduleEnd && new Date(scheduleEnd) <= now) return [{ code: 'SCHEDULED_LINK_EXPIRED', level: 'INFO' }];
  return scheduleStart && new Date(scheduleStart) > now ? [{ code: 'SCHEDULED_LINK_PENDING', level: 'INFO' }] : [];
}
