import {
  DATADOG_GRAPH_QL_OPERATION_NAME_HEADER,
  DATADOG_GRAPH_QL_OPERATION_TYPE_HEADER,
  CoreConfiguration,
  DdLogs,
  DdRum,
  DdSdkReactNative,
  DdTrace,
  ErrorSource,
  PropagatorType,
  RumConfiguration,
  TrackingConsent,
  LogsConfiguration,
  TraceConfiguration,
} from '@datadog/mobile-react-native';
import type { Attributes, Monitoring, MonitoringSettings } from './monitoring.types';
import { buildSettings } from './settings';

const configurationOf = (settings: MonitoringSettings) =>
  new CoreConfiguration(settings.clientToken, settings.environment, TrackingConsent.GRANTED, {
    site: 'US1',
    versionSuffix: settings.versionSuffix,
    logsConfiguration: new LogsConfiguration({}),
    traceConfiguration: new TraceConfiguration({}),
    rumConfiguration: new RumConfiguration(settings.applicationId, true, true, true, {
      trackFetchResources: true,
      nativeCrashReportEnabled: true,
      sessionSampleRate: settings.sessionSampling,
      resourceTraceSampleRate: settings.resourceTracingSampling,
      firstPartyHosts: settings.firstPartyHosts.map((match) => ({
        match,
        propagatorTypes: [PropagatorType.DATADOG, PropagatorType.TRACECONTEXT],
      })),
    }),
  });

/**
 * The SDK records the URL of every request, and none of its hooks can change it. What follows the path can hold tokens
 * and whatever a creator typed, also where it is encoded as part of the path.
 */
function trimRecordedUrls(): void {
  const { startResource } = DdRum;
  DdRum.startResource = (key, method, url, ...rest) =>
    startResource(key, method, url.replace(/(?:[?#]|%3f|%23).*$/is, ''), ...rest);
}

/** Monitoring must never break the app, so SDK errors are ignored. */
const send = (call: Promise<unknown>) => {
  call.catch(() => undefined);
};

export const monitoring: Monitoring = {
  async start(settings) {
    // The local service's token is fake, so builds that use it report nothing.
    if (!settings.clientToken || buildSettings.LOCAL_SERVICE) return;
    trimRecordedUrls();
    await DdSdkReactNative.initialize(configurationOf(settings));
  },
  // The SDK ignores an empty ID, and would keep reporting the previous user.
  setUser: ({ id, uuid }) =>
    send(id ? DdSdkReactNative.setUserInfo({ id, extraInfo: { uuid } }) : DdSdkReactNative.clearUserInfo()),
  clearUser: () => send(DdSdkReactNative.clearUserInfo()),
  addAttributes: (attributes) => send(DdSdkReactNative.addAttributes(attributes)),
  startView: (key, name) => send(DdRum.startView(key, name)),
  log: {
    debug: (message: string, context?: Attributes) => send(DdLogs.debug(message, context)),
    info: (message: string, context?: Attributes) => send(DdLogs.info(message, context)),
    warn: (message: string, context?: Attributes) => send(DdLogs.warn(message, context)),
    error: (message: string, context?: Attributes) => send(DdLogs.error(message, context)),
  },
  addError: (message, stack, context) => send(DdRum.addError(message, ErrorSource.SOURCE, stack, context)),
  addFlagEvaluation: (name, value) => send(DdRum.addFeatureFlagEvaluation(name, value)),
  startSpan: (name) => DdTrace.startSpan(name),
  finishSpan: (id) => DdTrace.finishSpan(id),
  operationHeaders: (type, name) => ({
    [DATADOG_GRAPH_QL_OPERATION_TYPE_HEADER]: type,
    [DATADOG_GRAPH_QL_OPERATION_NAME_HEADER]: name,
  }),
};
