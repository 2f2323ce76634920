/*
 * Passes help centre calls to the Intercom SDK. They all go through `withSdk`, which drops the
 * call if the build lacks the app id or the current platform's key, and otherwise waits for the
 * shared initialisation.
 */
import Intercom, { Space } from '@intercom/intercom-react-native';
import { platform } from './device';
import type { HelpCentre } from './helpCentre.types';
import { buildSettings } from './settings';
import { withSystemUi } from './systemUi';

let initialising: Promise<unknown> | undefined;

/** Initialises the SDK on first use. Does nothing in builds without its keys. */
async function withSdk(call: (sdk: typeof Intercom) => Promise<unknown>): Promise<void> {
  const { INTERCOM_APP_ID: appId, INTERCOM_IOS_API_KEY: iosKey, INTERCOM_ANDROID_API_KEY: androidKey } = buildSettings;
  const key = platform === 'ios' ? iosKey : androidKey;
  if (!appId || !key) return;
  // Calls that arrive together share this promise, so the SDK is initialised once and none of them
  // runs before it is ready.
  initialising ??= Intercom.initialize(key, appId);
  await initialising;
  await call(Intercom);
}

export const helpCentre: HelpCentre = {
  setUserHash: (hash) => withSdk((sdk) => sdk.setUserHash(hash)),
  logIn: (user) => withSdk((sdk) => sdk.loginUserWithUserAttributes(user)),
  updateUser: (user) => withSdk((sdk) => sdk.updateUser(user)),
  logOut: () => withSdk((sdk) => sdk.logout()),
  setPushToken: (token) => withSdk((sdk) => sdk.sendTokenToIntercom(token)),
  async present(space) {
    // Stays false if `withSdk` drops the call.
    let isShown = false;
    await withSdk(async (sdk) => {
      isShown = await withSystemUi(() => (space === 'articles' ? sdk.presentSpace(Space.helpCenter) : sdk.present()));
    });
    return isShown;
  },
};
