import { invalid, notFound } from '../../base/refusal.ts';

/** Takes the entry at one place out and puts it in at another, counted without it. */
export function move(list: unknown[], from: number, to: number): void {
  if (![from, to].every((place) => Number.isInteger(place) && place >= 0 && place < list.length)) {
    throw invalid({ toIndex: 'There is no such place' });
  }
  list.splice(to, 0, ...list.splice(from, 1));
}

export function remove<Entry>(list: Entry[], entry: Entry): void {
  const place = list.indexOf(entry);
  if (place >= 0) list.splice(place, 1);
}

export function byId<Entry extends { id: string }>(list: Entry[], id: string, what: string): Entry {
  const entry = list.find((known) => known.id === id);
  if (!entry) throw notFound(what);
  return entry;
}
