import type { PostFragment } from '@/api/generated/types';

type Props = { posts: readonly PostFragment[] };

export function PostsContainer(_props: Props) {
  return null;
}
