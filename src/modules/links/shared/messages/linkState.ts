import { convertToDisplayDateWithTimezone, deviceTimezone, formatOffset, zoneOffset } from '@/modules/common';
import type { LinkMember } from '../Link';

type Modifiers = NonNullable<LinkMember['modifiers']>;

export type LinkSchedule = Partial<
  Pick<Modifiers, 'scheduleStart' | 'scheduleStartTimezone' | 'scheduleEnd' | 'scheduleEndTimezone' | 'forwardingEnd'>
>;

/** Whether the date has passed; undefined if it is missing or can't be parsed. */
export function getScheduledOnTime(date: string | null | undefined, now = Date.now()): boolean | undefined {
  const time = Date.parse(date ?? '');
  return Number.isNaN(time) ? undefined : now > time;
}

export const getScheduledOn = ({ scheduleStart, scheduleEnd }: LinkSchedule, now = Date.now()) => ({
  started: getScheduledOnTime(scheduleStart, now),
  ended: getScheduledOnTime(scheduleEnd, now),
});

export type LinkState = { kind: 'redirectExpired' } | { kind: 'Scheduled' | 'Expires'; date: string };

/** The current state of a link's redirect or schedule, if there is one to show. */
export function getLinkState(modifiers: LinkSchedule | null | undefined, now = Date.now()): LinkState | undefined {
  if (!modifiers) return undefined;
  if (getScheduledOnTime(modifiers.forwardingEnd, now)) return { kind: 'redirectExpired' };
  const { scheduleStart, scheduleStartTimezone, scheduleEnd, scheduleEndTimezone } = modifiers;
  const { started, ended } = getScheduledOn(modifiers, now);
  if (scheduleStart && started === false) {
    return { kind: 'Scheduled', date: formatDateWithOffset(scheduleStart, scheduleStartTimezone) };
  }
  if (scheduleEnd && ended === false)
    return { kind: 'Expires', date: formatDateWithOffset(scheduleEnd, scheduleEndTimezone) };
  return undefined;
}

/** "07 Mar 2025, 09:05 PM (GMT+11:00)", with the offset that the zone has on that day. */
function formatDateWithOffset(date: string, timezone: string | null | undefined): string {
  const instant = Date.parse(date);
  const zone = timezone || deviceTimezone();
  return `${convertToDisplayDateWithTimezone(instant, zone)} (GMT${formatOffset(zoneOffset(instant, zone))})`;
}
