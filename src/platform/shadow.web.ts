/*
 * Draws the shadow in CSS, 4 pixels down, and ignores `elevation`.
 */
import type { ViewStyle } from 'react-native';
import type { Shadow } from './shadow';

export function shadow({ opacity, radius }: Shadow): ViewStyle {
  return { boxShadow: `0 4px ${radius}px rgba(0, 0, 0, ${opacity})` };
}
