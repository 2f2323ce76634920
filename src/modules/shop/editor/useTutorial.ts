import type { GroupKind } from '../shared/GroupKind';
import { hints } from '../shared/hints';
import { useHint } from '../shared/useHint';
import { useStoreItems } from '../storefront/useStoreItems';

/** Whether to show the tutorial: until it has been dismissed on this device, or the account has its first group. */
export function useTutorial(kind: GroupKind) {
  const { isVisible, dismiss } = useHint(hints[`${kind}Tutorial`]);
  const { collections, posts } = useStoreItems();
  const groups = kind === 'post' ? posts : collections;
  return { isVisible: isVisible && groups?.length === 0, dismiss };
}
