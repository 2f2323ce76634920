import type { LoadState } from './useLoadState';

/** Several requests as one. An error shows while others still load, and a retry repeats only those that failed. */
export function combineLoads(...loads: LoadState[]): LoadState {
  const failed = loads.filter(({ hasFailed }) => hasFailed);
  const hasFailed = failed.length > 0;
  return {
    hasFailed,
    isLoading: !hasFailed && loads.some(({ isLoading }) => isLoading),
    onRetry: () => failed.forEach(({ onRetry }) => onRetry()),
  };
}
