/*
 * Shows the cropper full screen with a tall and a wide generated picture, both starting from a
 * square frame.
 */
import { PictureCropper } from './PictureCropper';

/**
 * Encoding is needed because a bare # in the fill colors would end the data URI and start a
 * fragment.
 */
const sampleImage = (width: number, height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="#d2e823"/><circle cx="50%" cy="50%" r="30%" fill="#8129d9"/></svg>`,
  )}`;

export default {
  component: PictureCropper,
  args: { aspectRatio: 1, onFinish: () => undefined },
  parameters: { layout: 'fullscreen' },
};

export const Tall = { args: { path: sampleImage(600, 900), width: 600, height: 900 } };
export const Wide = { args: { path: sampleImage(1600, 900), width: 1600, height: 900 } };
