import { useEffect, useState, type PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import type { FlagUser } from '@/platform/flagProject';
import { useLocale } from '../locale';
import type { User } from '../user/User';
import { useUserStore } from '../user/UserStore';
import { mainFlags, warehouseNativeFlags, type FlagProject } from './flagProjects';
import { createStatsigUser, createWarehouseNativeUser } from './flagUsers';

export const FlagsProvider = ({ children }: PropsWithChildren) =>
  useFlagsOfUser(mainFlags, createStatsigUser) ? children : null;

export const StatsigWnProvider = ({ children }: PropsWithChildren) =>
  useFlagsOfUser(warehouseNativeFlags, createWarehouseNativeUser) ? children : null;

/**
 * Keeps a project's flags those of whoever is signed in. Says whether the values of the last time have been read from
 * the device; the first screen waits for those, never for the service.
 */
function useFlagsOfUser(project: FlagProject, describe: (user: User | null, locale: string) => FlagUser): boolean {
  const { locale } = useLocale();
  const user = useUserStore((state) => state.user);
  const [isReady, setIsReady] = useState(project.isReady);

  useEffect(() => {
    void project.setUser(describe(user, locale)).then(() => setIsReady(true));
  }, [project, describe, user, locale]);

  // Flags may have been switched while the app was out of sight, an outage most of all.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void project.refresh();
    });
    return () => subscription.remove();
  }, [project]);

  return isReady;
}
