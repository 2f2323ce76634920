import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import type { PictureLimits } from '@/platform/pictures';
import { watchAccount } from '../graphql/watchAccount';
import { Media } from './Media';
import type { ImageErrorKey } from './selectionResult';

/** The selection counts as loading until the promise that a callback returns has settled. */
type Settings = {
  options?: Partial<PictureLimits>;
  onSuccess?: (url: string) => unknown;
  /** The error has already been shown as a toast. */
  onError?: (key: ImageErrorKey) => unknown;
  onCancel?: () => unknown;
};

export type ImageSelectionRequest = {
  /** The photo library (default) or the camera. */
  type?: 'pick' | 'capture';
  /** Called when a picture is picked, before it is validated and uploaded. */
  onSelectImage?: () => void;
};

/** Lets the user pick or take a picture, and uploads it. An upload goes on after its component has unmounted. */
export function useImageSelection(settings: Settings = {}) {
  const [isImageSelectionLoading, setIsLoading] = useState(false);
  const latestRun = useRef(0);
  // An action sheet keeps the handlers that it was opened with.
  const latest = useRef(settings);
  useLayoutEffect(() => {
    latest.current = settings;
  });

  const handleImageSelection = useCallback(async ({ type, onSelectImage }: ImageSelectionRequest = {}) => {
    const run = (latestRun.current += 1);
    const hasAccountChanged = watchAccount();
    const select = type === 'capture' ? Media.captureImage : Media.pickImage;
    setIsLoading(true);
    try {
      const selection = await select({ ...latest.current.options, onSelectImage });
      if (hasAccountChanged()) return;
      const { onSuccess, onError, onCancel } = latest.current;
      if (selection.result === 'success') await onSuccess?.(selection.url);
      else if (selection.result === 'error') await onError?.(selection.key);
      else await onCancel?.();
    } catch (error) {
      CrashReporting.captureError(error);
    } finally {
      if (run === latestRun.current) setIsLoading(false);
    }
  }, []);

  return { isImageSelectionLoading, handleImageSelection };
}
