import type { GroupKind } from '@/navigation/routes/shopParameters';
import { hints } from '../shared/hints';
import { useHint } from '../shared/useHint';
import { useStoreItems } from '../storefront/useStoreItems';

/** Whether to show the tutorial: until it has been dismissed on this device, or the account has its first group. */
export function useTutorial(kind: GroupKind) {
  const { isVisible, dismiss } = useHint(hints[`${kind}Tutorial`]);
  const { items, posts } = useStoreItems();
  const hasNone = {
    collection: items?.every(({ __typename }) => __typename !== 'CommerceCollection'),
    post: posts?.length === 0,
  }[kind];
  return { isVisible: isVisible && hasNone === true, dismiss };
}
