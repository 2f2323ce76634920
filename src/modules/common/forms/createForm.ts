import { createStore } from 'zustand/vanilla';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { createListeners } from '@/platform/listeners';
import type { SavedChange } from '@/services/graphql/saveChange';
import { watchAccount } from '@/services/graphql/watchAccount';
import {
  accept,
  backToDrafts,
  backToUnsavedDrafts,
  blur,
  edit,
  emptyForm,
  enqueue,
  followRecord,
  keepText,
  latestChanges,
  rollBack,
  shownValues,
  typedNames,
  unsentChanges,
  type FormState,
} from './formState';
import {
  followRows,
  hasMessageIn,
  haveRowsMoved,
  isInField,
  toMessages,
  type FormMessages,
  type Messages,
} from './messages';
import { showLostInput } from './showLostInput';
import { applySaves, changesTo, isEmpty, isSame, namesOf, pick, valueAt, type FieldName, type Save } from './values';

export type SaveResult<Values> =
  | boolean
  | SavedChange<unknown>
  /** Accepted, in this form. Only needed where the record wouldn't show what the service made of a value. */
  | { stored: Partial<Values> }
  /** Refused. The fields keep their text and show these messages. */
  | { messages: FormMessages<Values> };

export type FormOptions<Values> = {
  /** The record as the service holds it. Fields that the user isn't editing follow it. */
  saved: Values;
  /** Needed where one component shows different records over time: each gets a form of its own. */
  recordId?: string | number;
  /** Reports its own failures, as `saveChange` does. */
  save: (values: Values, changes: Partial<Values>) => Promise<SaveResult<Values>>;
  validate?: (values: Values) => FormMessages<Values>;
  /**
   * Messages follow every keystroke; with "onceTouched" only after the field has been left or its message shown. By
   * default they change only on blur and on submit.
   */
  validateOnChange?: boolean | 'onceTouched';
  /**
   * Saves on blur, on unmount and when the user leaves the app. A refused choice is rolled back; a refused text stays,
   * and is sent again when its field is left again, when the connection returns, and on unmount.
   * - "field": the fields stand alone. Each is saved by a call of its own, whatever is wrong with the others.
   * - "form": the fields are valid only together. An invalid one holds back all, and every message shows.
   *
   * Without it only `submit` saves, and a refused form keeps what the user entered.
   */
  autosave?: 'field' | 'form';
  /**
   * Called on unmount if autosave has lost an input: with what was wrong if it was invalid, or without a message if it
   * couldn't be saved or the account has been left.
   */
  onInputLost?: (message: string | undefined) => void;
  /** Nothing is stored yet, so `submit`, or a blur with autosave "form", saves even if no field was changed. */
  isNew?: boolean;
  /**
   * `save` keeps its requests in order itself. It is then called at once, and its optimistic update doesn't wait. With
   * autosave "form", each save includes the changes still on their way, whatever becomes of their own requests.
   */
  hasOwnQueue?: boolean;
};

/** Emits the fields that any form saves, with the value that each replaces. */
const fieldSaves = createListeners<[formId: number, name: string, replaced: unknown]>();
let lastFormId = 0;

