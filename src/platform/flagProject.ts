import { LogLevel, type StatsigOptions, type StatsigUser } from '@statsig/js-client';
import { FlagClient } from './flags';
import { buildSettings } from './settings';

export type FlagUser = StatsigUser;
export type FlagReading = { recordsExposure: boolean };

/** A flag service that answers later than this is taken for silent. */
const ANSWERS_WITHIN = 5000;
const fromCache = { disableBackgroundCacheRefresh: true };

const optionsFor = (localService: string | undefined): StatsigOptions => ({
  environment: { tier: 'production' },
  logLevel: LogLevel.None,
  ...(localService && {
    disableStatsigEncoding: true,
    networkConfig: { api: `${localService}/flags/v1`, initializeHashAlgorithm: 'none' },
  }),
});

/**
 * One project of the flag service. A user's flags of the last time hold until the newest arrive, and the former user's
 * where there are none: nothing on the screen goes back to a default in between.
 */
export function createFlagProject(key: () => string | undefined) {
  const listeners = new Set<() => void>();
  const tell = () => listeners.forEach((listener) => listener());
  let kit: InstanceType<typeof FlagClient> | undefined;
  let wanted: FlagUser = {};
  let hasAnswered = false;

  async function start(user: FlagUser) {
    const started = new FlagClient(key() ?? '', user, optionsFor(buildSettings.LOCAL_SERVICE));
    // A device that can't read what it keeps gets along with what the service says.
    await Promise.resolve(started.storageProvider.isReadyResolver()).catch(() => undefined);
    started.initializeSync(fromCache);
    return started;
  }

  let starting: ReturnType<typeof start> | undefined;

  async function fetchFor(user: FlagUser): Promise<void> {
    if (!kit) return;
    await kit.dataAdapter.prefetchData(user, { timeoutMs: ANSWERS_WITHIN });
    if (user !== wanted) return;
    kit.updateUserSync(user, fromCache);
    hasAnswered = true;
    tell();
  }

  return {
    /** Settles once the values that the device keeps can be read; the newest follow. */
    async setUser(user: FlagUser): Promise<void> {
      if (kit && JSON.stringify(user) === JSON.stringify(wanted)) return;
      wanted = user;
      kit = await (starting ??= start(user));
      if (user !== wanted) return;
      if (kit.dataAdapter.getDataSync(user)) kit.updateUserSync(user, fromCache);
      tell();
      void fetchFor(user);
    },

    refresh: () => fetchFor(wanted),

    /** Whether the values that the device keeps have been read. */
    isReady: () => kit !== undefined,

    subscribe(listener: () => void): () => void {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },

    /** Nothing while no value can be known. A gate that the service doesn't know is closed. */
    gate: (name: string, { recordsExposure }: FlagReading): boolean | undefined =>
      isKnowing() ? kit?.getFeatureGate(name, { disableExposureLog: !recordsExposure }).value : undefined,

    /** The same object until the service gives another. Experiments are configs too. */
    config: (name: string, { recordsExposure }: FlagReading): Record<string, unknown> | undefined =>
      isKnowing() ? kit?.getDynamicConfig(name, { disableExposureLog: !recordsExposure }).value : undefined,
  };

  function isKnowing(): boolean {
    return hasAnswered || Boolean(kit?.getContextHandle().values);
  }
}
