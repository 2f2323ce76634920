import { monitoring } from '@/platform/monitoring';
import { buildSettings } from '@/platform/settings';
import { parseEnvironment, type EnvironmentName } from './parseEnvironment';

/** Music matching needs no key, so it is the same for every build; the local service fakes it. */
const musicMatching = buildSettings.LOCAL_SERVICE
  ? `${buildSettings.LOCAL_SERVICE}/music`
  : 'https://api.song.link/v1-alpha.1';

const values = parseEnvironment({
  variableValues: buildSettings,
  staticValues: { ODESLI_BASE_URL: musicMatching },
  prefixedKeys: [],
});

/** The build's settings by name. Reading a missing one reports an error and returns undefined. */
export const Environment = new Proxy<Partial<Readonly<Record<EnvironmentName, string>>>>(values, {
  get(table, name) {
    if (typeof name !== 'string' || name === '$$typeof') return undefined;
    if (Object.hasOwn(table, name)) return Reflect.get(table, name);
    // CrashReporting imports this module, so the error goes directly to the SDK.
    const { message, stack = '' } = new Error(`Environment variable ${name} not found`);
    monitoring.addError(message, stack, {});
    return undefined;
  },
});
