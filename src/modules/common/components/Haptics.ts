/*
 * Offers three strengths of vibration, each passed to the platform's `vibrate`.
 */
import { vibrate } from '@/platform/haptics';

export const Haptics = {
  light: () => vibrate('light'),
  medium: () => vibrate('medium'),
  heavy: () => vibrate('heavy'),
};
