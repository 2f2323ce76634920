import { getTimeZones } from '@vvo/tzdb';
import { isTimezone, formatOffset, zoneOffset } from './zones';

export type TimezoneOption = {
  /** Name in the IANA database, like "Europe/London". */
  value: string;
  /** Like "+05:45". */
  offset: string;
  label: string;
  /** The offset in minutes. */
  offsetNumber: number;
};

function timezoneOption(value: string, offsetNumber: number): TimezoneOption {
  const offset = formatOffset(offsetNumber);
  return { value, offset, label: `GMT(${offset}) ${value}`, offsetNumber };
}

/** The option for a single zone, without building the whole list. */
export function timezoneOptionOf(name: string): TimezoneOption | undefined {
  return isTimezone(name) ? timezoneOption(name, zoneOffset(Date.now(), name)) : undefined;
}

function byOffsetThenName(a: TimezoneOption, b: TimezoneOption): number {
  return a.offsetNumber - b.offsetNumber || (a.value < b.value ? -1 : 1);
}

/** Every zone with all its names, old ones included: a link may have been scheduled under one. */
export function timezoneOptions(): TimezoneOption[] {
  return getTimeZones({ includeUtc: true, includeGmtOffsets: true })
    .flatMap(({ group, currentTimeOffsetInMinutes }) =>
      group.map((name) => timezoneOption(name, currentTimeOffsetInMinutes)),
    )
    .sort(byOffsetThenName);
}

let cached: TimezoneOption[] | undefined;

/** Built on first use and cached: computing some 350 offsets at import would slow down start-up. */
export const TIMEZONE_OPTIONS = (): TimezoneOption[] => (cached ??= timezoneOptions());
