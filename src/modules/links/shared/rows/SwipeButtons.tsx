import { memo } from 'react';
import { SwipeRow } from '@/modules/common';
import { BorderRadiuses } from '@/theme/Sizes';
import { UnderlayButtons, useUnderlayWidth } from '../buttons/UnderlayButtons';
import type { ListedLink } from '../ListedLink';
import { LinkListItem } from './LinkListItem';

type Props = {
  item: ListedLink;
  /** See `LinkListItem`. */
  isInBox?: boolean;
};

/** A link's row with the action buttons that a left swipe reveals. */
export const SwipeButtons = memo(function SwipeButtons({ item, isInBox = false }: Props) {
  const actionsWidth = useUnderlayWidth();
  return (
    <SwipeRow
      id={`${item.id}`}
      actionsWidth={actionsWidth}
      actions={(close) => <UnderlayButtons item={item} close={close} />}
      style={rowStyle}
    >
      <LinkListItem item={item} isInBox={isInBox} />
    </SwipeRow>
  );
}, isEqualIgnoringPosition);

const rowStyle = { borderRadius: BorderRadiuses.MML };

/** Rows don't show their position, so moving a link past a hundred others must not re-render them. */
function isEqualIgnoringPosition(
  { item: before, ...beforeProps }: Props,
  { item: after, ...afterProps }: Props,
): boolean {
  return isShallowEqual(beforeProps, afterProps) && isShallowEqual({ ...before, position: after.position }, after);
}

function isShallowEqual(one: object, other: object): boolean {
  const values = new Map(Object.entries(one));
  const others = Object.entries(other);
  return others.length === values.size && others.every(([name, value]) => Object.is(values.get(name), value));
}
