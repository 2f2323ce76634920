import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { accountState } from '../../base/state.ts';
import { between } from '../../story/chance.ts';
import { dayOf } from '../../story/days.ts';
import { countedLinks } from '../links/counted.ts';
import { subscribersOn } from './subscribers.ts';

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;

/** A link that was announced to the subscribers. */
export type Notification = { linkId: number; title: string; createdAt: string; recipientCount: number; clicks: number };

export const notificationsOf = accountState((account, world): Notification[] => {
  if (account.story !== 'potter' && account.story !== 'musician') return [];
  const now = world.clock.now().getTime();
  const call = { account, world };
  return countedLinks(call, account)
    .filter(({ active }) => active)
    .slice(1, 7)
    .map((link, index) => announced(call, link, new Date(now - (3 + index * 16) * DAY - 5 * HOUR)));
});

export function announced(
  call: Pick<Call, 'account' | 'world'>,
  { id, title }: { id: number; title: string },
  at: Date,
  account: Account = call.account,
): Notification {
  const recipientCount = subscribersOn(call, account, dayOf(at, account.timezone)).all;
  const clicks = Math.round(recipientCount * between(0.11, 0.29, 'opened', id));
  return { linkId: id, title, createdAt: at.toISOString(), recipientCount, clicks };
}

const A_DAY = 3;
const A_WEEK = 10;

/** Three in any 24 hours, ten from Monday to Sunday in universal time. */
export function limitReached(
  sent: readonly Notification[],
  now: Date,
): 'DAILY_LIMIT_REACHED' | 'WEEKLY_LIMIT_REACHED' | null {
  const since = (start: number) => sent.filter(({ createdAt }) => new Date(createdAt).getTime() > start).length;
  const midnight = Date.UTC(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate());
  const monday = midnight - ((now.getUTCDay() + 6) % 7) * DAY;
  if (since(monday - 1) >= A_WEEK) return 'WEEKLY_LIMIT_REACHED';
  return since(now.getTime() - DAY) >= A_DAY ? 'DAILY_LIMIT_REACHED' : null;
}
