/*
 * Picks the `url` keyboard on iOS and the default elsewhere.
 */
import { platform } from './device';

export const urlKeyboardType = platform === 'ios' ? 'url' : 'default';
