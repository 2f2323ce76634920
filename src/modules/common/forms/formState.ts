import type { Outcome } from './callSave';
import { isInField, withoutField, type Messages } from './messages';
import { applySaves, confirmField, isSame, namesOf, pick, valueAt, type FieldName, type Save } from './values';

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
  /**
   * The last value that a save has failed to store in a field. It `isFinal` if the service has refused it. Otherwise the
   * service may hold it all the same: the answer can be lost.
   */
  failures: ReadonlyMap<string, { value: unknown; isFinal: boolean }>;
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
  failures: new Map(),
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

/** The part of a patch that would change `held`, or may, since nobody knows how the last save ended. */
export const unstoredIn = <Values>({ failures }: FormState<Values>, held: Values, patch: Partial<Values>) =>
  pick(patch, (name) => !isSame(held[name], patch[name]) || failures.get(name)?.isFinal === false);

export const unsentChanges = <Values>(state: FormState<Values>, record: Values): Partial<Values> =>
  unstoredIn(state, expectedValues(state, record), state.drafts);

/** The failure of what a field shows. Text that has been changed since is no failure. */
export function failureOf<Values>({ drafts, failures }: FormState<Values>, name: FieldName<Values>) {
  const failure = failures.get(name);
  return failure && name in drafts && isSame(drafts[name], failure.value) ? failure : undefined;
}

export const shownMessage = <Values>(state: FormState<Values>, path: string): string | undefined =>
  (state.touched.has(path) ? state.messages.get(path) : undefined) ?? state.serviceMessages.get(path);

/** Whether the input at this path shows something that a save has failed to store. */
export function isUnsaved<Values>(state: FormState<Values>, record: Values, path: string): boolean {
  const name = namesOf(state.drafts).find((draft) => failureOf(state, draft) && isInField(path, draft));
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
    failures: new Map([...state.failures].filter(([name]) => !(name in changes))),
  };
}

export const rollBack = <Values>(state: FormState<Values>, save: Save<Values>): FormState<Values> => ({
  ...state,
  pending: withoutSave(state.pending, save),
  unconfirmed: withoutSave(state.unconfirmed, save),
});

/** Typed text returns to its field, to be corrected or sent again. Choices do so only if `keepsChoices`. */
export function fail<Values>(
  state: FormState<Values>,
  save: Save<Values>,
  outcome: Pick<Outcome<Values>, 'isRefused' | 'messages'>,
  keepsChoices: boolean,
): FormState<Values> {
  const names = namesOf(save.changes);
  // Of several fields, nobody knows which one was refused.
  const isFinal = outcome.isRefused && names.length === 1;
  const latest = latestChanges(state, save);
  const kept = pick(latest, (name) => keepsChoices || save.typed.has(name));
  const changedSince = [...namesOf(state.drafts), ...names.filter((name) => !(name in latest))];
  return {
    ...rollBack(state, save),
    drafts: { ...kept, ...state.drafts },
    typed: new Set([...state.typed, ...save.typed]),
    failures: new Map([
      ...state.failures,
      ...names.map((name) => [name, { value: save.changes[name], isFinal }] as const),
    ]),
    serviceMessages: new Map([...state.serviceMessages, ...changedSince.reduce(withoutField, outcome.messages)]),
  };
}

export const followRecord = <Values>(state: FormState<Values>, record: Values, changed: FieldName<Values>[]) => ({
  ...state,
  unconfirmed: changed.reduce((saves, name) => confirmField(saves, name, record), state.unconfirmed),
});
