import { cropPicture } from '@/core/handles/pictureCropper';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { choosePicture, openPicture, savePicture, type PickedPicture, type PictureLimits } from '@/platform/pictures';
import { MAX_FILE_SIZES, supportedImageFormats } from './fileRules';
import { Permissions } from './Permissions';
import { cancelled, refused, showImageError, type ImageErrorKey, type ImageSelectionResult } from './selectionResult';
import { Upload, type OnProgress } from './Upload';

export type ImageSelectionOptions = Partial<PictureLimits> & {
  /** Runs once a picture is chosen, before it is checked: the moment to close what led here. */
  onSelectImage?: () => void;
  onProgress?: OnProgress;
};

export type ImageSelectionParts = {
  supportedImageFormats: readonly string[];
  maxImageSize: number;
  checkPermissions: () => Promise<boolean>;
  /** Gives nothing when the user cancels. */
  openImagePicker: (limits: PictureLimits) => Promise<PickedPicture | undefined>;
  uploadImage: (picture: PickedPicture, onProgress?: OnProgress) => Promise<string | undefined>;
};

type SelectImage = (options?: ImageSelectionOptions) => Promise<ImageSelectionResult>;

export const ImageSelectionFactory =
  (parts: ImageSelectionParts): SelectImage =>
  async ({ width = 1000, height = 1000, quality = 0.8, onSelectImage, onProgress } = {}) => {
    try {
      if (!(await parts.checkPermissions())) return refused('invalid_permissions');
      const picture = await parts.openImagePicker({ width, height, quality });
      if (!picture) return cancelled;
      onSelectImage?.();
      if ((picture.size ?? 0) >= parts.maxImageSize) return refused('image_too_large');
      if (!parts.supportedImageFormats.includes(picture.mime ?? '')) return refused('image_not_supported');
      const url = await parts.uploadImage(picture, onProgress);
      return url ? { result: 'success', url } : refused('image_upload_failed');
    } catch (error) {
      CrashReporting.captureError(error);
      return refused('unknown');
    }
  };

/** Tells of an error before the caller gets the result. */
export const ImageSelectionErrorHandler =
  (onError: (key: ImageErrorKey) => void) =>
  (select: SelectImage): SelectImage =>
  async (options) => {
    const selection = await select(options);
    if (selection.result === 'error') onError(selection.key);
    return selection;
  };

const ErrorHandler = ImageSelectionErrorHandler(showImageError);

/** The user chooses a picture and the part of it to keep. */
const openPicker = (source: 'library' | 'camera') => async (limits: PictureLimits) => {
  const chosen = await choosePicture(source);
  const picture = chosen && (await openPicture(chosen.path));
  // What the device can't show is no picture, whatever its name says: the check refuses it.
  if (!picture) return chosen && { ...chosen, mime: undefined };
  const frame = await cropPicture({
    path: chosen.path,
    width: picture.width,
    height: picture.height,
    proportion: limits.width / limits.height,
  });
  return frame && { ...(await savePicture(picture, frame, limits)), filename: chosen.filename };
};

const selectFrom = (source: 'library' | 'camera', checkPermissions: () => Promise<boolean>): SelectImage =>
  ErrorHandler(
    ImageSelectionFactory({
      supportedImageFormats,
      maxImageSize: MAX_FILE_SIZES.image,
      checkPermissions,
      openImagePicker: openPicker(source),
      uploadImage: Upload.image,
    }),
  );

export const ImageSelection = {
  pick: selectFrom('library', Permissions.library),
  capture: selectFrom('camera', Permissions.camera),
};
