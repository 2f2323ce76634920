import type { PermissionName, Permissions, PermissionStatus } from './permissions.types';

/** What the phone would ask. The file chooser is a consent of its own, so pictures need no question here. */
const questions: Partial<Record<PermissionName, string>> = {
  notifications: '“Corvessa” would like to send you notifications.',
  tracking: 'Allow “Corvessa” to track your activity across other companies’ apps and websites?',
};

const keyOf = (name: PermissionName) => `permission.${name}`;

/** `?blocked=camera,photoLibrary` in the address shows the app to somebody who refused these, for as long as the tab lives. */
function blockAsked(): void {
  const asked = new URLSearchParams(window.location.search).get('blocked');
  for (const name of asked?.split(',') ?? []) window.sessionStorage.setItem(`permission.${name}`, 'blocked');
}
if (typeof window !== 'undefined' && window.location) blockAsked();

function check(name: PermissionName): PermissionStatus {
  const decision = window.sessionStorage.getItem(keyOf(name)) ?? window.localStorage.getItem(keyOf(name));
  if (decision) return decision === 'granted' ? 'granted' : 'blocked';
  return questions[name] ? 'denied' : 'granted';
}

/** Asks as the phone's system does: once, and the answer stays. */
function request(name: PermissionName): PermissionStatus {
  const status = check(name);
  if (status !== 'denied') return status;
  const decision = window.confirm(questions[name]) ? 'granted' : 'blocked';
  window.localStorage.setItem(keyOf(name), decision);
  return decision;
}

export const permissions: Permissions = {
  check: async (name) => check(name),
  request: async (name) => request(name),
  async openSettings() {
    for (const storage of [window.sessionStorage, window.localStorage]) {
      for (const name of Object.keys(storage)) if (name.startsWith('permission.')) storage.removeItem(name);
    }
    window.alert('A phone shows the app’s settings now. Here, every permission can be decided anew.');
  },
};
