import type { AnyTextKey, ListKey, ValuesOf } from './TextKey';

/** One language's texts by key. */
export type Texts = Readonly<Record<string, string | number | readonly string[]>>;
export type Values = Readonly<Record<string, string | number | undefined>>;

export type Lookup = {
  t: <Key extends AnyTextKey>(key: Key, ...values: ValuesOf<Key>) => string;
  /** Returns an array of texts. */
  list: (key: ListKey) => readonly string[];
};

export function createLookup(texts: Texts): Lookup {
  return {
    t: (key, values: Values = {}) => fillPlaceholders(templateFor(texts, key, values.count), values),
    list: (key) => {
      const text = texts[key];
      return typeof text === 'object' ? text : [];
    },
  };
}

/** The raw text, with its placeholders and tags. A missing key falls back to its path. */
export function templateFor(texts: Texts, key: string, count?: string | number): string {
  const isPlural = count !== undefined && count !== 1;
  const text = (isPlural ? texts[`${key}_plural`] : undefined) ?? texts[key];
  if (text !== undefined) return String(text);
  console.warn(`Translation not found for key: ${key}`);
  return key.slice(key.indexOf(':') + 1);
}

export function fillPlaceholders(template: string, values: Values): string {
  return template.replace(/{{(\w+)}}/g, (_, name: string) => String(values[name] ?? ''));
}
