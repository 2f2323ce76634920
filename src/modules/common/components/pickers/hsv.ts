import { ColorUtils } from '@/theme/ColorUtils';

/** All from 0 to 1. */
export type Hsv = { hue: number; saturation: number; brightness: number };

/** Greys have no hue of their own and get 0, which is red. */
export function hexToHsv(color: string): Hsv {
  const [red, green, blue] = ColorUtils.getRgbColorFromHex(color);
  const max = Math.max(red, green, blue);
  const spread = max - Math.min(red, green, blue);
  return { hue: spread && sixths() / 6, saturation: max && spread / max, brightness: max / 255 };

  function sixths(): number {
    if (max === red) return ((green - blue) / spread + 6) % 6;
    return max === green ? (blue - red) / spread + 2 : (red - green) / spread + 4;
  }
}
