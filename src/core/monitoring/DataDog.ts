import { runningUpdateLabel } from '@/platform/appUpdates';
import { monitoring } from '@/platform/monitoring';
import { parseAddress } from '../addresses';
import { Environment } from '../settings/Environment';

export type MonitoredUser = { selectedAccount?: { id?: number | null; uuid?: string | null } | null };

/** The part of the navigation container that view tracking needs. */
export type TrackedNavigation = {
  getCurrentRoute: () => { key: string; name: string } | undefined;
  addListener: (event: 'state', listener: () => void) => () => void;
};

let stopTracking: (() => void) | undefined;

/** Flags are read at every draw, but a view needs each value once. */
const flagsOfView = new Map<string, unknown>();

export const DataDog = {
  async initialise(): Promise<void> {
    const label = await runningUpdateLabel();
    await monitoring.start({
      clientToken: Environment.DATA_DOG_CLIENT_TOKEN ?? '',
      applicationId: Environment.DATA_DOG_APPLICATION_ID ?? '',
      environment: 'production',
      firstPartyHosts: hostsOf(Environment.PROFILE_ENDPOINT),
      resourceTracingSampling: 20,
      sessionSampling: 20,
      ...(label && { versionSuffix: `codepush.${label}` }),
    });
  },

  /** Monitoring knows the account that is worked on, not the person. */
  setUser: ({ selectedAccount }: MonitoredUser) =>
    monitoring.setUser({ id: selectedAccount?.id?.toString() ?? '', uuid: selectedAccount?.uuid ?? '' }),
  removeUser: () => monitoring.clearUser(),
  setAttributes: monitoring.addAttributes,

  /** Each route change becomes a view. A container that comes later takes the place of the former one. */
  startTrackingViews(navigation: TrackedNavigation): void {
    stopTracking?.();
    let shown = '';
    const track = () => {
      const route = navigation.getCurrentRoute();
      if (!route || route.key === shown) return;
      shown = route.key;
      flagsOfView.clear();
      monitoring.startView(route.key, route.name);
    };
    track();
    stopTracking = navigation.addListener('state', track);
  },

  log: monitoring.log,
  rum: { addError: monitoring.addError, addFeatureFlagEvaluation },
  trace: { startSpan: monitoring.startSpan, finishSpan: monitoring.finishSpan },
};

function addFeatureFlagEvaluation(name: string, value: unknown): void {
  if (flagsOfView.get(name) === value) return;
  flagsOfView.set(name, value);
  monitoring.addFlagEvaluation(name, value);
}

/** The service's own domain, which counts for every host below it. */
function hostsOf(site: string | undefined): string[] {
  const url = parseAddress(site);
  return url ? [url.hostname.replace(/^www\./, '')] : [];
}
