import { Failure, kindOfStatus, type FailureKind } from '@/core/errors/Failure';
import { Environment } from '@/core/settings/Environment';
import { defaultErrorHandler, linkInfoErrorHandler } from './errorToasts';

export type HttpRequest = {
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  baseURL?: string;
  /** The path below the base address, or a whole address. */
  url?: string;
  /** What becomes the query; values that are missing are left out. */
  params?: Readonly<Record<string, string | number | boolean | null | undefined>>;
  /** The body, sent as JSON. */
  data?: unknown;
  headers?: Readonly<Record<string, string>>;
  timeout?: number;
  timeoutErrorMessage?: string;
  /** Which statuses count as success; 200 to 299 unless given. */
  validateStatus?: (status: number) => boolean;
  /** No toast for any failure. */
  skipAllErrorHandling?: boolean;
  /** No toast for these statuses; 0 stands for no answer. */
  manualErrorHandlerFor?: readonly (number | 'ALL')[];
};

export type HttpAnswer = {
  status: number;
  /** The body, parsed if it is JSON. */
  data: unknown;
  /** Where the answer came from, after all redirects. */
  url: string;
};

/** An answer that doesn't count as success, or none at all. */
export class HttpFailure extends Failure {
  override name = 'HttpFailure';
  constructor(
    kind: FailureKind,
    message: string,
    readonly answer?: HttpAnswer,
    options?: ErrorOptions,
  ) {
    super(kind, message, options);
  }
}

/** Plain requests to whoever isn't the GraphQL service. They carry no token but one that the caller gives. */
export const HttpClient = {
  /** Tells the user about a failure, unless told not to, and then the caller. */
  async request(description: HttpRequest): Promise<HttpAnswer> {
    try {
      return await send(description);
    } catch (error) {
      if (!description.skipAllErrorHandling) showFailure(error, description);
      throw error;
    }
  },
};

function showFailure(error: unknown, { baseURL = '', manualErrorHandlerFor = [] }: HttpRequest): void {
  if (!(error instanceof HttpFailure)) return defaultErrorHandler();
  if (manualErrorHandlerFor.includes('ALL') || manualErrorHandlerFor.includes(error.answer?.status ?? 0)) return;
  const linkInfo = Environment.LINK_INFO_ENDPOINT;
  if (linkInfo && baseURL.includes(linkInfo)) linkInfoErrorHandler(error);
  else defaultErrorHandler();
}

async function send(description: HttpRequest): Promise<HttpAnswer> {
  const { method = 'GET', data, headers, timeout, timeoutErrorMessage, validateStatus = isSuccess } = description;
  const address = addressOf(description);
  const body = data === undefined ? undefined : JSON.stringify(data);
  const abort = new AbortController();
  const timer = timeout === undefined ? undefined : setTimeout(() => abort.abort(), timeout);
  const answer = await fetch(address, {
    method,
    body,
    headers: { ...headers, ...(body !== undefined && { 'Content-Type': 'application/json' }) },
    signal: abort.signal,
  })
    .then(read)
    .catch((cause: unknown) => {
      const isLate = abort.signal.aborted;
      const message = isLate ? (timeoutErrorMessage ?? `No answer within ${timeout} ms`) : 'No answer';
      throw new HttpFailure(isLate ? 'timeout' : 'offline', message, undefined, { cause });
    })
    .finally(() => clearTimeout(timer));
  if (validateStatus(answer.status)) return answer;
  throw new HttpFailure(kindOfStatus(answer.status), `Request failed with status code ${answer.status}`, answer);
}

const isSuccess = (status: number): boolean => status >= 200 && status < 300;

function addressOf({ baseURL = '', url = '', params = {} }: HttpRequest): string {
  const isWhole = !baseURL || /^[a-z][a-z0-9+.-]*:\/\//i.test(url);
  const address = isWhole || !url ? url || baseURL : `${baseURL.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`;
  const query = new URLSearchParams(
    Object.entries(params).flatMap(([name, value]) =>
      value === undefined || value === null ? [] : [[name, String(value)]],
    ),
  ).toString();
  if (!query) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
}

async function read(response: Response): Promise<HttpAnswer> {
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
