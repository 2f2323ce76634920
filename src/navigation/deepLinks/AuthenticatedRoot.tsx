import { useEffect, type PropsWithChildren } from 'react';
import { UserStore } from '@/core/user/UserStore';
import { LoadingOverlayStore } from '@/modules/common';
import { RootNavigatorUtils } from '../RootNavigatorUtils';
import { DeepLinking } from './DeepLinking';

/** Retries pending deep links whenever the navigation state, the user or the loading overlay changes. */
export function AuthenticatedRoot({ children }: PropsWithChildren) {
  useEffect(() => {
    DeepLinking.flushPending();
    const unsubscribers = [
      RootNavigatorUtils.NavigatorRef.addListener('state', DeepLinking.flushPending),
      UserStore.subscribe(DeepLinking.flushPending),
      // After what the end of the task leads to, such as closing its screen.
      LoadingOverlayStore.subscribe(() => setTimeout(DeepLinking.flushPending)),
    ];
    return () => unsubscribers.forEach((unsubscribe) => unsubscribe());
  }, []);
  return children;
}
