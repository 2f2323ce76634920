import { useEffect, type PropsWithChildren } from 'react';
import { UserStore } from '@/core/user/UserStore';
import { RootNavigatorUtils } from '../RootNavigatorUtils';
import { DeepLinking } from './DeepLinking';

/** Retries pending deep links whenever the navigation state or the user changes. */
export function AuthenticatedRoot({ children }: PropsWithChildren) {
  useEffect(() => {
    DeepLinking.flushPending();
    const unsubscribers = [
      RootNavigatorUtils.NavigatorRef.addListener('state', DeepLinking.flushPending),
      UserStore.subscribe(DeepLinking.flushPending),
    ];
    return () => unsubscribers.forEach((unsubscribe) => unsubscribe());
  }, []);
  return children;
}
