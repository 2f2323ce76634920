import { getLogger } from '@/core/monitoring/Logger';
import { platform } from '@/platform/device';
import { helpCentre } from '@/platform/helpCentre';
import { push } from '@/platform/push';

type Subscription = { remove: () => void };

let isInitialised = false;

export const PushNotifications = {
  /** Passes each token on to whoever sends messages. Calling it again changes nothing. */
  initialise(): void {
    if (isInitialised) return;
    isInitialised = true;
    push.onToken((token) => void helpCentre.setPushToken(token).catch(() => undefined));
    push.onFailure(() => getLogger().info('Not registered for push notifications'));
  },

  /** The system asks the user if it hasn't before. The listeners hear how it ended. */
  registerForRemoteNotifications: (): void => void push.register(),

  addPushTokenListener: (callback: (token: string) => void): Subscription => ({ remove: push.onToken(callback) }),

  /** For a registration that the user denied or the device can't do. */
  addFailureListener: (callback: () => void): Subscription => ({ remove: push.onFailure(callback) }),

  /** Android counts by itself. */
  setBadgeCount(count = 0): void {
    if (platform === 'ios') push.setBadge(count);
  },
};
