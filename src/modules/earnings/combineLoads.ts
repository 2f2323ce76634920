import type { LoadState } from '@/modules/common';

/** Several requests as one: loaded once all of them are, and failed as soon as one has. A retry repeats only those that failed. */
export function combineLoads(...loads: LoadState[]): LoadState {
  const failed = loads.filter(({ hasFailed }) => hasFailed);
  const hasFailed = failed.length > 0;
  return {
    hasFailed,
    isLoading: !hasFailed && loads.some(({ isLoading }) => isLoading),
    onRetry: () => failed.forEach(({ onRetry }) => onRetry()),
    refresh: () => Promise.all(loads.map(({ refresh }) => refresh())),
  };
}
