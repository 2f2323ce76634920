import { getLogger } from '@/core/monitoring/Logger';
import { platform } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { push } from '@/platform/push';
import { Intercom } from '../helpCentre/Intercom';

type Subscription = { remove: () => void };

let isInitialised = false;

export const PushNotifications = {
  /** Forwards each push token to the help centre. Safe to call more than once. */
  initialise(): void {
    if (isInitialised) return;
    isInitialised = true;
    push.onToken(Intercom.setPushToken);
    push.onFailure(() => getLogger().info('Not registered for push notifications'));
  },

  /** Shows the permission prompt if it is still undecided. The token or failure listeners get the result. */
  registerForRemoteNotifications: (): void => void push.register(),

  /** The same for a user who has allowed notifications, without a prompt for any other. Returns whether it is the case. */
  async registerIfGranted(): Promise<boolean> {
    const isGranted = (await permissions.check('notifications')) === 'granted';
    if (isGranted) PushNotifications.registerForRemoteNotifications();
    return isGranted;
  },

  addPushTokenListener: (callback: (token: string) => void): Subscription => ({ remove: push.onToken(callback) }),

  /** Called when the user denies the permission or the device doesn't support push. */
  addFailureListener: (callback: () => void): Subscription => ({ remove: push.onFailure(callback) }),

  /** iOS only: Android derives the badge from the notifications. */
  setBadgeCount(count = 0): void {
    if (platform === 'ios') push.setBadge(count);
  },
};
