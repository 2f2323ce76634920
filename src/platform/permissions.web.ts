import type { PermissionName, Permissions, PermissionStatus } from './permissions.types';
import { simulationOf } from './simulation.web';

/** The prompts that a phone would show. Choosing a picture needs none: picking a file is consent in itself. */
const prompts: Partial<Record<PermissionName, string>> = {
  addPhoto: '“Corvessa” would like to add to your photos.',
  notifications: '“Corvessa” would like to send you notifications.',
  tracking: 'Allow “Corvessa” to track your activity across other companies’ apps and websites?',
};

const keyOf = (name: PermissionName) => `permission.${name}`;

/** `?blocked=camera,photoLibrary` in the URL simulates refused permissions until the tab is closed. */
function blockFromUrl(): void {
  for (const name of simulationOf('blocked')?.split(',') ?? [])
    window.sessionStorage.setItem(`permission.${name}`, 'blocked');
}
if (typeof window !== 'undefined' && window.location) blockFromUrl();

function check(name: PermissionName): PermissionStatus {
  const decision = window.sessionStorage.getItem(keyOf(name)) ?? window.localStorage.getItem(keyOf(name));
  if (decision) return decision === 'granted' ? 'granted' : 'blocked';
  return prompts[name] ? 'denied' : 'granted';
}

/** Prompts once and remembers the decision, as phones do. */
function request(name: PermissionName): PermissionStatus {
  const status = check(name);
  if (status !== 'denied') return status;
  const decision = window.confirm(prompts[name]) ? 'granted' : 'blocked';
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
