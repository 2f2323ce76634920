/*
 * Holds the choice of media while it is being edited, for an existing post as well as for one that
 * is still being put together. Toggling changes local state alone; saving sends the difference to
 * the service or puts the whole choice into the store of the new group.
 */
import { useCallback, useState } from 'react';
import type { UgcContentInput } from '@/api/generated/types';
import { useProductGroup } from '../groups/useProductGroup';
import { changeNewGroup, readNewGroup } from '../stores/NewGroupStore';
import { toggle, type Selection } from './selection';
import { useUpdateUgcInPost } from './useUpdateUgcInPost';

/** Starts with the media that the post has, or that were chosen for a new one. Nothing changes there until `save`. */
export function usePostMedia(postId: string | undefined, editorKey: string | undefined) {
  const post = useProductGroup('post', postId);
  const updateUgc = useUpdateUgcInPost(postId);
  // Kept from the first render as the basis for the comparison in `save`. Media that reach the
  // post later are in neither selection, so they don't count as removed.
  const [initial] = useState<Selection>(() => (postId ? (post?.ugcContent ?? []) : readNewGroup(editorKey).media));
  const [selection, setSelection] = useState(initial);
  const onToggle = useCallback((item: UgcContentInput) => setSelection((current) => toggle(current, item)), []);

  const save = useCallback(() => {
    if (postId) void updateUgc(initial, selection);
    else changeNewGroup(editorKey, { media: selection });
  }, [postId, editorKey, updateUgc, initial, selection]);
  return { selection, onToggle, save };
}
