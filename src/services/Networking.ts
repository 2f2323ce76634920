/*
 * Checks the network state in the background and logs a device that is offline, shows the toast
 * for a missing connection, and passes on `getCurrentIp`. The check repeats itself by timer while
 * the state is undecided, so its promise can resolve before the last attempt has run.
 */
import { getCurrentIp } from '@/core/getCurrentIp';
import { Toast } from '@/core/handles/toast';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { DataDog } from '@/core/monitoring/DataDog';
import { i18nInstance } from '@/i18n/language';
import { readNetworkState, refreshNetworkState } from '@/platform/networkState';

const MAX_ATTEMPTS = 3;
const RETRY_DELAY_MS = 200;

export const Networking = {
  /** Only logs a warning when the device is offline, so there is no need to await it. */
  async isInternetReachable(attempt = 1): Promise<void> {
    try {
      const state = await readNetworkState();
      const isUndecided = state.isConnected === null || state.isInternetReachable === null;
      // The third attempt is judged as it stands: an `isConnected` that is still null then counts
      // as offline and is logged.
      if (isUndecided && attempt < MAX_ATTEMPTS) {
        await refreshNetworkState();
        setTimeout(() => void Networking.isInternetReachable(attempt + 1), RETRY_DELAY_MS);
      } else if (!state.isConnected) {
        DataDog.log.warn('Error in function isInternetReachable inside Networking module', state);
      }
    } catch (error) {
      CrashReporting.captureError(error);
    }
  },

  displayInternetConnectivityIssueToast(): void {
    Toast.show({ type: 'error', message: i18nInstance.t('Global:noInternet'), timeToDismiss: 5000 });
  },

  getCurrentIp,
};
