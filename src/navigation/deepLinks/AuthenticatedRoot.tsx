import { useEffect, type PropsWithChildren } from 'react';
import { onAppForegrounded } from '@/core/appState';
import { UserStore } from '@/core/user/UserStore';
import { LoadingOverlayStore } from '@/modules/common';
import { RootNavigatorUtils } from '../RootNavigatorUtils';
import { DeepLinking } from './DeepLinking';

/** Retries pending deep links whenever something that they wait for changes. */
export function AuthenticatedRoot({ children }: PropsWithChildren) {
  useEffect(() => {
    DeepLinking.flushPending();
    const foregrounding = onAppForegrounded(DeepLinking.flushPending);
    const unsubscribers = [
      () => foregrounding.remove(),
      RootNavigatorUtils.NavigatorRef.addListener('state', DeepLinking.flushPending),
      UserStore.subscribe(DeepLinking.flushPending),
      // After what the end of the task leads to, such as closing its screen.
      LoadingOverlayStore.subscribe(() => setTimeout(DeepLinking.flushPending)),
    ];
    return () => unsubscribers.forEach((unsubscribe) => unsubscribe());
  }, []);
  return children;
}
