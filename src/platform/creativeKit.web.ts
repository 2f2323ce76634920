/*
 * Takes the place of Snapchat's hand-over in a browser: it records the request and tells the user
 * what a phone would do.
 */
import type { CreativeKit } from './creativeKit.types';
import { recordLocally } from './localService.web';
import { simulationOf } from './simulation.web';

/** `?sticker=failed` in the URL simulates a failed hand-over. */
export const creativeKit: CreativeKit = {
  async shareSticker(request) {
    // Thrown before anything is recorded, so a failed hand-over leaves no entry.
    if (simulationOf('sticker') === 'failed') throw new Error('Snapchat did not take the sticker');
    recordLocally('sticker', request);
    window.alert(`A phone opens Snapchat now, with a sticker that leads to ${request.attachmentUrl}.`);
  },
};
