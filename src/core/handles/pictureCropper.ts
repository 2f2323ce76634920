import type { PictureFrame } from '@/platform/pictures';
import { createHandle } from './createHandle';

export type CropRequest = {
  path: string;
  width: number;
  height: number;
  /** Width by height of the frame to begin with; the user may change it. */
  aspectRatio: number;
  /** Nothing when the user cancelled. */
  onFinish: (frame: PictureFrame | undefined) => void;
};

const presenter = createHandle<(request: CropRequest) => void>();

const wholePicture: PictureFrame = { x: 0, y: 0, width: 1, height: 1 };

/** Lets the user choose the part of a picture to keep. Where nobody can show it, the whole picture is kept. */
export const cropPicture = (picture: Omit<CropRequest, 'onFinish'>): Promise<PictureFrame | undefined> =>
  new Promise((resolve) => {
    const present = presenter.current();
    if (present) present({ ...picture, onFinish: resolve });
    else resolve(wholePicture);
  });

export const registerPictureCropper = presenter.register;
