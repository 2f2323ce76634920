import type { PictureLimits } from '@/platform/pictures';
import { Media } from './Media';
import type { ImageErrorKey } from './selectionResult';
import { usePicker, type SelectionCallbacks } from './usePicker';

type Settings = SelectionCallbacks<ImageErrorKey> & { options?: Partial<PictureLimits> };

export type ImageSelectionRequest = {
  /** The photo library (default) or the camera. */
  type?: 'pick' | 'capture';
  /** Called when a picture is picked, before it is validated and uploaded. */
  onSelectImage?: () => void;
};

/** Lets the user pick or take a picture, and uploads it. */
export function useImageSelection({ options, ...callbacks }: Settings = {}) {
  const { isLoading, start } = usePicker((isObsolete, { type, onSelectImage }: ImageSelectionRequest = {}) => {
    const select = type === 'capture' ? Media.captureImage : Media.pickImage;
    return select({ ...options, onSelectImage, isObsolete });
  }, callbacks);
  return { isImageSelectionLoading: isLoading, handleImageSelection: start };
}
