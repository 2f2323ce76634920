/*
 * Builds a PNG in memory from a colour function: it fills rows of RGB bytes, compresses them, and
 * wraps header, pixels and end marker in chunks that carry a length and a checksum.
 */
import { crc32, deflateSync } from 'node:zlib';

const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
const TRUE_COLOUR = 2;

/** Encodes an 8-bit RGB image as PNG. */
export function encodePng(
  width: number,
  height: number,
  colourAt: (x: number, y: number) => readonly [number, number, number],
): Buffer<ArrayBuffer> {
  const row = 1 + width * 3; // each row begins with the number of its filter; 0 is none
  const pixels = Buffer.alloc(row * height);
  for (let y = 0; y < height; y += 1) {
    // Setting into a Buffer drops fractions and wraps modulo 256, so `colourAt` must stay within 0
    // to 255.
    for (let x = 0; x < width; x += 1) pixels.set(colourAt(x, y), y * row + 1 + x * 3);
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, TRUE_COLOUR, 0, 0, 0], 8);
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(pixels, { level: 4 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(type: string, data: Buffer): Buffer {
  const content = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const check = Buffer.alloc(4);
  // The checksum covers type and data, while the length counts the data alone.
  check.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, check]);
}
