import { platform } from './device';

/** Whether the system dims the screen below a modal, and shows it through a transparent one. */
export const dimsBelowModals = platform === 'ios';
