import { useEffect, useState, type PropsWithChildren } from 'react';
import type { FlagUser } from '@/platform/flagProject';
import { onAppForegrounded } from '../appState';
import { useLocale } from '../locale';
import type { User } from '../user/User';
import { useUserStore } from '../user/UserStore';
import { mainFlags, userFlags, type FlagProject } from './flagProjects';
import { createMainFlagsUser, createUserFlagsUser } from './flagUsers';

export const FlagsProvider = ({ children }: PropsWithChildren) =>
  useSyncFlagUser(mainFlags, createMainFlagsUser) ? children : null;

export const UserFlagsProvider = ({ children }: PropsWithChildren) =>
  useSyncFlagUser(userFlags, createUserFlagsUser) ? children : null;

/**
 * Keeps the project's user in sync with the signed-in user. Returns whether the cached flags have been read from
 * storage: the first screen waits for those, never for the network.
 */
function useSyncFlagUser(project: FlagProject, toFlagUser: (user: User | null, locale: string) => FlagUser): boolean {
  const { locale } = useLocale();
  const user = useUserStore((state) => state.user);
  const [isReady, setIsReady] = useState(project.isReady);

  useEffect(() => {
    void project.setUser(toFlagUser(user, locale)).then(() => setIsReady(true));
  }, [project, toFlagUser, user, locale]);

  // Flags, above all the outage switch, may have changed while the app was in the background.
  useEffect(() => {
    const subscription = onAppForegrounded(() => void project.refresh());
    return () => subscription.remove();
  }, [project]);

  return isReady;
}
