import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { DEFAULT_ORIGIN, settingsFor } from '../../service/settings.ts';

/**
 * Reads the file that CORVESSA_SETTINGS names. Without one, the build gets the local service's settings, whose keys are
 * valid nowhere else.
 */
export function readSettings(): Record<string, string> {
  const file = process.env.CORVESSA_SETTINGS;
  if (file) return definedOf(parseEnv(readFileSync(file, 'utf8')));
  const origin = process.env.LOCAL_SERVICE ?? DEFAULT_ORIGIN;
  return { ...settingsFor(origin), LOCAL_SERVICE: origin };
}

const definedOf = (values: NodeJS.Dict<string>): Record<string, string> =>
  Object.fromEntries(Object.entries(values).filter((entry): entry is [string, string] => entry[1] !== undefined));
