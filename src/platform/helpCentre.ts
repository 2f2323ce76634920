import Intercom from '@intercom/intercom-react-native';
import { platform } from './device';
import type { HelpCentre } from './helpCentre.types';
import { buildSettings } from './settings';

let start: Promise<unknown> | undefined;

/** Starts the kit on first use. A build without its settings has no help centre. */
async function withKit(call: (kit: typeof Intercom) => Promise<unknown>): Promise<void> {
  const { INTERCOM_APP_ID: appId, INTERCOM_IOS_API_KEY: iosKey, INTERCOM_ANDROID_API_KEY: androidKey } = buildSettings;
  const key = platform === 'ios' ? iosKey : androidKey;
  if (!appId || !key) return;
  start ??= Intercom.initialize(key, appId);
  await start;
  await call(Intercom);
}

export const helpCentre: HelpCentre = {
  setUserHash: (hash) => withKit((kit) => kit.setUserHash(hash)),
  logIn: (user) => withKit((kit) => kit.loginUserWithUserAttributes(user)),
  updateUser: (user) => withKit((kit) => kit.updateUser(user)),
  logOut: () => withKit((kit) => kit.logout()),
  setPushToken: (token) => withKit((kit) => kit.sendTokenToIntercom(token)),
};
