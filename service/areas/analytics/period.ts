import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { invalid } from '../../base/refusal.ts';
import { dayOf, daysBetween, daysFrom, earlierOf, isDay, laterOf, type Day } from '../../story/days.ts';
import { trafficOf } from './traffic.ts';

export type Range = { start: string; end: string };

const LONGEST = 366;

/** The account's days that a range covers: none before it was created, none after today. */
export function daysOf(call: Call, { start, end }: Range, account = call.account): Day[] {
  const [first, last] = [readDay(start, account, 'start'), readDay(end, account, 'end')];
  if (first > last) throw invalid({ range: 'The range ends before it starts' });
  if (daysBetween(first, last) >= LONGEST) throw invalid({ range: 'At most a year at a time' });
  return daysFrom(
    laterOf(first, trafficOf(call, account).firstDay),
    earlierOf(last, dayOf(call.now, account.timezone)),
  );
}

/** Dates come as they are, instants count by the account's time zone. */
function readDay(text: string, { timezone }: Account, field: string): Day {
  if (isDay(text)) return text;
  if (Number.isNaN(Date.parse(text))) throw invalid({ [field]: 'Neither a date nor an instant' });
  return dayOf(text, timezone);
}

export const lifeOf = (call: Call, account = call.account): Day[] =>
  daysFrom(trafficOf(call, account).firstDay, dayOf(call.now, account.timezone));

export const sumOf = (counts: number[]): number => counts.reduce((sum, count) => sum + count, 0);
export const rateOf = (part: number, whole: number): number => (whole === 0 ? 0 : part / whole);
