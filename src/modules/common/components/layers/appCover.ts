import { useEffect } from 'react';
import { createStore, useStore } from 'zustand';

const coverCount = createStore(() => 0);

/** Android has no modal views, only modal windows, so an overlay has to hide the screens below from TalkBack. */
export function useCoverApp(isActive: boolean): void {
  useEffect(() => {
    if (!isActive) return;
    coverCount.setState((count) => count + 1);
    return () => coverCount.setState((count) => count - 1);
  }, [isActive]);
}

export const useIsAppCovered = (): boolean => useStore(coverCount, (count) => count > 0);