/** The form of one record of the account that is selected now. It sends nothing once that account has been left. */
export function createForm<Values extends object>(initialOptions: FormOptions<Values>) {
  const formId = (lastFormId += 1);
  const store = createStore(emptyForm<Values>);
  const { getState, setState } = store;
  const isAccountLeft = watchAccount();
  let options = initialOptions;
  let lastSaveId = 0;
  let lastSubmitId = 0;
  let wasSaved = false;
  let isClosed = false;
  /** The outcomes of the pending saves. */
  const outcomes = new Map<number, Promise<boolean>>();
  /** What refused fields held before. The saves behind them start before `saved` has lost the optimistic values. */
  let rolledBack: Partial<Values> = {};

  const validate = (values: Values) => toMessages(options.validate?.(values));

  function revalidate(): Messages {
    const messages = validate(shownValues(getState(), options.saved));
    setState({ messages });
    return messages;
  }

  /** A rollback or a new record may have replaced the value that a message is about. */
  function refreshMessages() {
    if (getState().messages.size > 0) revalidate();
  }

  function revealMessages() {
    const paths = revalidate().keys();
    setState(({ touched }) => ({ touched: new Set([...touched, ...paths]) }));
  }

  const isUnstored = () => Boolean(options.isNew) && !wasSaved && outcomes.size === 0;

  const isHeldBack = (changes: Partial<Values>, messages: Messages) =>
    options.autosave === 'field' ? namesOf(changes).some((name) => hasMessageIn(messages, name)) : messages.size > 0;

  /** Saves the changed fields, or only those that `isDue` chooses. */
  function saveDrafts(isDue: (name: string) => boolean = () => true) {
    const unsent = pick(unsentChanges(getState(), options.saved), isDue);
    const { messages, serviceMessages } = getState();
    if (options.autosave === 'field') {
      for (const name of namesOf(unsent)) {
        const isValid = !hasMessageIn(messages, name) && !hasMessageIn(serviceMessages, name);
        if (isValid) requestSave(pick(unsent, (other) => other === name));
      }
    } else if (!isEmpty(unsent) || isUnstored()) {
      // The new save replaces those that still wait: they were validated together, so they are sent together.
      const included = getState().pending.slice(options.hasOwnQueue ? 0 : 1);
      if (messages.size > 0) revealMessages();
      else if (serviceMessages.size === 0) requestSave({ ...applySaves({}, included), ...unsent });
    }
  }

  /** Also saves what the service has objected to: it may accept it now. */
  function sendAgain(isDue?: (name: string) => boolean) {
    setState({ serviceMessages: new Map() });
    saveDrafts(isDue);
  }

  /** On phones a press doesn't blur a field. If the press makes the form invalid, what was typed is saved first. */
  function saveDraftsBefore(name: FieldName<Values>, value: unknown) {
    if (options.autosave !== 'form' || isEmpty(unsentChanges(getState(), options.saved))) return;
    const values = shownValues(getState(), options.saved);
    if (validate(values).size > 0 || validate({ ...values, [name]: value }).size === 0) return;
    revalidate();
    saveDrafts();
  }

  function requestSave(changes: Partial<Values>) {
    for (const name of namesOf(changes)) fieldSaves.emit(formId, name, options.saved[name]);
    const save = { id: (lastSaveId += 1), changes, typed: typedNames(getState()) };
    const ahead = options.hasOwnQueue ? [] : [...outcomes.values()];
    setState((state) => enqueue(state, save));
    const outcome = ahead.length === 0 ? send(save) : Promise.all(ahead).then(() => send(save));
    outcomes.set(save.id, outcome.finally(forget));

    function forget() {
      outcomes.delete(save.id);
      if (outcomes.size === 0) rolledBack = {};
    }
  }

  async function send(save: Save<Values>): Promise<boolean> {
    const { unconfirmed, pending } = getState();
    const earlier = [...unconfirmed, ...pending.filter(({ id }) => id < save.id)];
    const before = applySaves({ ...options.saved, ...rolledBack }, earlier);
    const wanted = latestChanges(getState(), save);
    // A save that failed may only have lost its response, so a return to the value before it is sent too.
    const resent = pick(wanted, (name) => name in rolledBack);
    const changes = options.hasOwnQueue ? wanted : { ...changesTo(before, wanted), ...resent };
    const values = { ...before, ...changes };

    if (isAccountLeft()) return finish(false, (state) => rollBack(state, save));
    if (isEmpty(changes) && !isEmpty(save.changes)) return finish(true, (state) => rollBack(state, save));
    // It was valid when it was queued, but perhaps only together with a change that has been refused since.
    if (isHeldBack(changes, validate(values))) {
      finish(false, (state) => backToUnsavedDrafts(state, save));
      revealMessages();
      return false;
    }

    setState({ unconfirmed: [...unconfirmed, { ...save, changes }] });
    rolledBack = pick(rolledBack, (name) => !(name in changes));
    const { isSaved, stored, messages } = await callSave(options, values, changes);

    if (isAccountLeft()) return finish(false, (state) => rollBack(state, save));
    if (isSaved) {
      wasSaved = true;
      return finish(true, (state) => accept(state, options.saved, { ...save, changes }, stored));
    }
    rolledBack = { ...rolledBack, ...pick<Values>(before, (name) => name in changes) };
    // A closed form doesn't follow the record any more, which was optimistic when it closed.
    if (isClosed) options = { ...options, saved: { ...options.saved, ...rolledBack } };
    // Nothing is missing if a later save carries the same fields.
    const isReplaced = !isEmpty(save.changes) && isEmpty(latestChanges(getState(), save));
    const fail = options.autosave ? (messages.size > 0 ? backToUnsavedDrafts : keepText) : backToDrafts;
    finish(false, (state) => ({
      ...fail(state, save),
      serviceMessages: new Map([...state.serviceMessages, ...messages]),
    }));
    return isReplaced;
  }

  function finish(isSaved: boolean, update: (state: FormState<Values>) => FormState<Values>) {
    setState(update);
    refreshMessages();
    return isSaved;
  }

  /**
   * Once the form has closed, a text that fails has no field left to stay in. It gets one more try, unless the user has
   * opened the field again and entered another one.
   */
  async function saveFailedTexts() {
    const replaced = new Set<string>();
    const lastOpenedId = lastFormId;
    const unsubscribe = fieldSaves.add((id, name, value) => {
      if (id <= lastOpenedId) return;
      const shown = shownValues(getState(), options.saved);
      if ([options.saved, shown].some((values) => isSame(valueAt(values, name), value))) replaced.add(name);
    });
    const failed = () =>
      pick(unsentChanges(getState(), options.saved), (name) => getState().unsaved.has(name) && !replaced.has(name));

    await Promise.all(outcomes.values());
    unsubscribe();
    if (isEmpty(failed())) return;
    sendAgain((name) => name in failed());
    await Promise.all(outcomes.values());
    const { onInputLost = showLostInput } = options;
    const [reason] = getState().serviceMessages.values();
    if (!isEmpty(failed())) onInputLost(reason);
  }

  const form = {
    store,

    setOptions(next: FormOptions<Values>) {
      const changed = namesOf(changesTo(options.saved, next.saved));
      options = next;
      isClosed = false;
      if (changed.length === 0) return;
      setState((state) => followRecord(state, next.saved, changed));
      refreshMessages();
    },

    /** `isTyped` is false for a choice, which returns to the stored value if it is refused. */
    set(name: FieldName<Values>, value: unknown, isTyped = true) {
      const before = shownValues(getState(), options.saved)[name];
      const movesRows = Array.isArray(before) && Array.isArray(value) && haveRowsMoved(before, value);
      if (movesRows) saveDraftsBefore(name, value);
      setState((state) => edit(state, name, value, isTyped));
      // Paths name rows by their index, so the messages can't wait for a blur when rows move.
      if (movesRows) {
        setState(({ touched }) => ({ touched: followRows(touched, name, before, value) }));
        revalidate();
      } else if (options.validateOnChange === 'onceTouched' ? getState().touched.has(name) : options.validateOnChange) {
        setState(({ touched }) => ({ touched: new Set(touched).add(name) }));
        revalidate();
      }
    },

    blur(path: string) {
      setState((state) => blur(state, options.saved, path));
      revalidate();
      // A text that has failed is sent again only for its own field's sake: it may have been the reason.
      if (options.autosave === 'form') saveDrafts((name) => isInField(path, name) || !getState().unsaved.has(name));
      else if (options.autosave) saveDrafts((name) => isInField(path, name));
    },

    commit(name: FieldName<Values>, value: unknown) {
      saveDraftsBefore(name, value);
      form.set(name, value, false);
      form.blur(name);
    },

    async submit(): Promise<boolean> {
      const id = (lastSubmitId += 1);
      setState({ serviceMessages: new Map() });
      revealMessages();
      const isValid = getState().messages.size === 0;
      saveDrafts();
      if (isValid && isUnstored()) requestSave({});
      const results = await Promise.all(outcomes.values());
      // The caller may close the screen now. Without autosave, that would lose what was typed during the request.
      const hasNewInput = !options.autosave && !isEmpty(unsentChanges(getState(), options.saved));
      return isValid && results.every(Boolean) && !hasNewInput && id === lastSubmitId && !isAccountLeft();
    },

    /** With autosave: saves what was typed, as a blur would. */
    saveTyped() {
      if (!options.autosave || isEmpty(getState().drafts)) return;
      revalidate();
      sendAgain();
    },

    /** Sends what has failed again. */
    retry() {
      const { unsaved } = getState();
      if (unsaved.size === 0) return;
      sendAgain((name) => unsaved.has(name));
    },

    close() {
      isClosed = true;
      if (!isAccountLeft()) form.saveTyped();
      if (!options.autosave) return;
      void saveFailedTexts();
      if (isEmpty(unsentChanges(getState(), options.saved))) return;
      const [message] = getState().messages.values();
      // Above another account or the sign-in screen, nobody would know what the message is about.
      options.onInputLost?.(isAccountLeft() ? undefined : message);
    },
  };
  return form;
}

type Outcome<Values> = { isSaved: boolean; stored?: Partial<Values>; messages: Messages };

async function callSave<Values>({ save }: FormOptions<Values>, values: Values, changes: Partial<Values>) {
  try {
    return toOutcome(await save(values, changes));
  } catch (error) {
    CrashReporting.captureError(error);
    return toOutcome<Values>(false);
  }
}

function toOutcome<Values>(result: SaveResult<Values>): Outcome<Values> {
  if (typeof result === 'boolean') return { isSaved: result, messages: new Map() };
  if ('messages' in result) return { isSaved: false, messages: toMessages(result.messages) };
  if ('stored' in result) return { isSaved: true, stored: result.stored, messages: new Map() };
  return { isSaved: Boolean(result.data), messages: new Map() };
}
