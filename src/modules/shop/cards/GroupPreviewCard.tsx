import type { GroupKind } from '@/navigation/routes/shopParameters';

type Props = { kind: GroupKind; id: string };

export function GroupPreviewCard(_props: Props) {
  return null;
}
