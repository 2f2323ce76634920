import { useEffect, useRef } from 'react';
import type { BottomSheetHandle } from './BottomSheetModalWrapper';

/** The `ref` for a sheet that shows as long as `isOpen`. */
export function useSheetRef(isOpen: boolean) {
  const sheet = useRef<BottomSheetHandle>(null);
  useEffect(() => {
    if (isOpen) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [isOpen]);
  return sheet;
}
