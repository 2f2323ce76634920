import { runningUpdateLabel } from '../../platform/appUpdates';
import { monitoring } from '../../platform/monitoring';
import { Environment } from '../settings/Environment';
import { monitoredIdentity, type MonitoredUser } from './MonitoredUser';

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

  setUser: (user: MonitoredUser) => monitoring.setUser(monitoredIdentity(user)),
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
  rum: { addFeatureFlagEvaluation },
  trace: { startSpan: monitoring.startSpan, finishSpan: monitoring.finishSpan },
};

function addFeatureFlagEvaluation(name: string, value: unknown): void {
  if (flagsOfView.get(name) === value) return;
  flagsOfView.set(name, value);
  monitoring.addFlagEvaluation(name, value);
}

function hostsOf(address: string | undefined): string[] {
  return address ? [new URL(address).hostname] : [];
}
