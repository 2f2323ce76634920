/** Errors are grouped by what the user can do about them. */
export type FailureKind =
  | 'offline' // no response arrived
  | 'timeout'
  | 'refused' // the service rejected the request, and a retry won't help
  | 'unavailable' // a server error: a retry may help
  | 'unexpected';

export class Failure extends Error {
  override name = 'Failure';
  constructor(
    readonly kind: FailureKind,
    message: string,
    options?: ErrorOptions,
  ) {
    super(message, options);
  }
}

/** Classifies any caught value, including the errors of `fetch` and the GraphQL client. */
export function kindOfFailure(error: unknown): FailureKind {
  if (error instanceof Failure) return error.kind;
  if (!(error instanceof Error)) return 'unexpected';
  if ('statusCode' in error && typeof error.statusCode === 'number') return kindOfStatus(error.statusCode);
  return isNetworkError(error) ? 'offline' : 'unexpected';
}

export const kindOfStatus = (status: number): FailureKind => (status >= 500 ? 'unavailable' : 'refused');

/** `fetch` throws a plain Error on phones and a TypeError in browsers, so only the message sets it apart from a bug. */
const isNetworkError = ({ message }: Error): boolean =>
  /^(fetch failed|network request failed|failed to fetch|load failed|networkerror)/i.test(message);
