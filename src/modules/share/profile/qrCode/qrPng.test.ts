import { Buffer } from 'node:buffer';
import { createHash } from 'node:crypto';
import { inflateRawSync, inflateSync } from 'node:zlib';
import { scanQrCode } from '@test/scanQrCode';
import { compressRuns } from './compressRuns';
import { qrLayout } from './qrLayout';
import { qrPng } from './qrPng';

const uuidFrom = (seed: string) =>
  createHash('md5')
    .update(seed)
    .digest('hex')
    .replace(/(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');

// Which modules the logo destroys depends on the content. Without a uuid the code is smaller.
const urls = ['', ...['a', 'b', 'c', 'd'].map(uuidFrom)].map((uuid) => `https://corvessa.com/qr/${uuid}`);

test.each(urls)('the picture of %s scans with and without the logo', (text) => {
  for (const hasLogo of [true, false]) {
    expect(scanQrCode(qrPng(qrLayout(text, { hasLogo })))).toEqual({ text, hasLogo });
  }
});

test('zlib restores runs of every length and byte', () => {
  const runs = Array.from({ length: 600 }, (_, count) => ({ byte: count % 256, count }));
  const data = Buffer.concat(runs.map(({ byte, count }) => Buffer.alloc(count, byte)));
  expect(inflateRawSync(Uint8Array.from(compressRuns(runs))).equals(data)).toBe(true);
});

// The scanner's decoder ignores this checksum, but a phone's refuses the picture if it is wrong.
test('the pixel data passes zlib’s checksum', () => {
  const png = Buffer.from(qrPng(qrLayout('https://corvessa.com/qr/', { hasLogo: true })));
  expect(() => inflateSync(png.subarray(png.indexOf('IDAT') + 4))).not.toThrow();
});
