import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';

export default function TransactionView(_props: ScreenProps<typeof RootRoutes.Transaction>) {
  return null;
}
