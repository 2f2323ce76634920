import { Environment } from '@/core/settings/Environment';
import { withTimeout } from '@/core/withTimeout';

type Channels = [red: number, green: number, blue: number];
export type Luminance = 'light' | 'dark';

/** A change of the page's look waits for the luminance. */
const LUMINANCE_TIMEOUT_MS = 5000;

export const ColorUtils = {
  isDark,
  getRgbColorFromHex,
  normaliseHexColor,
  validateHexColor,
  getLuminance,
  adjustHexBrightness,
  getHslFromHex,
  getHexFromHsl,
};

/** Whether the perceived brightness is below 50%, so that light text is more readable on it. */
function isDark(color: string): boolean {
  const [red, green, blue] = getRgbColorFromHex(color);
  return (299 * red + 587 * green + 114 * blue) / 1000 < 128;
}

/** An invalid colour is treated as black. */
function getRgbColorFromHex(color: string): Channels {
  const digits = color.slice(1).replace(/^([\da-f])([\da-f])([\da-f])$/i, '$1$1$2$2$3$3');
  const value = Number.parseInt(digits, 16) || 0;
  return [(value >> 16) & 255, (value >> 8) & 255, value & 255];
}

function normaliseHexColor(text: string): string {
  return text.startsWith('#') ? text : `#${text}`;
}

function validateHexColor(text: string): boolean {
  return /^#(?:[\da-f]{3}|[\da-f]{6})$/i.test(text);
}

/** Requests from the public site whether a picture is light or dark. Falls back to light if no answer comes soon. */
function getLuminance(pictureUrl: string): Promise<Luminance> {
  return withTimeout(fetchLuminance(pictureUrl), LUMINANCE_TIMEOUT_MS).catch(() => 'light');
}

async function fetchLuminance(pictureUrl: string): Promise<Luminance> {
  const url = `${Environment.PROFILE_ENDPOINT}/api/images/luminance?url=${encodeURIComponent(pictureUrl)}`;
  const response = await fetch(url);
  if (response.status !== 200) return 'light';
  const { luminance } = await response.json();
  return luminance > 50 ? 'light' : 'dark';
}

/** Adds the amount to every channel of a six-digit colour; a negative one darkens. */
function adjustHexBrightness(color: string, amount: number): string {
  return toHex(getRgbColorFromHex(color).map((channel) => Math.min(255, Math.max(0, channel + amount))));
}

/** Hue in whole degrees, saturation and lightness in whole percent. */
function getHslFromHex(color: string): [hue: number, saturation: number, lightness: number] {
  const [red = 0, green = 0, blue = 0] = getRgbColorFromHex(color).map((channel) => channel / 255);
  const max = Math.max(red, green, blue);
  const min = Math.min(red, green, blue);
  const lightness = (max + min) / 2;
  const spread = max - min;
  if (spread === 0) return [0, 0, Math.floor(lightness * 100)];

  const saturation = spread / (lightness > 0.5 ? 2 - max - min : max + min);
  const sixths =
    max === red
      ? (green - blue) / spread + (green < blue ? 6 : 0)
      : max === green
        ? (blue - red) / spread + 2
        : (red - green) / spread + 4;
  return [Math.floor((sixths / 6) * 360), Math.floor(saturation * 100), Math.floor(lightness * 100)];
}

function getHexFromHsl(hue: number, saturation: number, lightness: number): string {
  const s = saturation / 100;
  const l = lightness / 100;
  const high = l < 0.5 ? l * (1 + s) : l + s - l * s;
  const low = 2 * l - high;
  const turn = hue / 360;
  return toHex([turn + 1 / 3, turn, turn - 1 / 3].map((shifted) => Math.floor(channelAt(low, high, shifted) * 255)));
}

function channelAt(low: number, high: number, turn: number): number {
  const t = (turn + 1) % 1;
  if (t < 1 / 6) return low + (high - low) * 6 * t;
  if (t < 1 / 2) return high;
  if (t < 2 / 3) return low + (high - low) * (2 / 3 - t) * 6;
  return low;
}

function toHex(channels: readonly number[]): string {
  return `#${channels.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}
