import type { Clipboard } from './clipboard.types';
import { simulationOf } from './simulation.web';

/** `?blocked=clipboard` in the URL simulates a refusal. */
const isBlocked = () => simulationOf('blocked')?.split(',').includes('clipboard');

// Outside https and localhost there is no `navigator.clipboard`, which counts as a refusal too.
export const clipboard: Clipboard = {
  async read() {
    if (isBlocked()) return { status: 'refused' };
    try {
      return { status: 'read', text: await navigator.clipboard.readText() };
    } catch {
      return { status: 'refused' };
    }
  },

  async write(text) {
    if (isBlocked()) return { status: 'refused' };
    try {
      await navigator.clipboard.writeText(text);
      return { status: 'copied' };
    } catch {
      return { status: 'refused' };
    }
  },
};
