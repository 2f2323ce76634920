import { compressRuns, type ByteRun } from './compressRuns';

export type Rgb = readonly [red: number, green: number, blue: number];

/** Each row holds one index into the palette per pixel. To repeat a row, pass the same array again: it isn't read twice. */
type Picture = { width: number; rows: Uint8Array[]; palette: readonly Rgb[] };

const SIGNATURE = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a];
/** 8 bits per pixel, indexed colour, standard compression and filters, no interlacing. */
const FORMAT = [8, 3, 0, 0, 0];
const ZLIB_HEADER = [0x78, 0x01];
/** Each row starts with its filter. After "up" come the differences to the row above. */
const FILTER = { none: { byte: 0, count: 1 }, up: { byte: 2, count: 1 } };

/** Works on runs rather than pixels: Hermes has no JIT, and a loop over a million pixels would freeze the screen. */
export function encodePng({ width, rows, palette }: Picture): Uint8Array<ArrayBuffer> {
  const runs = rows.flatMap((row, index) =>
    row === rows[index - 1] ? [FILTER.up, { byte: 0, count: width }] : [FILTER.none, ...runsOf(row)],
  );
  return Uint8Array.from([
    ...SIGNATURE,
    ...chunk('IHDR', [...uint32(width), ...uint32(rows.length), ...FORMAT]),
    ...chunk('PLTE', palette.flat()),
    ...chunk('IDAT', [...ZLIB_HEADER, ...compressRuns(runs), ...uint32(adler32(runs))]),
    ...chunk('IEND', []),
  ]);
}

function runsOf(row: Uint8Array): ByteRun[] {
  const runs: ByteRun[] = [];
  for (let start = 0, end = 0; start < row.length; start = end) {
    const byte = row[start] ?? 0;
    while (row[end] === byte) end += 1;
    runs.push({ byte, count: end - start });
  }
  return runs;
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

function adler32(runs: ByteRun[]): number {
  let low = 1;
  let high = 0;
  for (const { byte, count } of runs) {
    // Each byte is added to `low`, and then `low` to `high`: these are the sums over a whole run.
    high = (high + count * low + (byte * count * (count + 1)) / 2) % 65521;
    low = (low + count * byte) % 65521;
  }
  return (high << 16) | low;
}
