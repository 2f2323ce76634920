import { memo, useContext, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';
import { BorderRadiuses } from '../../../../theme/Sizes';
import { SwipeRow } from '../../../common/components/SwipeRow/SwipeRow';
import { EntranceContext } from './EntranceContext';
import { LinkListItem } from './LinkListItem';
import type { ListedLink } from './ListedLink';
import { UnderlayButtons, useUnderlayWidth } from './UnderlayButtons';

type Props = {
  item: ListedLink;
  /** Whether the list draws the collection's box, with its links in it. */
  isInBox?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A link's row over its buttons, which a swipe to the left uncovers. */
export const SwipeButtons = memo(function SwipeButtons({ item, isInBox = false, style }: Props) {
  const actionsWidth = useUnderlayWidth();
  const isEntering = useContext(EntranceContext);
  const [entering] = useState(() => (isEntering() ? FadeInUp.springify().delay(item.position * 100) : undefined));
  return (
    <Animated.View entering={entering} style={style}>
      <SwipeRow
        id={`${item.id}`}
        actionsWidth={actionsWidth}
        actions={(close) => <UnderlayButtons item={item} close={close} />}
        style={rowShape}
      >
        <LinkListItem item={item} isInBox={isInBox} />
      </SwipeRow>
    </Animated.View>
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
