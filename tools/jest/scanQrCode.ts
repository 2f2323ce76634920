import jsQR from 'jsqr';

const { PNG } = require('pngjs') as {
  PNG: { sync: { read: (file: Buffer) => { data: Buffer; width: number; height: number } } };
};

/** Reads a saved QR code with a PNG decoder and a scanner that share no code with the app. */
export function scanQrCode(png: Uint8Array) {
  const { data, width, height } = PNG.sync.read(Buffer.from(png));
  const pixels = new Uint8ClampedArray(data);
  // Only the logo has colour: its blue is stronger than its green.
  const hasLogo = pixels.some((green, index) => index % 4 === 1 && green !== pixels[index + 1]);
  return { text: jsQR(pixels, width, height)?.data, hasLogo };
}
