import { useLanguageStore } from './language';

/**
 * The text of a key that is known only at run time, if there is one.
 * Headers take a key or a plain title: `findText(title) ?? title`.
 */
export function findText(key: string): string | undefined {
  const text = useLanguageStore.getState().texts[key];
  return typeof text === 'string' ? text : undefined;
}
