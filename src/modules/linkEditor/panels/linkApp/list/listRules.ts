import { isRecord } from '@/core/isRecord';
import type { LinkAppData } from '@/modules/links/shared/linkApps/LinkAppSettings';
import { parseJson, toText } from '../values';

/** Stored items have no id, and two can be equal. A row's id lasts as long as its list is on screen. */
export type Row = { id: number; item: LinkAppData };

/**
 * The rows of a stored list. An item keeps the id of the `known` row that equals it. One that has changed since, as by a
 * rollback, takes an id that is left over.
 */
export function readRows(value: unknown, known: readonly Row[]): Row[] {
  const list = parseJson(value);
  const items = Array.isArray(list) ? list.filter(isRecord) : [];
  const unused = [...known];
  const matches = items.map((item) => {
    const at = unused.findIndex((row) => JSON.stringify(row.item) === JSON.stringify(item));
    return at === -1 ? undefined : unused.splice(at, 1)[0];
  });
  return items.map((item, index) => ({ item, id: (matches[index] ?? unused.shift())?.id ?? nextId(known) + index }));
}

export const nextId = (rows: readonly Row[]): number => Math.max(-1, ...rows.map(({ id }) => id)) + 1;

/** Fills the `{{key}}` slots of a format. A slot that the item has no value for stays as it is. */
export const summarize = (item: LinkAppData, format: string | undefined): string =>
  format === undefined
    ? JSON.stringify(item)
    : Object.entries(item).reduce((text, [key, value]) => text.replace(`{{${key}}}`, () => toText(value)), format);
