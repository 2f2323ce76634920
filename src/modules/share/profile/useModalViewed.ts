import { useEffect } from 'react';
import { SchemaEventTracking } from '@/eventTracking/SchemaEventTracking';

/** Tracks the screen when it mounts. Returning to it from a later screen isn't tracked again. */
export function useModalViewed(modalTitle: string): void {
  useEffect(() => SchemaEventTracking.trackEvent('ModalViewed', { modal: { modalTitle } }), [modalTitle]);
}
