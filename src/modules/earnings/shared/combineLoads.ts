import type { LoadState } from '@/modules/common';

/** Several requests as one. A retry repeats only those that failed. */
export function combineLoads(...loads: LoadState[]): Omit<LoadState, 'refresh'> {
  const failed = loads.filter(({ hasFailed }) => hasFailed);
  const hasFailed = failed.length > 0;
  return {
    hasFailed,
    isLoading: !hasFailed && loads.some(({ isLoading }) => isLoading),
    onRetry: () => failed.forEach(({ onRetry }) => onRetry()),
  };
}
