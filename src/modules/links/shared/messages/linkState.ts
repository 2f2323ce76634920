import { convertToDisplayDateWithTimezone } from '../../../common/dates/displayDate';
import { zoneOffset } from '../../../common/dates/zones';
import type { LinkMember } from '../Link';

export type LinkSchedule = Partial<
  Pick<
    NonNullable<LinkMember['modifiers']>,
    'scheduleStart' | 'scheduleStartTimezone' | 'scheduleEnd' | 'scheduleEndTimezone' | 'forwardingEnd'
  >
>;

/** Whether a moment has passed; nothing where there is none. The zone says how it is written, not when it is. */
export function getScheduledOnTime(
  date: string | null | undefined,
  _timezone?: string | null,
  now = Date.now(),
): boolean | undefined {
  return date ? now > Date.parse(date) : undefined;
}

export const getScheduledOn = (schedule: LinkSchedule, now = Date.now()) => ({
  started: getScheduledOnTime(schedule.scheduleStart, schedule.scheduleStartTimezone, now),
  ended: getScheduledOnTime(schedule.scheduleEnd, schedule.scheduleEndTimezone, now),
});

export type LinkState = { kind: 'redirectExpired' } | { kind: 'Scheduled' | 'Expires'; date: string };

/** What a link's redirect and schedule have to tell right now, if anything. */
export function stateOf(modifiers: LinkSchedule | null | undefined, now = Date.now()): LinkState | undefined {
  if (!modifiers) return undefined;
  const { forwardingEnd, scheduleStart, scheduleStartTimezone, scheduleEnd, scheduleEndTimezone } = modifiers;
  if (getScheduledOnTime(forwardingEnd, null, now)) return { kind: 'redirectExpired' };
  const { started, ended } = getScheduledOn(modifiers, now);
  if (started === false && scheduleStart && scheduleStartTimezone) {
    return { kind: 'Scheduled', date: writeDate(scheduleStart, scheduleStartTimezone) };
  }
  if (ended === false && scheduleEnd && scheduleEndTimezone) {
    return { kind: 'Expires', date: writeDate(scheduleEnd, scheduleEndTimezone) };
  }
  return undefined;
}

/** "07 Mar 2025, 09:05 PM (GMT+11:00)", with the offset that the zone has on that day. */
function writeDate(date: string, zone: string): string {
  const instant = Date.parse(date);
  return `${convertToDisplayDateWithTimezone(instant, zone)} (GMT${writeOffset(zoneOffset(instant, zone))})`;
}

function writeOffset(minutes: number): string {
  const digits = (value: number) => `${Math.trunc(value)}`.padStart(2, '0');
  const size = Math.abs(minutes);
  return `${minutes < 0 ? '-' : '+'}${digits(size / 60)}:${digits(size % 60)}`;
}
