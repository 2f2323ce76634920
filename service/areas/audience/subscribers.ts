import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { divide, roundedByChance } from '../../story/chance.ts';
import { daysFrom, type Day } from '../../story/days.ts';
import { trafficOf } from '../analytics/traffic.ts';

export type Subscribers = { all: number; email: number; sms: number };

type Known = Pick<Call, 'account' | 'world'>;

/** Who subscribed on a day. Three in four give an e-mail address, the others a phone number. */
function joinedOn(call: Known, account: Account, day: Day): Subscribers {
  const all = roundedByChance(trafficOf(call, account).viewsOn(day) * 0.009, 'subscribed', account.id, day);
  const [email = 0, sms = 0] = divide(all, [3, 1], 'by', account.id, day);
  return { all, email, sms };
}

const add = (one: Subscribers, other: Subscribers): Subscribers => ({
  all: one.all + other.all,
  email: one.email + other.email,
  sms: one.sms + other.sms,
});

/** Everybody who had subscribed by the end of a day. */
export const subscribersOn = (call: Known, account: Account, day: Day): Subscribers =>
  daysFrom(trafficOf(call, account).firstDay, day)
    .map((past) => joinedOn(call, account, past))
    .reduce(add, { all: 0, email: 0, sms: 0 });

/** The same for each of several days in a row. */
export function subscribersBy(call: Known, account: Account, days: Day[]): Map<Day, Subscribers> {
  const [first, ...later] = days;
  const by = new Map<Day, Subscribers>();
  if (!first) return by;
  let reached = subscribersOn(call, account, first);
  by.set(first, reached);
  for (const day of later) {
    reached = add(reached, joinedOn(call, account, day));
    by.set(day, reached);
  }
  return by;
}
