import { isInField, withoutField, type Messages } from './messages';
import {
  applySaves,
  changesTo,
  confirmField,
  isSame,
  namesOf,
  pick,
  valueAt,
  type FieldName,
  type Save,
} from './values';

/** What a form shows is the record, overlaid by `unconfirmed`, then by `pending`, then by `drafts`. */
export type FormState<Values> = {
  /** Sent and not refused, but the record doesn't show them yet. */
  unconfirmed: readonly Save<Values>[];
  /** Waiting for their turn or for their response, oldest first. */
  pending: readonly Save<Values>[];
  /** Entered, and not handed to a save yet. */
  drafts: Partial<Values>;
  /** The drafts that were typed. A refusal may take a choice back, but not a text. */
  typed: ReadonlySet<string>;
  /** The drafts that a save has failed to store. `held` is what the service holds instead. */
  unsaved: ReadonlyMap<string, { held: unknown; isRepeated: boolean }>;
  /** From the last validation. Only those of `touched` paths show. */
  messages: Messages;
  /** What the service objected to in a refused save. */
  serviceMessages: Messages;
  touched: ReadonlySet<string>;
};

export const emptyForm = <Values>(): FormState<Values> => ({
  unconfirmed: [],
  pending: [],
  drafts: {},
  typed: new Set(),
  unsaved: new Map(),
  messages: new Map(),
  serviceMessages: new Map(),
  touched: new Set(),
});

/** What the service holds once every pending save is accepted. */
const expectedValues = <Values>(state: FormState<Values>, record: Values): Values =>
  applySaves(record, [...state.unconfirmed, ...state.pending]);

export const shownValues = <Values>(state: FormState<Values>, record: Values): Values => ({
  ...expectedValues(state, record),
  ...state.drafts,
});

export const unsentChanges = <Values>(state: FormState<Values>, record: Values): Partial<Values> =>
  changesTo(expectedValues(state, record), state.drafts);

/** The failed drafts whose field has got another value since, such as from another device. */
export function outdatedDrafts<Values>(state: FormState<Values>, record: Values): Partial<Values> {
  const expected = expectedValues(state, record);
  return pick(
    state.drafts,
    (name) => state.unsaved.has(name) && !isSame(expected[name], state.unsaved.get(name)?.held),
  );
}

export const shownMessage = <Values>(state: FormState<Values>, path: string): string | undefined =>
  (state.touched.has(path) ? state.messages.get(path) : undefined) ?? state.serviceMessages.get(path);

/** Whether the input at this path shows something that a save has failed to store. */
export function isUnsaved<Values>(state: FormState<Values>, record: Values, path: string): boolean {
  const name = namesOf(state.drafts).find((draft) => state.unsaved.has(draft) && isInField(path, draft));
  if (name === undefined) return false;
  const [shown, stored] = [state.drafts, record].map((values) => valueAt(values[name], path.slice(name.length + 1)));
  return !isSame(shown, stored);
}

/** Forgets what was entered in these fields, and what the service has said about it. */
export function dropDrafts<Values>(state: FormState<Values>, names: readonly string[]): FormState<Values> {
  const isKept = (name: string) => !names.includes(name);
  return {
    ...state,
    drafts: pick(state.drafts, isKept),
    typed: new Set([...state.typed].filter(isKept)),
    unsaved: new Map([...state.unsaved].filter(([name]) => isKept(name))),
    serviceMessages: names.reduce(withoutField, state.serviceMessages),
  };
}

export function edit<Values>(
  state: FormState<Values>,
  name: FieldName<Values>,
  value: unknown,
  isTyped: boolean,
): FormState<Values> {
  const others = dropDrafts(state, [name]);
  return {
    ...others,
    drafts: { ...others.drafts, [name]: value },
    typed: isTyped ? new Set(state.typed).add(name) : state.typed,
  };
}

/** A field that is left unchanged follows the record again. */
export function blur<Values>(state: FormState<Values>, record: Values, path: string): FormState<Values> {
  const changes = unsentChanges(state, record);
  const unchanged = namesOf(state.drafts).filter((name) => isInField(path, name) && !(name in changes));
  return { ...dropDrafts(state, unchanged), touched: new Set(state.touched).add(path) };
}

/** A change of rows builds on the typed text in them, whose own save may still be pending. */
export const typedNames = <Values>({ typed, pending }: FormState<Values>): ReadonlySet<string> =>
  new Set([typed, ...pending.map((save) => save.typed)].flatMap((names) => [...names]));

export const enqueue = <Values>(state: FormState<Values>, save: Save<Values>): FormState<Values> => ({
  ...dropDrafts(state, namesOf(save.changes)),
  pending: [...state.pending, save],
});

/** The changes of a save that no later save replaces. */
export const latestChanges = <Values>(state: FormState<Values>, { id, changes }: Save<Values>): Partial<Values> =>
  pick(changes, (name) => !state.pending.some((other) => other.id > id && name in other.changes));

const withoutSave = <Values>(saves: readonly Save<Values>[], { id }: Save<Values>) =>
  saves.filter((save) => save.id !== id);

/** The saved values keep showing until the record follows; `stored` is what the service made of them. */
export function accept<Values>(state: FormState<Values>, record: Values, save: Save<Values>, stored?: Partial<Values>) {
  const changes = { ...save.changes, ...stored };
  const accepted = state.unconfirmed.map((other) =>
    other.id === save.id ? { ...other, changes: pick(changes, (name) => name in other.changes) } : other,
  );
  const inRecord = namesOf<Values>(changes).filter((name) => isSame(changes[name], record[name]));
  return {
    ...state,
    pending: withoutSave(state.pending, save),
    unconfirmed: inRecord.reduce((saves, name) => confirmField(saves, name, record), accepted),
  };
}

export const rollBack = <Values>(state: FormState<Values>, save: Save<Values>): FormState<Values> => ({
  ...state,
  pending: withoutSave(state.pending, save),
  unconfirmed: withoutSave(state.unconfirmed, save),
});

/** Ends a save without losing what the user entered, so that it can be corrected or sent again. */
export const backToDrafts = <Values>(state: FormState<Values>, save: Save<Values>): FormState<Values> => ({
  ...rollBack(state, save),
  drafts: { ...latestChanges(state, save), ...state.drafts },
  typed: new Set([...state.typed, ...save.typed]),
});

/** The same for what the user should know to be unsaved. Text that is being typed by now isn't. */
export function backToUnsavedDrafts<Values>(state: FormState<Values>, save: Save<Values>, held: Values) {
  const names = namesOf(latestChanges(state, save)).filter((name) => !(name in state.drafts));
  const unsaved = new Map(state.unsaved);
  for (const name of names) unsaved.set(name, { held: held[name], isRepeated: save.isRepeated });
  return { ...backToDrafts(state, save), unsaved };
}

/** Rolls a refused save back, except for typed text. */
export const keepText = <Values>(state: FormState<Values>, save: Save<Values>, held: Values): FormState<Values> =>
  backToUnsavedDrafts(state, { ...save, changes: pick(save.changes, (name) => save.typed.has(name)) }, held);

export const followRecord = <Values>(state: FormState<Values>, record: Values, changed: FieldName<Values>[]) => ({
  ...state,
  unconfirmed: changed.reduce((saves, name) => confirmField(saves, name, record), state.unconfirmed),
});
