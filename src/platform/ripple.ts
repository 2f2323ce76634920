import { platform } from './device';

/** Whether the system answers a touch with a ripple. Where it doesn't, what is pressed has to show it by itself. */
export const hasRipple = platform === 'android';
