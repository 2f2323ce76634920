import { useEffect, useState } from 'react';
import { CrashReporting } from '../../../core/monitoring/CrashReporting';

/** Loads anew when a list shows again. Until that is done, the cached list may still hold the other list's links. */
export function useReload(refetch: () => Promise<void>, isNeeded: boolean): boolean {
  const [isReloading, setIsReloading] = useState(isNeeded);
  const [reload] = useState(() => refetch);

  useEffect(() => {
    if (!isNeeded) return;
    reload()
      .catch((error: unknown) => CrashReporting.captureError(error))
      .finally(() => setIsReloading(false));
  }, [isNeeded, reload]);

  return isReloading;
}
