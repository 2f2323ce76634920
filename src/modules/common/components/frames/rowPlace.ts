export type RowPlace = {
  key: string | undefined;
  index: number;
  top: number;
  /** The top that the row is on its way from. */
  comesFrom?: number;
};

/**
 * Only a row that has changed its place among the others sets off. Its top also changes when the list gives its cell
 * to another row, or corrects a height that it had guessed. The same record where nothing has changed.
 */
export function nextPlace(known: RowPlace, now: RowPlace, isStill: boolean): RowPlace {
  const isSameRow = known.key === now.key;
  if (isSameRow && known.index === now.index) return known.top === now.top ? known : { ...known, top: now.top };
  return isSameRow && !isStill ? { ...now, comesFrom: known.top } : now;
}
