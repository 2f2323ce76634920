import { useState } from 'react';
import { useAppearance } from '../shared/useAppearance';

/**
 * For tiles that save when they are pressed: `isSaving(id)` tells which one is on its way. The selected tile is the
 * stored one, so it moves once the service has accepted.
 */
export function useOptionChoice() {
  const { loading, ...appearance } = useAppearance();
  const [pressedId, setPressedId] = useState<string>();
  return { ...appearance, setPressedId, isSaving: (id: string) => loading && id === pressedId };
}
