import { runningUpdateLabel } from '@/platform/appUpdates';
import { monitoring } from '@/platform/monitoring';
import { crash, hang } from '@/platform/testFaults';
import { Environment } from '../settings/Environment';
import { domainOf } from '../urls';

export type MonitoredUser = { selectedAccount?: { id?: number | null; uuid?: string | null } | null };

/** The part of the navigation container that view tracking needs. */
export type TrackedNavigation = {
  getCurrentRoute: () => { key: string; name: string } | undefined;
  addListener: (event: 'state', listener: () => void) => () => void;
};

let stopTracking: (() => void) | undefined;

/** Flags are read on every render, but each value is reported only once per view. */
const reportedFlags = new Map<string, unknown>();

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

  /** Monitoring identifies the selected account, not the person. */
  setUser: ({ selectedAccount }: MonitoredUser) =>
    monitoring.setUser({ id: selectedAccount?.id?.toString() ?? '', uuid: selectedAccount?.uuid ?? '' }),
  removeUser: () => monitoring.clearUser(),
  setAttributes: monitoring.addAttributes,

  /** Starts a view on each route change, and stops tracking the previous navigation container. */
  startTrackingViews(navigation: TrackedNavigation): void {
    stopTracking?.();
    let trackedKey = '';
    const track = () => {
      const route = navigation.getCurrentRoute();
      if (!route || route.key === trackedKey) return;
      trackedKey = route.key;
      reportedFlags.clear();
      monitoring.startView(route.key, route.name);
    };
    track();
    stopTracking = navigation.addListener('state', track);
  },

  log: monitoring.log,
  rum: { addError: monitoring.addError, addFeatureFlagEvaluation },
  trace: { startSpan: monitoring.startSpan, finishSpan: monitoring.finishSpan },

  crash,
  hang,
};

function addFeatureFlagEvaluation(name: string, value: unknown): void {
  if (reportedFlags.get(name) === value) return;
  reportedFlags.set(name, value);
  monitoring.addFlagEvaluation(name, value);
}

/** The service's domain without "www.", so that the SDK matches all its subdomains. */
function hostsOf(site: string | undefined): string[] {
  const domain = domainOf(site);
  return domain ? [domain] : [];
}
