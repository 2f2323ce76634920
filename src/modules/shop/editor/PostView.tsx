/*
 * Chooses the editor for a post: the saved one for a `postId`, or a new one, filled with any
 * `contents`, without it.
 */
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { NewGroupEditor } from './NewGroupEditor';
import { SavedGroupEditor } from './SavedGroupEditor';

export default function PostView({ route: { params } }: ScreenProps<typeof RootRoutes.ShopPost>) {
  const id = params?.postId;
  // The key makes another id mount a fresh editor, so that no title or other state of the previous
  // post carries over.
  return id ? (
    <SavedGroupEditor key={id} kind="post" id={id} />
  ) : (
    <NewGroupEditor kind="post" contents={params?.contents} />
  );
}
