/**
 * Reduces the state of requests to one of four texts and answers questions about several of them
 * at once. An error wins over loading, and a request with neither counts as SUCCESS, so
 * `getResponseStatus` never returns INITIAL.
 */
export const ResponseStatus = { INITIAL: 'INITIAL', LOADING: 'LOADING', SUCCESS: 'SUCCESS', ERROR: 'ERROR' } as const;
export type ResponseStatus = keyof typeof ResponseStatus;

/** The combined status of several requests. */
export const responseStatus = {
  isLoading: (...statuses: ResponseStatus[]): boolean => statuses.includes(ResponseStatus.LOADING),
  hasError: (...statuses: ResponseStatus[]): boolean => statuses.includes(ResponseStatus.ERROR),
  isInitial: (...statuses: ResponseStatus[]): boolean => statuses.includes(ResponseStatus.INITIAL),
  // Unlike the other checks, which need one match, this needs all to match; without arguments it
  // is true.
  isFetched: (...statuses: ResponseStatus[]): boolean => statuses.every((status) => status === ResponseStatus.SUCCESS),

  getResponseStatus({ error, loading }: { error?: unknown; loading?: boolean }): ResponseStatus {
    if (error) return ResponseStatus.ERROR;
    return loading ? ResponseStatus.LOADING : ResponseStatus.SUCCESS;
  },
};

/**
 * Taking the functions out of the object works because none of them uses `this`.
 */
export const { isLoading, hasError, isInitial, isFetched, getResponseStatus } = responseStatus;
