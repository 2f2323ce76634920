/*
 * Registers the device for push and reports by subscription. Tokens reach `onToken` through Expo's
 * own listener, while a refused permission and a thrown error both end in `failures`.
 */
import * as Notifications from 'expo-notifications';
import { createListeners } from './listeners';
import { permissions } from './permissions';
import type { Push } from './push.types';

const failures = createListeners();

export const push: Push = {
  async register() {
    try {
      // Fetching the token also calls the `onToken` listeners.
      if ((await permissions.request('notifications')) === 'granted') await Notifications.getDevicePushTokenAsync();
      else failures.emit();
    } catch {
      failures.emit(); // a device without the platform's push service
    }
  },

  onToken(listener) {
    const subscription = Notifications.addPushTokenListener(({ data }) => listener(String(data)));
    return () => subscription.remove();
  },

  onFailure: failures.add,
  // Swallows a rejection, since callers get no promise to handle it on.
  setBadge: (count) => void Notifications.setBadgeCountAsync(count).catch(() => undefined),
};
