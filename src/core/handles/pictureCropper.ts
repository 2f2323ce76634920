import type { PictureFrame } from '@/platform/pictures';
import { createHandle } from './createHandle';

export type CropRequest = {
  path: string;
  width: number;
  height: number;
  /** Initial width / height of the crop frame; the user may change it. */
  aspectRatio: number;
  /** Called with undefined if the user cancels. */
  onFinish: (frame: PictureFrame | undefined) => void;
};

const presenter = createHandle<(request: CropRequest) => void>();

const wholePicture: PictureFrame = { x: 0, y: 0, width: 1, height: 1 };

/** Lets the user crop a picture. If no cropper is mounted, resolves to the whole picture. */
export const cropPicture = (picture: Omit<CropRequest, 'onFinish'>): Promise<PictureFrame | undefined> =>
  new Promise((resolve) => {
    const present = presenter.current();
    if (present) present({ ...picture, onFinish: resolve });
    else resolve(wholePicture);
  });

export const registerPictureCropper = presenter.register;
