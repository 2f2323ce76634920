import { useRef } from 'react';
import { permissions } from '@/platform/permissions';
import type { PermissionName, PermissionStatus } from '@/platform/permissions.types';
import { isGranted } from '@/services/media/Permissions';

/** "declined": the user has just said no, and needs no explanation. "blocked": only the system's settings can help. */
type Outcome = 'granted' | 'declined' | 'blocked';

/** Returns a function that gets the permission when it is needed. The system's prompt shows at most once per screen. */
export function useDevicePermission(name: PermissionName): () => Promise<Outcome> {
  const hasRequested = useRef(false);
  return async () => {
    const status = await permissions.check(name).catch((): PermissionStatus => 'denied');
    if (isGranted(status)) return 'granted';
    if (status === 'blocked' || hasRequested.current) return 'blocked';
    const decision = await permissions.request(name);
    hasRequested.current = true;
    return isGranted(decision) ? 'granted' : 'declined';
  };
}
