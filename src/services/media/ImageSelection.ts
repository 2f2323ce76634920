import { cropPicture } from '@/core/handles/pictureCropper';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import {
  choosePicture,
  openPicture,
  savePicture,
  type OfferedMedia,
  type PickedPicture,
  type PictureLimits,
} from '@/platform/pictures';
import { watchAccount } from '../graphql/watchAccount';
import { MAX_FILE_SIZES, supportedImageFormats } from './fileRules';
import { Permissions } from './Permissions';
import { cancelled, refused, showImageError, type ImageErrorKey, type ImageSelectionResult } from './selectionResult';
import { Upload, type OnProgress } from './Upload';

type PickerOptions = PictureLimits & { mediaType: OfferedMedia };

export type ImageSelectionOptions = Partial<PickerOptions> & {
  /** Called when a picture is picked, before it is validated. Close the sheet that opened the picker here. */
  onSelectImage?: () => void;
  onProgress?: OnProgress;
  /** Whether a failure needn't be shown any more. By default, once the account has been left. */
  isObsolete?: () => boolean;
};

export type ImageSelectionDependencies = {
  supportedImageFormats: readonly string[];
  maxImageSize: number;
  checkPermissions: () => Promise<boolean>;
  /** Resolves to undefined when the user cancels. */
  openImagePicker: (options: PickerOptions) => Promise<PickedPicture | undefined>;
  uploadImage: (picture: PickedPicture, onProgress?: OnProgress) => Promise<string | undefined>;
};

type SelectImage = (options?: ImageSelectionOptions) => Promise<ImageSelectionResult>;

export const ImageSelectionFactory =
  (dependencies: ImageSelectionDependencies): SelectImage =>
  async ({ width = 1000, height = 1000, quality = 0.8, mediaType = 'photo', onSelectImage, onProgress } = {}) => {
    try {
      if (!(await dependencies.checkPermissions())) return refused('invalid_permissions');
      const picture = await dependencies.openImagePicker({ width, height, quality, mediaType });
      if (!picture) return cancelled;
      onSelectImage?.();
      if ((picture.size ?? 0) >= dependencies.maxImageSize) return refused('image_too_large');
      if (!dependencies.supportedImageFormats.includes(picture.mime ?? '')) return refused('image_not_supported');
      const url = await dependencies.uploadImage(picture, onProgress);
      return url ? { result: 'success', url } : refused('image_upload_failed');
    } catch (error) {
      CrashReporting.captureError(error);
      return refused('unknown');
    }
  };

/** Wraps a selection so that `onError` runs before the caller gets an error result, unless that is obsolete. */
export const ImageSelectionErrorHandler =
  (onError: (key: ImageErrorKey) => void) =>
  (select: SelectImage): SelectImage =>
  async ({ isObsolete = watchAccount(), ...options } = {}) => {
    const selection = await select(options);
    if (selection.result === 'error' && !isObsolete()) onError(selection.key);
    return selection;
  };

const ErrorHandler = ImageSelectionErrorHandler(showImageError);

/** Opens the picker, then the cropper. */
const openPicker = (source: 'library' | 'camera') => async (options: PickerOptions) => {
  const chosen = await choosePicture(source, options.mediaType);
  const picture = chosen && (await openPicture(chosen.path));
  // The device can't decode the file. Without a MIME type, validation refuses it as unsupported.
  if (!picture) return chosen && { ...chosen, mime: undefined };
  const frame = await cropPicture({
    path: chosen.path,
    width: picture.width,
    height: picture.height,
    aspectRatio: options.width / options.height,
  });
  return frame && { ...(await savePicture(picture, frame, options)), filename: chosen.filename };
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
