/*
 * Gives a browser the same constants as a phone, computed on import. The app's ID and version come
 * from the Expo config.
 */
import Constants from 'expo-constants';
import type { PlatformName } from './device';
import { simulationOf } from './simulation.web';

/** `?os=android` in the URL simulates Android until the tab is closed. */
function simulatedPlatform(): PlatformName {
  // Without a window there is neither a URL nor storage to ask.
  if (typeof window === 'undefined') return 'ios';
  const requested = simulationOf('os');
  // Stored before it is read below, so the choice outlasts the parameter. Any value but `android`
  // switches back to iOS.
  if (requested) window.sessionStorage.setItem('platform', requested);
  return window.sessionStorage.getItem('platform') === 'android' ? 'android' : 'ios';
}

export const platform: PlatformName = simulatedPlatform();

export const device = { isTablet: false, type: 'browser', model: 'Browser', modelId: '', systemVersion: '' };

export const app = {
  id: Constants.expoConfig?.ios?.bundleIdentifier ?? '',
  version: Constants.expoConfig?.version ?? '',
  build: '0',
};
