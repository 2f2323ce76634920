import { memo } from 'react';
import { SwipeRow } from '@/modules/common';
import { BorderRadiuses } from '@/theme/Sizes';
import { UnderlayButtons, useUnderlayWidth } from '../shared/buttons/UnderlayButtons';
import type { ListedLink } from '../shared/ListedLink';
import { LinkListItem } from './LinkListItem';

type Props = {
  item: ListedLink;
  /** Whether the list draws the collection's box, with its links in it. */
  isInBox?: boolean;
};

/** A link's row over its buttons, which a swipe to the left uncovers. */
export const SwipeButtons = memo(function SwipeButtons({ item, isInBox = false }: Props) {
  const actionsWidth = useUnderlayWidth();
  return (
    <SwipeRow
      id={`${item.id}`}
      actionsWidth={actionsWidth}
      actions={(close) => <UnderlayButtons item={item} close={close} />}
      style={rowShape}
    >
      <LinkListItem item={item} isInBox={isInBox} />
    </SwipeRow>
  );
}, isSameBesidesPlace);

const rowShape = { borderRadius: BorderRadiuses.MML };

/** A link that moved looks as before: dragging one past a hundred others draws none of them again. */
function isSameBesidesPlace({ item: before, ...beforeProps }: Props, { item: after, ...afterProps }: Props): boolean {
  return isShallowEqual(beforeProps, afterProps) && isShallowEqual({ ...before, position: after.position }, after);
}

function isShallowEqual(one: object, other: object): boolean {
  const values = new Map(Object.entries(one));
  const others = Object.entries(other);
  return others.length === values.size && others.every(([name, value]) => Object.is(values.get(name), value));
}
