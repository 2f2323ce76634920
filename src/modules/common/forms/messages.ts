import { isSame, type FieldName } from './values';

/** A field, or something inside it: "options", "options.0.title". */
export type FieldPath<Values> = FieldName<Values> | `${FieldName<Values>}.${string}`;

/** Error messages by the path that shows them. An undefined message counts as none. */
export type FormMessages<Values> = { [Path in FieldPath<Values>]?: string };

export type Messages = ReadonlyMap<string, string>;

export const toMessages = (messages: object = {}): Messages =>
  new Map(Object.entries(messages).filter(([, message]) => message !== undefined));

export const isInField = (path: string, name: string) => path === name || path.startsWith(`${name}.`);

export const hasMessageIn = (messages: Messages, name: string) =>
  [...messages.keys()].some((path) => isInField(path, name));

export const withoutField = (messages: Messages, name: string): Messages =>
  new Map([...messages].filter(([path]) => !isInField(path, name)));

/** Whether rows were added, removed or reordered, as opposed to one row being edited in its place. */
export const haveRowsMoved = (before: readonly unknown[], after: readonly unknown[]) =>
  before.length !== after.length || before.filter((row, at) => !isSame(row, after[at])).length > 1;

/** For each row of `before` its index in `after`, or -1 if it was removed. */
function matchRows(before: readonly unknown[], after: readonly unknown[]): number[] {
  const matches = before.map(() => -1);
  // By identity first: two new rows have the same content.
  for (const isMatch of [Object.is, isSame]) {
    before.forEach((row, from) => {
      if (matches[from] === -1) matches[from] = after.findIndex((to, at) => !matches.includes(at) && isMatch(row, to));
    });
  }
  return matches;
}

/** Rewrites the paths into a list ("options.2.title"), so that each stays with its row when rows move or go. */
export function followRows(paths: ReadonlySet<string>, name: string, before: unknown[], after: unknown[]): Set<string> {
  const matches = matchRows(before, after);
  return new Set(
    [...paths].flatMap((path) => {
      if (!path.startsWith(`${name}.`)) return path;
      const [row, ...inRow] = path.slice(name.length + 1).split('.');
      const index = matches[Number(row)] ?? -1;
      return index === -1 ? [] : [name, index, ...inRow].join('.');
    }),
  );
}
