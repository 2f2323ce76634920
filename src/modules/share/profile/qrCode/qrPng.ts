import { markGeometry } from '@/modules/common';
import { logoDisc } from '../parts/logoDiscStyle';
import { encodePng, type Rgb } from './encodePng';
import { QR, type QrLayout } from './qrLayout';

/** Whole pixels keep the modules sharp. A profile's code comes out about 950 pixels wide, enough for print. */
const PIXELS_PER_MODULE = 20;

/** The palette fades from white to the logo's colour (`SHADES`) to smooth the logo's edges, and ends with black. */
const WHITE = 0;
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

  const moduleRows = Array.from({ length: moduleCount }, () => new Uint8Array(size));
  for (const { row, column, length } of runs) {
    const start = margin + column * PIXELS_PER_MODULE;
    moduleRows[row]?.fill(BLACK, start, start + length * PIXELS_PER_MODULE);
  }
  const marginRow = new Uint8Array(size);
  const rows = Array.from({ length: size }, (_, index) => {
    const row = moduleRows[Math.floor((index - margin) / PIXELS_PER_MODULE)] ?? marginRow;
    return hasLogo ? withLogo(row, index + 0.5 - size / 2, (QR.discSize * pixelsPerPoint) / 2) : row;
  });
  return encodePng({ width: size, rows, palette });
}

/** The row with its slice of the logo, if it has one. `y` is measured from the picture's centre. */
function withLogo(row: Uint8Array, y: number, radius: number): Uint8Array {
  if (Math.abs(y) > radius + 1) return row;
  const painted = row.slice();
  const scale = (2 * radius * logoDisc.markScale) / markGeometry.size;
  for (let column = 0; column < row.length;) {
    const x = column + 0.5 - row.length / 2;
    const toDisc = Math.hypot(x, y) - radius;
    const toMark = distanceToMark(x / scale, y / scale) * scale;
    const color = Math.round(coverage(toDisc) * (1 - coverage(toMark)) * SHADES);
    // The colour can't change before the nearest edge.
    const length = Math.max(1, Math.floor(Math.min(Math.abs(toDisc), Math.abs(toMark))));
    if (color !== WHITE) painted.fill(color, column, column + length);
    column += length;
  }
  return painted;
}

/** How much of a pixel a shape covers, by the distance from the pixel's centre to its edge (negative inside). */
const coverage = (distance: number) => Math.min(1, Math.max(0, 0.5 - distance));

function distanceToMark(x: number, y: number): number {
  const { radius, strokeWidth, end, dot } = markGeometry;
  const isInGap = Math.abs(y) * end.x < x * end.y;
  const toRing = isInGap ? Math.hypot(x - end.x, Math.abs(y) - end.y) : Math.abs(Math.hypot(x, y) - radius);
  return Math.min(toRing - strokeWidth / 2, Math.hypot(x - dot.x, y) - dot.radius);
}
