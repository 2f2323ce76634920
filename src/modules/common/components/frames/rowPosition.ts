export type RowPosition = {
  key: string | undefined;
  index: number;
  top: number;
  /** Set while the row animates: the `top` that it started at. */
  fromTop?: number;
};

/**
 * Only a row whose index changed animates. Its `top` also changes when its cell is recycled or an estimated height is
 * corrected. Returns `previous` if nothing changed.
 */
export function nextPosition(previous: RowPosition, current: RowPosition, animates: boolean): RowPosition {
  const isSameRow = previous.key === current.key;
  if (isSameRow && previous.index === current.index)
    return previous.top === current.top ? previous : { ...previous, top: current.top };
  return isSameRow && animates ? { ...current, fromTop: previous.top } : current;
}
