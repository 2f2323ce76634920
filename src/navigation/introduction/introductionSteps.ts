import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { platform } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import type { PermissionName } from '@/platform/permissions.types';
import { AppIntroductionRoutes } from '../routes/nestedRoutes';

export type IntroductionStep = {
  route: (typeof AppIntroductionRoutes)[keyof typeof AppIntroductionRoutes];
  /** Each prompt shows once per installation, and only while the permission can still be requested. */
  canBeDisplayed: () => Promise<boolean>;
  markAsAsked: () => void;
};

type StepConfig = Pick<IntroductionStep, 'route'> & {
  permission: PermissionName;
  storageKey: string;
  exists?: boolean;
};

export const PushNotificationPermissionPrompt = createStep({
  route: AppIntroductionRoutes.PushNotificationPermissionPrompt,
  permission: 'notifications',
  storageKey: AsyncStorageKeys.PushNotificationPermissionRequested,
});

export const AppTrackingTransparencyPrompt = createStep({
  route: AppIntroductionRoutes.AppTrackingTransparencyPrompt,
  permission: 'tracking',
  storageKey: AsyncStorageKeys.ATTPermissionRequested,
  exists: platform === 'ios',
});

function createStep({ route, permission, storageKey, exists = true }: StepConfig): IntroductionStep {
  // Also kept in memory: if storage fails, a user who skips the prompt would otherwise be sent back to it forever.
  let wasAskedInThisRun = false;
  return {
    route,
    async canBeDisplayed() {
      if (!exists || wasAskedInThisRun) return false;
      const wasAsked = JSON.parse(await AsyncStorage.getItem(storageKey, 'false')) === true;
      return !wasAsked && (await permissions.check(permission)) === 'denied';
    },
    markAsAsked() {
      wasAskedInThisRun = true;
      AsyncStorage.setItem(storageKey, 'true').catch(() => undefined);
    },
  };
}
