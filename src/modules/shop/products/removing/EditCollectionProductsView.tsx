/*
 * Reads a collection's id and editor key from the route and leaves the removing itself to
 * `EditGroupProducts`.
 */
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { EditGroupProducts } from './EditGroupProducts';

type Props = ScreenProps<typeof RootRoutes.ShopEditCollectionProducts>;

export default function EditCollectionProductsView({ route }: Props) {
  return <EditGroupProducts kind="collection" id={route.params.collectionId} editorKey={route.params.editorKey} />;
}
