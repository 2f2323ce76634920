/*
 * Records help centre calls through `recordLocally` instead of showing anything, with a `kind`
 * that tells them apart.
 */
import type { HelpCentre } from './helpCentre.types';
import { recordLocally } from './localService.web';

const record = async (kind: string, content: Record<string, unknown> = {}) =>
  recordLocally('help-centre', { kind, ...content });

export const helpCentre: HelpCentre = {
  setUserHash: (hash) => record('hash', { hash }),
  logIn: (user) => record('logIn', user),
  updateUser: (user) => record('update', user),
  logOut: () => record('logOut'),
  setPushToken: (token) => record('pushToken', { token }),
  async present(space) {
    await record('present', { space });
    // Tells the caller that no SDK screen covers the app.
    return false;
  },
};
