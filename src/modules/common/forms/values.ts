export type FieldName<Values> = Extract<keyof Values, string>;

const isBlank = (value: unknown) => value === null || value === undefined || value === '';

const isPlainObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Compares by content. Null, undefined and empty text are the same, since a field shows all three alike. */
export function isSame(a: unknown, b: unknown): boolean {
  if (Object.is(a, b) || (isBlank(a) && isBlank(b))) return true;
  if (a instanceof Date && b instanceof Date) return a.getTime() === b.getTime();
  if (Array.isArray(a) && Array.isArray(b)) return a.length === b.length && a.every((row, at) => isSame(row, b[at]));
  if (isPlainObject(a) && isPlainObject(b)) return Object.keys({ ...a, ...b }).every((key) => isSame(a[key], b[key]));
  return false;
}

export const isEmpty = (record: object) => Object.keys(record).length === 0;

export function namesOf<Values>(patch: Partial<Values>): FieldName<Values>[] {
  const names: FieldName<Values>[] = [];
  for (const name in patch) names.push(name);
  return names;
}

export function pick<Values>(patch: Partial<Values>, keeps: (name: FieldName<Values>) => boolean): Partial<Values> {
  const picked: Partial<Values> = {};
  for (const name in patch) if (keeps(name)) picked[name] = patch[name];
  return picked;
}

/** The part of a patch that would really change `base`. */
export const changesTo = <Values>(base: Values, patch: Partial<Values>): Partial<Values> =>
  pick(patch, (name) => !isSame(base[name], patch[name]));

/** Follows a path such as "0.title" into rows and records. An empty one leads to the value itself. */
export const valueAt = (value: unknown, path: string): unknown =>
  path === '' ? value : path.split('.').reduce<unknown>((parent, key) => Reflect.get(Object(parent), key), value);

/** One request to save some fields. Saves are told apart by `id`, since `changes` may shrink. */
export type Save<Values> = {
  id: number;
  changes: Partial<Values>;
  typed: ReadonlySet<string>;
  /** Sent again after a failure, without the user's doing. */
  isRepeated: boolean;
};

export const applySaves = <Values>(base: Values, saves: readonly Save<Values>[]): Values =>
  saves.reduce((values, { changes }) => ({ ...values, ...changes }), base);

/**
 * Drops a field from the saves that the record has caught up with. The value of an earlier save, from a refetch that
 * lags behind, confirms only the saves up to that one. Any other value is the service's last word: what was sent, a
 * normalised form of it, or a change made elsewhere.
 */
export function confirmField<Values>(saves: readonly Save<Values>[], name: FieldName<Values>, record: Values) {
  const matches = saves.map(({ changes }) => name in changes && isSame(changes[name], record[name]));
  const confirmedUpTo = matches.includes(true) ? matches.lastIndexOf(true) : saves.length;
  return saves
    .map((save, at) => (at > confirmedUpTo ? save : { ...save, changes: pick(save.changes, (key) => key !== name) }))
    .filter(({ changes }) => !isEmpty(changes));
}
