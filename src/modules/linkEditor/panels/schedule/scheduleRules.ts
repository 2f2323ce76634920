import type { LinkModifiersInput } from '@/api/generated/types';
import { formatOffset, instantOfWallClock, wallClockAt, zoneOffset } from '@/modules/common';
import type { LinkSchedule } from '@/modules/links/shared/messages/linkState';
import { formatDateWithoutTimezone } from '@/modules/links/shared/rules/linkDates';

export const Schedule = { START: 'start', END: 'end' } as const;
export type Schedule = (typeof Schedule)[keyof typeof Schedule];

const fields = {
  start: { date: 'scheduleStart', zone: 'scheduleStartTimezone' },
  end: { date: 'scheduleEnd', zone: 'scheduleEndTimezone' },
} as const;

/** `instant` is undefined if it is unset or can't be parsed. */
function readScheduleTime(schedule: LinkSchedule, bound: Schedule, deviceZone: string) {
  const { date, zone } = fields[bound];
  return { instant: Date.parse(schedule[date] ?? '') || undefined, zone: schedule[zone] || deviceZone };
}

/** What the two date inputs show. An unset start shows the current time; without `minDate`, an input starts now. */
export function scheduleInputs(schedule: LinkSchedule, deviceZone: string, now = Date.now()) {
  const { instant: start = now, zone: startZone } = readScheduleTime(schedule, Schedule.START, deviceZone);
  const { instant: end, zone: endZone } = readScheduleTime(schedule, Schedule.END, deviceZone);
  return [
    { bound: Schedule.START, zone: startZone, date: start },
    { bound: Schedule.END, zone: endZone, date: end, minDate: start > now ? start : undefined },
  ];
}

/** Undefined if nothing changes. A start drops an end that isn't after it. */
export function changeScheduleDate(
  schedule: LinkSchedule,
  bound: Schedule,
  instant: number,
  deviceZone: string,
): LinkModifiersInput | undefined {
  const stored = readScheduleTime(schedule, bound, deviceZone);
  if (instant === stored.instant) return undefined;
  const date = formatWithOffset(instant, stored.zone).replace('+00:00', 'Z');
  if (bound === Schedule.END) return { scheduleEnd: date };
  const { scheduleEnd } = schedule;
  return { scheduleStart: date, scheduleEnd: scheduleEnd && instant < Date.parse(scheduleEnd) ? scheduleEnd : null };
}

/** Undefined if nothing changes. Keeps the local time, so the date moves by the difference between the zones. */
export function changeScheduleZone(
  schedule: LinkSchedule,
  bound: Schedule,
  newZone: string,
  deviceZone: string,
): LinkModifiersInput | undefined {
  const field = fields[bound];
  if (newZone === schedule[field.zone]) return undefined;
  const { instant, zone } = readScheduleTime(schedule, bound, deviceZone);
  return { [field.zone]: newZone, [field.date]: formatDateWithTimezone(instant, zone, newZone) };
}

function formatDateWithTimezone(instant: number | undefined, oldZone: string, newZone: string): string {
  if (instant === undefined) return '';
  return formatWithOffset(instantOfWallClock(wallClockAt(instant, oldZone), newZone, instant), newZone);
}

/** "2026-12-21T14:30:00+01:00", with the offset that the zone has on that date. */
const formatWithOffset = (instant: number, zone: string): string =>
  formatDateWithoutTimezone(instant / 1000, zone) + formatOffset(zoneOffset(instant, zone));

export const clearedSchedule = (zone: string | null): LinkModifiersInput => ({
  scheduleStart: null,
  scheduleStartTimezone: zone,
  scheduleEnd: null,
  scheduleEndTimezone: zone,
});

export const disableSchedule = {
  modifiers: clearedSchedule(null),
  eventAttributes: { changeType: 'Disabled', linkModifier: 'Schedule' },
} as const;
