import { Linking } from 'react-native';
import { openUrl } from './openUrl';

/** Other apps, by a URL of their own scheme. The scheme must be listed in `urlSchemes`. */
export const otherApps = {
  isInstalled: (url: string): Promise<boolean> => Linking.canOpenURL(url),
  /** Resolves to whether the app opened. */
  open: (url: string): Promise<boolean> => openUrl(url),
};
