import { compressRuns } from './compressRuns';

export type Rgb = readonly [red: number, green: number, blue: number];

/** `pixels` holds one index into the palette per pixel, row by row. */
type Picture = { width: number; height: number; pixels: Uint8Array; palette: readonly Rgb[] };

const SIGNATURE = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a];
/** 8 bits per pixel, indexed colour, standard compression and filters, no interlacing. */
const FORMAT = [8, 3, 0, 0, 0];
const ZLIB_HEADER = [0x78, 0x01];

export function encodePng({ width, height, pixels, palette }: Picture): Uint8Array<ArrayBuffer> {
  // Each row starts with its filter type: 0, none.
  const rows = new Uint8Array((width + 1) * height);
  for (let row = 0; row < height; row += 1) {
    rows.set(pixels.subarray(row * width, (row + 1) * width), row * (width + 1) + 1);
  }
  return Uint8Array.from([
    ...SIGNATURE,
    ...chunk('IHDR', [...uint32(width), ...uint32(height), ...FORMAT]),
    ...chunk('PLTE', palette.flat()),
    ...chunk('IDAT', [...ZLIB_HEADER, ...compressRuns(rows), ...uint32(adler32(rows))]),
    ...chunk('IEND', []),
  ]);
}

function chunk(type: string, data: number[]): number[] {
  const body = [...new TextEncoder().encode(type), ...data];
  return [...uint32(data.length), ...body, ...uint32(crc32(body))];
}

const uint32 = (value: number) => [24, 16, 8, 0].map((shift) => (value >>> shift) & 0xff);

function crc32(bytes: number[]): number {
  let crc = ~0;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit += 1) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0);
  }
  return ~crc;
}

function adler32(bytes: Uint8Array): number {
  let low = 1;
  let high = 0;
  for (let index = 0; index < bytes.length; index += 1) {
    low = (low + (bytes[index] ?? 0)) % 65521;
    high = (high + low) % 65521;
  }
  return (high << 16) | low;
}
