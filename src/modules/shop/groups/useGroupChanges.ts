/*
 * Ties the changes to one kind of group to the Apollo cache and the save function, and returns the
 * same object until one of those three changes.
 */
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import type { GroupKind } from '../shared/GroupKind';
import { useSaveShopChange } from '../storefront/useSaveShopChange';
import { createGroupChanges } from './groupChanges';

/** `const { edit, remove } = useGroupChanges('collection')` */
export function useGroupChanges(kind: GroupKind) {
  const { cache } = useApolloClient();
  const save = useSaveShopChange();
  return useMemo(() => createGroupChanges(cache, save, kind), [cache, save, kind]);
}
