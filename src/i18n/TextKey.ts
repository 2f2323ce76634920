import type { english } from './texts/english';

type English = typeof english;
type Placeholder<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}` ? Name | Placeholder<Rest> : never;

/** Names a list of texts, read whole. */
export type ListKey = { [Key in keyof English]: English[Key] extends readonly string[] ? Key : never }[keyof English];

/** Names one text, with or without placeholders: its namespace, a colon, and its path. */
export type AnyTextKey = Exclude<keyof English, ListKey>;

/** Names a text that needs no values. The type for tables of labels and for properties. */
export type TextKey = {
  [Key in AnyTextKey]: [Placeholder<English[Key]>] extends [never] ? Key : never;
}[AnyTextKey];

/** What a text needs to be complete. `count` also chooses between one and several. */
export type TextValues<Key extends AnyTextKey> = Record<Placeholder<English[Key]>, string | number> & {
  count?: number;
};

/** The values may be left out only where the text has no placeholder. */
export type ValuesOf<Key extends AnyTextKey> = [Placeholder<English[Key]>] extends [never]
  ? [values?: TextValues<Key>]
  : [values: TextValues<Key>];
