import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { platform } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import type { PermissionName } from '@/platform/permissions.types';
import { AppIntroductionRoutes } from '../routes/nestedRoutes';

export type IntroductionStep = {
  route: (typeof AppIntroductionRoutes)[keyof typeof AppIntroductionRoutes];
  /** Each question comes once per installation, and only while the system may still ask. */
  canBeDisplayed: () => Promise<boolean>;
  markAsAsked: () => void;
};

type Question = Pick<IntroductionStep, 'route'> & { permission: PermissionName; storageKey: string; exists?: boolean };

export const PushNotificationPermissionPrompt = stepOf({
  route: AppIntroductionRoutes.PushNotificationPermissionPrompt,
  permission: 'notifications',
  storageKey: AsyncStorageKeys.PushNotificationPermissionRequested,
});

export const AppTrackingTransparencyPrompt = stepOf({
  route: AppIntroductionRoutes.AppTrackingTransparencyPrompt,
  permission: 'tracking',
  storageKey: AsyncStorageKeys.ATTPermissionRequested,
  exists: platform === 'ios',
});

function stepOf({ route, permission, storageKey, exists = true }: Question): IntroductionStep {
  // On a device that can't store the mark, whoever skips the question would be led back to it for ever.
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
