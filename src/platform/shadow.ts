import type { ViewStyle } from 'react-native';
import { platform } from './device';

export type Shadow = { opacity: number; radius: number; elevation: number };

/** A black shadow, offset 4 points down. Android uses only the elevation. */
export function shadow({ opacity, radius, elevation }: Shadow): ViewStyle {
  if (platform === 'android') return { elevation };
  return {
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: opacity,
    shadowRadius: radius,
  };
}
