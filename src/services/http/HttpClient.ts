import { Failure, kindOfStatus, type FailureKind } from '@/core/errors/Failure';
import { Environment } from '@/core/settings/Environment';
import { unmonitoredFetch } from '@/platform/unmonitoredFetch';
import { defaultErrorHandler, linkInfoErrorHandler } from './errorToasts';

export type HttpRequest = {
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  baseURL?: string;
  /** A path relative to `baseURL`, or an absolute URL. */
  url?: string;
  /** Query parameters. Null and undefined values are left out. */
  params?: Readonly<Record<string, string | number | boolean | null | undefined>>;
  /** The body, sent as JSON. */
  data?: unknown;
  headers?: Readonly<Record<string, string>>;
  /** In milliseconds; 30 seconds unless given. */
  timeout?: number;
  timeoutErrorMessage?: string;
  /** Which statuses count as success; 200 to 299 unless given. */
  validateStatus?: (status: number) => boolean;
  /** Whoever knows the URL can use it, so monitoring mustn't record it. */
  hasSecretUrl?: boolean;
  /** No toast for any failure. */
  skipAllErrorHandling?: boolean;
  /** No toast for these statuses; 0 stands for no response. */
  manualErrorHandlerFor?: readonly (number | 'ALL')[];
};

export type HttpResponse = {
  status: number;
  /** The body, parsed if it is JSON. */
  data: unknown;
  /** The final URL, after redirects. */
  url: string;
};

/** An error status, or no response at all. */
export class HttpFailure extends Failure {
  override name = 'HttpFailure';
  constructor(
    kind: FailureKind,
    message: string,
    readonly response?: HttpResponse,
    options?: ErrorOptions,
  ) {
    super(kind, message, options);
  }
}

/** Android has no timeout of its own. */
const TIMEOUT_MS = 30_000;

/** HTTP requests outside GraphQL. No access token is added: pass one in `headers` if it is needed. */
export const HttpClient = {
  /** On failure, shows an error toast unless the config opts out, and rejects in any case. */
  async request(config: HttpRequest): Promise<HttpResponse> {
    try {
      return await send(config);
    } catch (error) {
      if (!config.skipAllErrorHandling) showFailure(error, config);
      throw error;
    }
  },
};

function showFailure(error: unknown, { baseURL = '', manualErrorHandlerFor = [] }: HttpRequest): void {
  if (!(error instanceof HttpFailure)) return defaultErrorHandler();
  if (manualErrorHandlerFor.includes('ALL') || manualErrorHandlerFor.includes(error.response?.status ?? 0)) return;
  const linkInfo = Environment.LINK_INFO_ENDPOINT;
  if (linkInfo && baseURL.includes(linkInfo)) linkInfoErrorHandler(error);
  else defaultErrorHandler();
}

async function send(config: HttpRequest): Promise<HttpResponse> {
  const {
    method = 'GET',
    data,
    headers,
    timeout = TIMEOUT_MS,
    timeoutErrorMessage,
    validateStatus = isSuccess,
  } = config;
  const request = config.hasSecretUrl ? unmonitoredFetch : fetch;
  const url = buildUrl(config);
  const body = data === undefined ? undefined : JSON.stringify(data);
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  const response = await request(url, {
    method,
    body,
    headers: { ...headers, ...(body !== undefined && { 'Content-Type': 'application/json' }) },
    signal: abort.signal,
  })
    .then(readResponse)
    .catch((cause: unknown) => {
      const isTimeout = abort.signal.aborted;
      const message = isTimeout ? (timeoutErrorMessage ?? `No response within ${timeout} ms`) : 'No response';
      throw new HttpFailure(isTimeout ? 'timeout' : 'offline', message, undefined, { cause });
    })
    .finally(() => clearTimeout(timer));
  if (validateStatus(response.status)) return response;
  throw new HttpFailure(kindOfStatus(response.status), `Request failed with status code ${response.status}`, response);
}

const isSuccess = (status: number): boolean => status >= 200 && status < 300;

function buildUrl({ baseURL = '', url = '', params = {} }: HttpRequest): string {
  const isAbsolute = !baseURL || /^[a-z][a-z0-9+.-]*:\/\//i.test(url);
  const fullUrl = isAbsolute || !url ? url || baseURL : `${baseURL.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`;
  const query = new URLSearchParams(
    Object.entries(params).flatMap(([name, value]) =>
      value === undefined || value === null ? [] : [[name, String(value)]],
    ),
  ).toString();
  if (!query) return fullUrl;
  return `${fullUrl}${fullUrl.includes('?') ? '&' : '?'}${query}`;
}

async function readResponse(response: Response): Promise<HttpResponse> {
  const text = await response.text();
  return { status: response.status, data: parse(text), url: response.url };
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
