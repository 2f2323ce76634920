import { createHash } from 'node:crypto';
import { inflateRawSync } from 'node:zlib';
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
  const data = Uint8Array.from(Array.from({ length: 600 }, (_, length) => Array(length).fill(length % 256)).flat());
  expect(inflateRawSync(Uint8Array.from(compressRuns(data))).equals(data)).toBe(true);
});
