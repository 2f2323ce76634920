import { isRecord } from '@/core/isRecord';
import type { LinkAppData } from '@/modules/links/shared/linkApps/LinkAppSettings';

/** Undefined for anything that isn't JSON text. */
export function parseJson(text: unknown): unknown {
  try {
    return typeof text === 'string' ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/** What can't be read counts as no data. */
export function parseData(text: string | null | undefined): LinkAppData {
  const data = parseJson(text);
  return isRecord(data) ? data : {};
}

/** A stored value may have any JSON type: a default of 5 stays a number until it is edited. */
export const toText = (value: unknown): string =>
  typeof value === 'string' ? value : value === null || value === undefined ? '' : JSON.stringify(value);
