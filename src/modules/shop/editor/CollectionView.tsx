/*
 * Chooses the editor by whether the route has a collection id.
 */
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { NewGroupEditor } from './NewGroupEditor';
import { SavedGroupEditor } from './SavedGroupEditor';

export default function CollectionView({ route: { params } }: ScreenProps<typeof RootRoutes.ShopCollection>) {
  const id = params?.collectionId;
  // The key remounts the editor for another id, so no state carries over.
  if (id) return <SavedGroupEditor key={id} kind="collection" id={id} />;
  return <NewGroupEditor kind="collection" initialTitle={params?.collectionTitle} contents={params?.contents} />;
}
