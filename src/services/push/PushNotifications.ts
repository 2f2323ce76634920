import { getLogger } from '@/core/monitoring/Logger';
import { platform } from '@/platform/device';
import { helpCentre } from '@/platform/helpCentre';
import { push } from '@/platform/push';

type Subscription = { remove: () => void };

let isInitialised = false;

export const PushNotifications = {
  /** Forwards each push token to the help centre SDK. Safe to call more than once. */
  initialise(): void {
    if (isInitialised) return;
    isInitialised = true;
    push.onToken((token) => void helpCentre.setPushToken(token).catch(() => undefined));
    push.onFailure(() => getLogger().info('Not registered for push notifications'));
  },

  /** Shows the permission prompt if it is still undecided. The token or failure listeners get the result. */
  registerForRemoteNotifications: (): void => void push.register(),

  addPushTokenListener: (callback: (token: string) => void): Subscription => ({ remove: push.onToken(callback) }),

  /** Called when the user denies the permission or the device doesn't support push. */
  addFailureListener: (callback: () => void): Subscription => ({ remove: push.onFailure(callback) }),

  /** iOS only: Android derives the badge from the notifications. */
  setBadgeCount(count = 0): void {
    if (platform === 'ios') push.setBadge(count);
  },
};
