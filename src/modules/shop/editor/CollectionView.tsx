import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { NewGroupEditor } from './NewGroupEditor';
import { SavedGroupEditor } from './SavedGroupEditor';

export default function CollectionView({ route: { params } }: ScreenProps<typeof RootRoutes.ShopCollection>) {
  if (params?.collectionId) return <SavedGroupEditor kind="collection" id={params.collectionId} />;
  return <NewGroupEditor kind="collection" initialTitle={params?.collectionTitle} />;
}
