import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { DEFAULT_ORIGIN, settingsFor } from '../../service/settings.ts';

/**
 * The settings of this build: those of the file that CORVESSA_SETTINGS names, or else those of the local service,
 * which open nothing but that service.
 */
export function readSettings(): Record<string, string> {
  const file = process.env.CORVESSA_SETTINGS;
  if (file) return definedOf(parseEnv(readFileSync(file, 'utf8')));
  const origin = process.env.LOCAL_SERVICE ?? DEFAULT_ORIGIN;
  return { ...settingsFor(origin), LOCAL_SERVICE: origin };
}

const definedOf = (values: NodeJS.Dict<string>): Record<string, string> =>
  Object.fromEntries(Object.entries(values).filter((entry): entry is [string, string] => entry[1] !== undefined));
