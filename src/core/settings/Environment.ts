import { buildSettings } from '../../platform/settings';
import { CrashReporting } from '../monitoring/CrashReporting';
import { parseEnvironment, type EnvironmentName } from './parseEnvironment';

const values = parseEnvironment({
  variableValues: buildSettings,
  staticValues: { ODESLI_BASE_URL: 'https://api.song.link/v1-alpha.1' },
  monolithKeys: [],
});

/** The build's settings by name. A name without a value is reported on every read and yields nothing. */
export const Environment = new Proxy<Partial<Readonly<Record<EnvironmentName, string>>>>(values, {
  get(table, name) {
    if (typeof name !== 'string' || name === '$$typeof') return undefined;
    if (Object.hasOwn(table, name)) return Reflect.get(table, name);
    CrashReporting.captureError(new Error(`Environment variable ${name} not found`));
    return undefined;
  },
});
