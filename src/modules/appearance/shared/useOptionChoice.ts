import { useState } from 'react';
import { useAppearance } from './useAppearance';

/**
 * For tiles that save when they are pressed: `savingId` is the one on its way. The selected tile is the stored one, so
 * it moves once the service has accepted.
 */
export function useOptionChoice() {
  const { loading, ...appearance } = useAppearance();
  const [pressedId, setPressedId] = useState<string>();
  const savingId = loading ? pressedId : undefined;
  return { ...appearance, setPressedId, savingId, isSaving: (id: string) => id === savingId };
}
