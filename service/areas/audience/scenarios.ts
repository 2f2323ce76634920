/*
 * Lets a scenario replace an account's computed audience figures with fixed ones. setAudience()
 * stores the choice per account, and the functions at the end consult it before they calculate
 * anything. With "seeded" and "counted", the initial values, the figures come from the account's
 * traffic and its notifications.
 */
import * as v from 'valibot';
import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { accountState } from '../../base/state.ts';
import type { World } from '../../base/world.ts';
import { dayOf, type Day } from '../../story/days.ts';
import { trafficOf } from '../analytics/traffic.ts';
import { limitReached, notificationsOf } from './notifications.ts';
import { subscribersBy, subscribersOn, type Subscribers } from './subscribers.ts';

/** Cases that the seeds don't have, and that would take days to reach by using the app. */
export const AudienceScenario = v.object({
  user: v.optional(v.string()),
  visitors: v.optional(v.picklist(['seeded', 'none'])),
  subscribers: v.optional(v.picklist(['seeded', 'off', 'none', 'oneByEmail', 'oneBySms'])),
  limit: v.optional(v.picklist(['counted', 'daily', 'weekly'])),
});
export type AudienceScenario = v.InferOutput<typeof AudienceScenario>;
/**
 * The user is left out because the state already belongs to one account.
 */
type Scenario = Required<Omit<AudienceScenario, 'user'>>;

export const scenarioOf = accountState((): Scenario => ({
  visitors: 'seeded',
  subscribers: 'seeded',
  limit: 'counted',
}));

const hasSeededSubscriptions = ({ story }: Account) => story === 'potter' || story === 'musician';

/** Whether visitors may subscribe. */
export const settingsOf = accountState((account) => ({ enabled: hasSeededSubscriptions(account) }));

/**
 * Settings that are absent keep their earlier value.
 */
export function setAudience(world: World, account: Account, { visitors, subscribers, limit }: Partial<Scenario>): void {
  const scenario = scenarioOf({ world, account });
  if (visitors) {
    scenario.visitors = visitors;
    trafficOf({ world, account }).hasVisitors = visitors !== 'none';
  }
  if (limit) scenario.limit = limit;
  // Without this return, changing only the visitors or the limit would also reset whether
  // subscribing is enabled, and undo what the creator had set.
  if (!subscribers) return;
  scenario.subscribers = subscribers;
  // "seeded" goes back to what the account's story implies. "none" still enables subscribing, with
  // nobody subscribed yet; "off" disables it.
  settingsOf({ world, account }).enabled =
    subscribers === 'seeded' ? hasSeededSubscriptions(account) : subscribers !== 'off';
}

/**
 * "seeded" and "off" have no entry, so they use the computed count. Switching off doesn't remove
 * existing subscribers.
 */
const COUNTS: Partial<Record<Scenario['subscribers'], Subscribers>> = {
  none: { all: 0, email: 0, sms: 0 },
  oneByEmail: { all: 1, email: 1, sms: 0 },
  oneBySms: { all: 1, email: 0, sms: 1 },
};

export const currentSubscribers = (call: Call, account: Account): Subscribers =>
  COUNTS[scenarioOf(call, account).subscribers] ?? subscribersOn(call, account, dayOf(call.now, account.timezone));

/** The subscribers at the end of each day. */
export function subscribersOver(call: Call, account: Account, days: Day[]): Map<Day, Subscribers> {
  const count = COUNTS[scenarioOf(call, account).subscribers];
  // A fixed count applies to each requested day alike, so such an account shows no growth.
  return count ? new Map(days.map((day) => [day, count])) : subscribersBy(call, account, days);
}

export function currentLimit(call: Call, account: Account): ReturnType<typeof limitReached> {
  const { limit } = scenarioOf(call, account);
  // The other two values report a limit without looking at the notifications.
  if (limit === 'counted') return limitReached(notificationsOf(call, account), call.now);
  return limit === 'daily' ? 'DAILY_LIMIT_REACHED' : 'WEEKLY_LIMIT_REACHED';
}
