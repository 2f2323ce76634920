import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { NewGroupEditor } from './NewGroupEditor';
import { SavedGroupEditor } from './SavedGroupEditor';

export default function PostView({ route: { params } }: ScreenProps<typeof RootRoutes.ShopPost>) {
  return params?.postId ? <SavedGroupEditor kind="post" id={params.postId} /> : <NewGroupEditor kind="post" />;
}
