/**
 * Where something that was dropped belongs once its list has changed: directly below the nearest neighbour that was above it
 * and is still there. Positions are counted without the dropped one.
 */
export function dropPosition<Id>(seen: readonly Id[], dropped: Id, position: number): (ids: readonly Id[]) => number {
  const without = (ids: readonly Id[]) => ids.filter((id) => id !== dropped);
  const above = without(seen).slice(0, position).reverse();
  return (ids) => {
    if (above.length < position) return position; // beyond what is loaded
    const others = without(ids);
    const nearest = above.find((id) => others.includes(id));
    return nearest === undefined ? 0 : others.indexOf(nearest) + 1;
  };
}
