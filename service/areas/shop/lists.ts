/*
 * Edits arrays in place and finds entries by id, so callers that share an array see the change.
 */
import { invalid, notFound } from '../../base/refusal.ts';

/** `to` is the entry's index after the move. */
export function move(list: unknown[], from: number, to: number): void {
  if (![from, to].every((index) => Number.isInteger(index) && index >= 0 && index < list.length)) {
    throw invalid({ toIndex: 'There is no such place' });
  }
  // The inner splice runs first, so `to` applies to the shortened list: moving 0 to 2 in [a, b, c]
  // gives [b, c, a].
  list.splice(to, 0, ...list.splice(from, 1));
}

export function remove<Entry>(list: Entry[], entry: Entry): void {
  const index = list.indexOf(entry);
  // Without this check, -1 would delete the last entry.
  if (index >= 0) list.splice(index, 1);
}

export function byId<Entry extends { id: string }>(list: Entry[], id: string, what: string): Entry {
  const entry = list.find((known) => known.id === id);
  if (!entry) throw notFound(what);
  return entry;
}
