import { DAY, MINUTE } from '@/core/durations';
import { convertToDisplayDateWithTimezone, instantOfWallClock, wallClockAt } from '@/modules/common';
import type { LinkMember } from '@/modules/links/shared/Link';
import { dateTimeFormatWritten } from '@/modules/links/shared/rules/linkDates';
import { noRedirect } from '@/modules/links/shared/rules/linkRules';

export type Redirect = { forwardingEnd: string; forwardingTimezone: string };

/** True also after the redirect has expired. */
export const hasRedirect = <Modifiers extends LinkMember['modifiers']>(
  modifiers: Modifiers,
): modifiers is Modifiers & Redirect => Boolean(modifiers?.forwardingEnd && modifiers.forwardingTimezone);

export const redirectUntil = (end: number, zone: string): Redirect => ({
  forwardingEnd: convertToDisplayDateWithTimezone(end, zone, dateTimeFormatWritten),
  forwardingTimezone: zone,
});

/** Until the same local time tomorrow, which is 23 or 25 hours away when the clocks change. */
export const redirectForOneDay = (now: number, zone: string): Redirect =>
  redirectUntil(instantOfWallClock(wallClockAt(now, zone) + DAY, zone), zone);

/** Keeps the local time, to the minute, so the end moves by the difference between the zones. */
export function moveRedirectToZone({ forwardingEnd, forwardingTimezone }: Redirect, zone: string): Redirect {
  const wallClock = wallClockAt(Date.parse(forwardingEnd), forwardingTimezone);
  if (Number.isNaN(wallClock)) return { forwardingEnd, forwardingTimezone: zone };
  return redirectUntil(instantOfWallClock(wallClock - (wallClock % MINUTE), zone), zone);
}

export const disableRedirect = {
  modifiers: noRedirect,
  eventAttributes: { changeType: 'Disabled', linkModifier: 'Redirect' },
} as const;
