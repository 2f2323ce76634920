import Constants from 'expo-constants';
import type { PlatformName } from './device';

/** `?os=android` in the address shows the app as it looks there, for as long as the tab lives. */
function imitatedPlatform(): PlatformName {
  if (typeof window === 'undefined') return 'ios';
  const asked = new URLSearchParams(window.location.search).get('os');
  if (asked) window.sessionStorage.setItem('platform', asked);
  return window.sessionStorage.getItem('platform') === 'android' ? 'android' : 'ios';
}

export const platform: PlatformName = imitatedPlatform();

export const device = { isTablet: false, type: 'browser', model: 'Browser', modelId: '', systemVersion: '' };

export const app = {
  id: Constants.expoConfig?.ios?.bundleIdentifier ?? '',
  version: Constants.expoConfig?.version ?? '',
  build: '0',
};
