export type Attributes = Record<string, unknown>;

export type MonitoringSettings = {
  clientToken: string;
  applicationId: string;
  environment: string;
  firstPartyHosts: readonly string[];
  resourceTracingSampling: number;
  sessionSampling: number;
  versionSuffix?: string;
};

/** The interface to the monitoring SDK. The native SDK buffers the first calls that are made before `start`. */
export type Monitoring = {
  start: (settings: MonitoringSettings) => Promise<void>;
  setUser: (user: { id: string; uuid: string }) => void;
  clearUser: () => void;
  addAttributes: (attributes: Attributes) => void;
  startView: (key: string, name: string) => void;
  log: Record<'debug' | 'info' | 'warn' | 'error', (message: string, context?: Attributes) => void>;
  addError: (message: string, stack: string, context: Attributes) => void;
  addFlagEvaluation: (name: string, value: unknown) => void;
  startSpan: (name: string) => Promise<string>;
  finishSpan: (id: string) => Promise<void>;
  /** Headers that tell the SDK a request's GraphQL operation. It strips them before the request is sent. */
  operationHeaders: (type: string, name: string) => Record<string, string>;
};
