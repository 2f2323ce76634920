import { AsyncStorage } from '../../core/storage/AsyncStorage';
import { AsyncStorageKeys } from '../../core/storage/AsyncStorageKeys';
import { platform } from '../../platform/device';
import { permissions } from '../../platform/permissions';
import { AppIntroductionRoutes } from '../routes/nestedRoutes';

export type IntroductionStep = {
  route: (typeof AppIntroductionRoutes)[keyof typeof AppIntroductionRoutes];
  /** Each question comes once per installation, and only while the system may still ask. */
  canBeDisplayed: () => Promise<boolean>;
};

/** A mark that can't be read counts as made, so that nobody is asked again and again. */
async function wasAsked(key: string): Promise<boolean> {
  try {
    return JSON.parse(await AsyncStorage.getItem(key, 'false')) === true;
  } catch {
    return true;
  }
}

export const PushNotificationPermissionPrompt: IntroductionStep = {
  route: AppIntroductionRoutes.PushNotificationPermissionPrompt,
  canBeDisplayed: async () =>
    !(await wasAsked(AsyncStorageKeys.PushNotificationPermissionRequested)) &&
    (await permissions.check('notifications')) === 'denied',
};

export const AppTrackingTransparencyPrompt: IntroductionStep = {
  route: AppIntroductionRoutes.AppTrackingTransparencyPrompt,
  canBeDisplayed: async () =>
    platform === 'ios' &&
    !(await wasAsked(AsyncStorageKeys.ATTPermissionRequested)) &&
    (await permissions.check('tracking')) === 'denied',
};
