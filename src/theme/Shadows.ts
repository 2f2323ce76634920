/*
 * Offers three strengths of shadow, which `shadow` builds from opacity, radius and elevation.
 */
import { shadow } from '@/platform/shadow';

export const Shadows = {
  Heavy: shadow({ opacity: 0.4, radius: 32, elevation: 10 }),
  Standard: shadow({ opacity: 0.2, radius: 32, elevation: 5 }),
  Light: shadow({ opacity: 0.16, radius: 8, elevation: 4 }),
};
