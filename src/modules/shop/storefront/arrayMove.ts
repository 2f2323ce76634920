/** A copy with the element at `from` moved to the index `to`. A negative `to` counts from the end. */
export function arrayMove<Item>(list: readonly Item[], from: number, to: number): Item[] {
  const moved = [...list];
  moved.splice(to < 0 ? list.length + to : to, 0, ...moved.splice(from, 1));
  return moved;
}
