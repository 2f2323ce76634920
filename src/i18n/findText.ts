import { useLanguageStore } from './language';

/**
 * Looks up a key that is known only at runtime; undefined if there is no such text. Headers accept a key or a plain
 * title: `findText(title) ?? title`.
 */
export function findText(key: string): string | undefined {
  const text = useLanguageStore.getState().texts[key];
  return typeof text === 'string' ? text : undefined;
}
