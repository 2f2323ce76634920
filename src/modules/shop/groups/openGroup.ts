import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { GroupKind } from '../shared/GroupKind';

/** Opens the editor of a collection or post, or of a new one. */
export function openGroup(kind: GroupKind, id?: string): void {
  if (kind === 'post')
    navigateTo(RootRoutes.ShopPost, id ? { postId: id, analyticsValues: { postId: id } } : undefined);
  else {
    navigateTo(RootRoutes.ShopCollection, id ? { collectionId: id, analyticsValues: { collectionId: id } } : undefined);
  }
}
