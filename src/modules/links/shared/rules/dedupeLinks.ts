/** Keeps the first link with each id. */
export function dedupeLinks<Item extends { id: number }>(links: readonly Item[]): Item[] {
  const seen = new Set<number>();
  return links.filter(({ id }) => !seen.has(id) && seen.add(id));
}
