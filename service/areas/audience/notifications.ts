/*
 * Creates the notifications an account starts with and decides whether another may be sent. The
 * limits are counted from the createdAt times in the list, so no separate counter has to be kept
 * or reset.
 */
import type { Call } from '../../base/call.ts';
import { accountState } from '../../base/state.ts';
import { between } from '../../story/chance.ts';
import { DAY, dayOf, HOUR } from '../../story/days.ts';
import { countedLinks } from '../links/counted.ts';
import { subscribersOn } from './subscribers.ts';

/** A notification about a link, sent to the subscribers. */
export type Notification = { linkId: number; title: string; createdAt: string; recipientCount: number; clicks: number };

export const notificationsOf = accountState((account, world): Notification[] => {
  if (account.story !== 'potter' && account.story !== 'musician') return [];
  const now = world.clock.now().getTime();
  const call = { account, world };
  // Skips the first active link and takes up to six more, dated 3, 19, 35 and so on up to 83 days
  // back, each with another five hours.
  return countedLinks(call, account)
    .filter(({ active }) => active)
    .slice(1, 7)
    .map((link, index) => createNotification(call, link, new Date(now - (3 + index * 16) * DAY - 5 * HOUR)));
});

function createNotification(
  call: Pick<Call, 'account' | 'world'>,
  { id, title }: { id: number; title: string },
  at: Date,
): Notification {
  const recipientCount = subscribersOn(call, call.account, dayOf(at, call.account.timezone)).all;
  const clicks = Math.round(recipientCount * between(0.11, 0.29, 'opened', id));
  return { linkId: id, title, createdAt: at.toISOString(), recipientCount, clicks };
}

const DAILY_LIMIT = 3;
const WEEKLY_LIMIT = 10;

/** The daily limit covers the last 24 hours; the weekly one resets on Monday at midnight UTC. */
export function limitReached(
  sent: readonly Notification[],
  now: Date,
): 'DAILY_LIMIT_REACHED' | 'WEEKLY_LIMIT_REACHED' | null {
  // Counts strictly later times, so one sent exactly 24 hours ago no longer counts.
  const since = (start: number) => sent.filter(({ createdAt }) => new Date(createdAt).getTime() > start).length;
  const midnight = Date.UTC(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate());
  // Days since Monday: Monday (1) gives 0 and Sunday (0) gives 6.
  const monday = midnight - ((now.getUTCDay() + 6) % 7) * DAY;
  // Subtracting a millisecond includes a notification sent exactly at midnight. When both limits
  // are reached, the weekly one is reported.
  if (since(monday - 1) >= WEEKLY_LIMIT) return 'WEEKLY_LIMIT_REACHED';
  return since(now.getTime() - DAY) >= DAILY_LIMIT ? 'DAILY_LIMIT_REACHED' : null;
}
