import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { invalid } from '../../base/refusal.ts';
import { dayOf, daysBetween, daysFrom, earlierOf, isDay, laterOf, type Day } from '../../story/days.ts';
import { trafficOf } from './traffic.ts';

export type Range = { start: string; end: string };

const MAX_DAYS = 366;

/** The days of a range, clamped to those between the account's creation and today. */
export function daysOf(call: Call, { start, end }: Range, account = call.account): Day[] {
  const [first, last] = [readDay(start, account, 'start'), readDay(end, account, 'end')];
  if (first > last) throw invalid({ range: 'The range ends before it starts' });
  if (daysBetween(first, last) >= MAX_DAYS) throw invalid({ range: 'At most a year at a time' });
  return daysFrom(
    laterOf(first, trafficOf(call, account).firstDay),
    earlierOf(last, dayOf(call.now, account.timezone)),
  );
}

/** A plain date is used as it is; a timestamp is converted to a day in the account's time zone. */
function readDay(text: string, { timezone }: Account, field: string): Day {
  if (isDay(text)) return text;
  if (Number.isNaN(Date.parse(text))) throw invalid({ [field]: 'Neither a date nor an instant' });
  return dayOf(text, timezone);
}

export const lifetimeDaysOf = (call: Call, account = call.account): Day[] =>
  daysFrom(trafficOf(call, account).firstDay, dayOf(call.now, account.timezone));

export const sumOf = (counts: number[]): number => counts.reduce((sum, count) => sum + count, 0);
export const rateOf = (part: number, whole: number): number => (whole === 0 ? 0 : part / whole);
