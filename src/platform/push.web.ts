/*
 * Stands in for push in a browser: a granted permission emits the fixed token `browser`, anything
 * else a failure.
 */
import { createListeners } from './listeners';
import { recordLocally } from './localService.web';
import { permissions } from './permissions';
import type { Push } from './push.types';

const tokens = createListeners<[token: string]>();
const failures = createListeners();

export const push: Push = {
  async register() {
    const status = await permissions.request('notifications');
    // Before the branch, so that a refusal is recorded too.
    recordLocally('push', { kind: 'register', status });
    if (status === 'granted') tokens.emit('browser');
    else failures.emit();
  },
  onToken: tokens.add,
  onFailure: failures.add,
  setBadge: (count) => recordLocally('push', { kind: 'badge', count }),
};
