import { useEffect, type PropsWithChildren } from 'react';
import { UserStore } from '@/core/user/UserStore';
import { RootNavigatorUtils } from '../RootNavigatorUtils';
import { DeepLinking } from './DeepLinking';

/** While somebody is signed in, follows the links that wait for a screen or for the user. */
export function AuthenticatedRoot({ children }: PropsWithChildren) {
  useEffect(() => {
    DeepLinking.deliver();
    const ends = [
      RootNavigatorUtils.NavigatorRef.addListener('state', DeepLinking.deliver),
      UserStore.subscribe(DeepLinking.deliver),
    ];
    return () => ends.forEach((end) => end());
  }, []);
  return children;
}
