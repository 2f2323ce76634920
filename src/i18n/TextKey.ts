import type { english } from './texts/english';

type English = typeof english;
type Placeholder<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}` ? Name | Placeholder<Rest> : never;

/** The key of an array of texts. */
export type ListKey = { [Key in keyof English]: English[Key] extends readonly string[] ? Key : never }[keyof English];

/** The key of a text, with or without placeholders: `Namespace:path`. */
export type AnyTextKey = Exclude<keyof English, ListKey>;

/** The key of a text without placeholders. Use it for props and tables of labels. */
export type TextKey = {
  [Key in AnyTextKey]: [Placeholder<English[Key]>] extends [never] ? Key : never;
}[AnyTextKey];

/** The values for a text's placeholders. `count` also selects singular or plural. */
export type TextValues<Key extends AnyTextKey> = Record<Placeholder<English[Key]>, string | number> & {
  count?: number;
};

/** The values may be left out only where the text has no placeholder. */
export type ValuesOf<Key extends AnyTextKey> = [Placeholder<English[Key]>] extends [never]
  ? [values?: TextValues<Key>]
  : [values: TextValues<Key>];
