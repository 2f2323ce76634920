import { useEffect, useEffectEvent } from 'react';
import { createListeners } from '@/platform/listeners';

const openLayers = createListeners();

/** Closes every menu, dialog, sheet and sub-page as its back action would. For a link, which leaves their screen. */
export const closeLayers = openLayers.emit;

export const hasOpenLayers = (): boolean => !openLayers.isEmpty();

/** `onClose` is what `closeLayers` calls while the component is mounted. */
export function useLayerClosing(onClose: () => void): void {
  const close = useEffectEvent(onClose);
  useEffect(() => openLayers.add(() => close()), []);
}
