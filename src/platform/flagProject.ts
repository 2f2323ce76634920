import { LogLevel, type StatsigOptions, type StatsigUser } from '@statsig/js-client';
import { FlagClient } from './flags';
import { createListeners } from './listeners';
import { onConnected } from './networkState';
import { createRetry } from './retry';
import { buildSettings } from './settings';
import { untilUntouched } from './touches';

export type FlagUser = StatsigUser;
export type FlagReadOptions = { recordsExposure: boolean };

/** How long a new user keeps the previous one's values. Those that come later apply all the same. */
const PATIENCE_MS = 5000;
const REQUEST_TIMEOUT_MS = 30_000;
const fromCache = { disableBackgroundCacheRefresh: true };

const optionsFor = (localService: string | undefined): StatsigOptions => ({
  environment: { tier: 'production' },
  logLevel: LogLevel.None,
  networkConfig: {
    networkTimeoutMs: REQUEST_TIMEOUT_MS,
    ...(localService && { api: `${localService}/flags/v1`, initializeHashAlgorithm: 'none' }),
  },
  ...(localService && { disableStatsigEncoding: true }),
});

/**
 * A client for one project of the flag service. A new user whose values aren't cached keeps the previous user's for a
 * moment, so the UI doesn't flash back to the defaults. After a log-out they go at once: the next user is somebody else.
 */
export function createFlagProject(key: () => string | undefined) {
  const listeners = createListeners();
  let client: InstanceType<typeof FlagClient> | undefined;
  let currentUser: FlagUser = {};
  let isInitialised = false;
  let isMissing = false;
  let patience: ReturnType<typeof setTimeout> | undefined;

  async function start(user: FlagUser) {
    const started = new FlagClient(key() ?? '', user, optionsFor(buildSettings.LOCAL_SERVICE));
    // If the cache can't be read, carry on with the values from the network alone.
    await Promise.resolve(started.storageProvider.isReadyResolver()).catch(() => undefined);
    started.initializeSync(fromCache);
    return started;
  }

  let starting: ReturnType<typeof start> | undefined;

  /** Requests the user's values, and again until they have come. */
  async function refresh(): Promise<void> {
    const started = client;
    const user = currentUser;
    if (!started) return;
    const cached = started.dataAdapter.getDataSync(user);
    // Resolves in any case.
    await started.dataAdapter.prefetchData(user);
    if (user !== currentUser) return;
    isMissing = started.dataAdapter.getDataSync(user) === cached;
    if (isMissing) return retry.schedule();
    retry.reset();
    await apply(user);
  }

  const retry = createRetry(() => void refresh());
  onConnected(() => {
    if (isMissing) void refresh();
  });

  /** Replaces the values in use by the user's, or by none. */
  async function apply(user: FlagUser): Promise<void> {
    await untilUntouched();
    if (user !== currentUser) return;
    clearTimeout(patience);
    client?.updateUserSync(user, fromCache);
    isInitialised = true;
    listeners.emit();
  }

  return {
    /** Resolves once the cached values are readable. Fresh ones are fetched in the background. */
    async setUser(user: FlagUser): Promise<void> {
      if (client && JSON.stringify(user) === JSON.stringify(currentUser)) return;
      currentUser = user;
      client = await (starting ??= start(user));
      if (user !== currentUser) return;
      const isSignedOut = !user.userID;
      if (isSignedOut || client.dataAdapter.getDataSync(user)) client.updateUserSync(user, fromCache);
      listeners.emit();
      clearTimeout(patience);
      patience = setTimeout(() => void apply(user), PATIENCE_MS);
      retry.reset();
      void refresh();
    },

    refresh,

    /** Whether the cached values have been read. */
    isReady: () => client !== undefined,

    /** Whether fresh values have arrived, or are late. */
    isInitialised: () => isInitialised,

    subscribe: listeners.add,

    /** Logs an event to the flag service, which measures experiments by it. */
    logEvent: (...event: Parameters<InstanceType<typeof FlagClient>['logEvent']>) => client?.logEvent(...event),

    /** Undefined until there are cached or fetched values. An unknown gate is false. */
    gate: (name: string, { recordsExposure }: FlagReadOptions): boolean | undefined =>
      hasValues() ? client?.getFeatureGate(name, { disableExposureLog: !recordsExposure }).value : undefined,

    /** Returns the same object until new values arrive. Experiments are read as configs too. */
    config: (name: string, { recordsExposure }: FlagReadOptions): Record<string, unknown> | undefined =>
      hasValues() ? client?.getDynamicConfig(name, { disableExposureLog: !recordsExposure }).value : undefined,
  };

  function hasValues(): boolean {
    return Boolean(client?.getContextHandle().values);
  }
}
