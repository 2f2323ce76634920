/*
 * Computes each color channel with one formula instead of branching on the hue.
 */
import type { Hsv } from './hsv';

/** "#" and six capitals. */
export function hsvToHex({ hue, saturation, brightness }: Hsv): string {
  'worklet';
  // Red, green and blue in turn: at hue 0 the sixths are 5, 3 and 1 and the distances 0, 1 and 1,
  // which gives red.
  const channels = [5, 3, 1].map((offset) => {
    const sixths = (offset + hue * 6) % 6;
    const distance = Math.max(0, Math.min(sixths, 4 - sixths, 1));
    const channel = Math.round(255 * brightness * (1 - saturation * distance));
    return channel.toString(16).padStart(2, '0');
  });
  return `#${channels.join('').toUpperCase()}`;
}
