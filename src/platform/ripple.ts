import { platform } from './device';

/** Whether the system shows a ripple on touch. If not, a pressable needs a pressed style of its own. */
export const hasRipple = platform === 'android';
