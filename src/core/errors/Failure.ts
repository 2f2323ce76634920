/** What went wrong, as far as it changes what the user can do about it. */
export type FailureKind =
  | 'offline' // no answer came
  | 'timeout'
  | 'refused' // the service doesn't take this request, now or later
  | 'unavailable' // the service can't answer now
  | 'unexpected';

/** The app's own error: whoever throws it says which kind it is. */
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

/** The kind of whatever was caught, also of what the platform and the GraphQL client throw. */
export function kindOfFailure(error: unknown): FailureKind {
  if (error instanceof Failure) return error.kind;
  if (!(error instanceof Error)) return 'unexpected';
  if ('statusCode' in error && typeof error.statusCode === 'number') return kindOfStatus(error.statusCode);
  return isWithoutAnswer(error) ? 'offline' : 'unexpected';
}

export const kindOfStatus = (status: number): FailureKind => (status >= 500 ? 'unavailable' : 'refused');

/** `fetch` fails with a plain error on phones and with a TypeError in browsers; only its words tell it from a mistake. */
const isWithoutAnswer = ({ message }: Error): boolean =>
  /^(fetch failed|network request failed|failed to fetch|load failed|networkerror)/i.test(message);
