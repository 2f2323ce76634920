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
  /** The drafts that a save has failed to store. */
  unsaved: ReadonlySet<string>;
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
  unsaved: new Set(),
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

export const shownMessage = <Values>(state: FormState<Values>, path: string): string | undefined =>
  (state.touched.has(path) ? state.messages.get(path) : undefined) ?? state.serviceMessages.get(path);

/** Whether the input at this path shows something that a save has failed to store. */
export function isUnsaved<Values>(state: FormState<Values>, record: Values, path: string): boolean {
  const name = namesOf(state.drafts).find((draft) => state.unsaved.has(draft) && isInField(path, draft));
  if (name === undefined) return false;
  const [shown, stored] = [state.drafts, record].map((values) => valueAt(values[name], path.slice(name.length + 1)));
  return !isSame(shown, stored);
}

const without = (names: ReadonlySet<string>, isGone: (name: string) => boolean): ReadonlySet<string> =>
  new Set([...names].filter((name) => !isGone(name)));

export const edit = <Values>(
  state: FormState<Values>,
  name: FieldName<Values>,
  value: unknown,
  isTyped: boolean,
): FormState<Values> => ({
  ...state,
  drafts: { ...state.drafts, [name]: value },
  typed: isTyped ? new Set(state.typed).add(name) : state.typed,
  unsaved: without(state.unsaved, (other) => other === name),
  serviceMessages: withoutField(state.serviceMessages, name),
});

/** A field that is left unchanged follows the record again, and one that the service refused may be tried again. */
export function blur<Values>(state: FormState<Values>, record: Values, path: string): FormState<Values> {
  const changes = unsentChanges(state, record);
  const drafts = pick(state.drafts, (name) => name in changes || !isInField(path, name));
  return {
    ...state,
    drafts,
    typed: without(state.typed, (name) => !(name in drafts)),
    touched: new Set(state.touched).add(path),
    serviceMessages: new Map([...state.serviceMessages].filter(([other]) => other !== path)),
  };
}

/** A change of rows builds on the typed text in them, whose own save may still be pending. */
export const typedNames = <Values>({ typed, pending }: FormState<Values>): ReadonlySet<string> =>
  new Set([typed, ...pending.map((save) => save.typed)].flatMap((names) => [...names]));

export const enqueue = <Values>(state: FormState<Values>, save: Save<Values>): FormState<Values> => ({
  ...state,
  pending: [...state.pending, save],
  drafts: pick(state.drafts, (name) => !(name in save.changes)),
  typed: without(state.typed, (name) => name in save.changes),
  unsaved: without(state.unsaved, (name) => name in save.changes),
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
export const backToUnsavedDrafts = <Values>(state: FormState<Values>, save: Save<Values>): FormState<Values> => ({
  ...backToDrafts(state, save),
  unsaved: new Set([
    ...state.unsaved,
    ...namesOf(latestChanges(state, save)).filter((name) => !(name in state.drafts)),
  ]),
});

/** Rolls a refused save back, except for typed text. */
export const keepText = <Values>(state: FormState<Values>, save: Save<Values>): FormState<Values> =>
  backToUnsavedDrafts(state, { ...save, changes: pick(save.changes, (name) => save.typed.has(name)) });

export function followRecord<Values>(state: FormState<Values>, record: Values, changed: FieldName<Values>[]) {
  const isStored = (name: string) =>
    changed.some((other) => other === name && isSame(state.drafts[other], record[other]));
  const stored = [...state.unsaved].filter(isStored);
  if (state.unconfirmed.length === 0 && stored.length === 0) return state;
  return {
    ...state,
    unconfirmed: changed.reduce((saves, name) => confirmField(saves, name, record), state.unconfirmed),
    drafts: pick(state.drafts, (name) => !stored.includes(name)),
    unsaved: without(state.unsaved, (name) => stored.includes(name)),
  };
}
