import { useEffect } from 'react';
import { GoldenEventTracking } from '@/eventTracking/GoldenEventTracking';

/** Tracks the screen when it mounts. Returning to it from a later screen isn't tracked again. */
export function useModalViewed(modalTitle: string): void {
  useEffect(
    () => GoldenEventTracking.trackEventWithNewPublisher('ModalViewed', { modal: { modalTitle } }),
    [modalTitle],
  );
}
