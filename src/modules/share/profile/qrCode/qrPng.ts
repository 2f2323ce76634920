import { markGeometry } from '@/modules/common';
import { logoDisc } from '../parts/logoDiscStyle';
import { encodePng, type Rgb } from './encodePng';
import { QR, type QrLayout } from './qrLayout';

/** Whole pixels keep the modules sharp. A profile's code comes out about 950 pixels wide, enough for print. */
const PIXELS_PER_MODULE = 20;

/** The palette fades from white (0) to the logo's colour (`SHADES`) to smooth the logo's edges, and ends with black. */
const SHADES = 16;
const BLACK = SHADES + 1;

function shade(amount: number): Rgb {
  const channel = (start: number) =>
    Math.round(255 + (parseInt(logoDisc.color.slice(start, start + 2), 16) - 255) * amount);
  return [channel(1), channel(3), channel(5)];
}

const palette: Rgb[] = [...Array.from({ length: SHADES + 1 }, (_, index) => shade(index / SHADES)), [0, 0, 0]];

/** Renders the code without a canvas or a view snapshot, so that every device saves the same picture. */
export function qrPng({ moduleCount, moduleSize, runs, hasLogo }: QrLayout): Uint8Array<ArrayBuffer> {
  const pixelsPerPoint = PIXELS_PER_MODULE / moduleSize;
  const margin = Math.round(QR.quietZone * pixelsPerPoint);
  const size = moduleCount * PIXELS_PER_MODULE + 2 * margin;
  const pixels = new Uint8Array(size * size);

  if (hasLogo) paintLogo(pixels, size, QR.discSize * pixelsPerPoint);
  for (const { row, column, length } of runs) {
    for (let line = 0; line < PIXELS_PER_MODULE; line += 1) {
      const start = (margin + row * PIXELS_PER_MODULE + line) * size + margin + column * PIXELS_PER_MODULE;
      pixels.fill(BLACK, start, start + length * PIXELS_PER_MODULE);
    }
  }
  return encodePng({ width: size, height: size, pixels, palette });
}

function paintLogo(pixels: Uint8Array, size: number, diameter: number): void {
  const scale = (diameter * logoDisc.markScale) / markGeometry.size;
  const from = Math.floor((size - diameter) / 2);
  for (let row = from; row < size - from; row += 1) {
    for (let column = from; column < size - from; column += 1) {
      const x = column + 0.5 - size / 2;
      const y = row + 0.5 - size / 2;
      const disc = coverage(Math.hypot(x, y) - diameter / 2);
      const mark = coverage(distanceToMark(x / scale, y / scale) * scale);
      pixels[row * size + column] = Math.round(disc * (1 - mark) * SHADES);
    }
  }
}

/** How much of a pixel a shape covers, by the distance from the pixel's centre to its edge (negative inside). */
const coverage = (distance: number) => Math.min(1, Math.max(0, 0.5 - distance));

function distanceToMark(x: number, y: number): number {
  const { radius, strokeWidth, end, dot } = markGeometry;
  const isInGap = Math.abs(y) * end.x < x * end.y;
  const toRing = isInGap ? Math.hypot(x - end.x, Math.abs(y) - end.y) : Math.abs(Math.hypot(x, y) - radius);
  return Math.min(toRing - strokeWidth / 2, Math.hypot(x - dot.x, y) - dot.radius);
}
