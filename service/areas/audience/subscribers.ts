import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { divide, roundedByChance } from '../../story/chance.ts';
import { daysFrom, type Day } from '../../story/days.ts';
import { trafficOf } from '../analytics/traffic.ts';

export type Subscribers = { all: number; email: number; sms: number };

type Context = Pick<Call, 'account' | 'world'>;

/** New subscribers of one day. Three in four subscribe by e-mail, the rest by SMS; the musician offers e-mail only. */
function joinedOn(call: Context, account: Account, day: Day): Subscribers {
  const all = roundedByChance(trafficOf(call, account).viewsOn(day) * 0.009, 'subscribed', account.id, day);
  const [email = 0, sms = 0] = divide(all, [3, account.story === 'musician' ? 0 : 1], 'by', account.id, day);
  return { all, email, sms };
}

const add = (one: Subscribers, other: Subscribers): Subscribers => ({
  all: one.all + other.all,
  email: one.email + other.email,
  sms: one.sms + other.sms,
});

/** Total subscribers at the end of a day. */
export const subscribersOn = (call: Context, account: Account, day: Day): Subscribers =>
  daysFrom(trafficOf(call, account).firstDay, day)
    .map((past) => joinedOn(call, account, past))
    .reduce(add, { all: 0, email: 0, sms: 0 });

/** Running totals for consecutive days. */
export function subscribersBy(call: Context, account: Account, days: Day[]): Map<Day, Subscribers> {
  const [first, ...later] = days;
  const by = new Map<Day, Subscribers>();
  if (!first) return by;
  let total = subscribersOn(call, account, first);
  by.set(first, total);
  for (const day of later) {
    total = add(total, joinedOn(call, account, day));
    by.set(day, total);
  }
  return by;
}
