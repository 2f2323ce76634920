/*
 * Combines the shared scheme with the current platform's launch and store URLs, so callers needn't
 * check the platform.
 */
import { platform } from './device';

const scheme = 'snapchat://';

export const snapchatUrls = {
  scheme,
  ...{
    ios: { launch: scheme, storePage: 'https://apps.apple.com/us/app/snapchat/id447188370' },
    android: {
      launch: `${scheme}creativekit/camera`,
      storePage: 'https://play.google.com/store/apps/details?id=com.snapchat.android',
    },
  }[platform],
};
