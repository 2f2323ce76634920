/*
 * Does the same for a post: its id and editor key go from the route to `EditGroupProducts`.
 */
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { EditGroupProducts } from './EditGroupProducts';

type Props = ScreenProps<typeof RootRoutes.ShopEditPostProducts>;

export default function EditPostProductsView({ route }: Props) {
  return <EditGroupProducts kind="post" id={route.params.postId} editorKey={route.params.editorKey} />;
}
