import type { ErrorLike } from '@apollo/client';
import { createStore } from 'zustand/vanilla';
import { isNotFound } from '@/services/graphql/isNotFound';
import { watchAccount } from '@/services/graphql/watchAccount';
import { callSave } from './callSave';
import { createFailedTexts } from './failedTexts';
import type { FormOptions } from './formOptions';
import {
  accept,
  blur,
  edit,
  emptyForm,
  enqueue,
  fail,
  failureOf,
  followRecord,
  latestChanges,
  rollBack,
  shownValues,
  typedNames,
  unsentChanges,
  unstoredIn,
  type FormState,
} from './formState';
import { followRows, hasMessageIn, haveRowsMoved, isInField, toMessages, type Messages } from './messages';
import { applySaves, changesTo, isEmpty, namesOf, pick, type FieldName, type Save } from './values';

/** The outcome of a save that can't be sent. Nobody need repeat it. */
const heldBack = { isRefused: true, messages: new Map<string, string>() };

/** The form of one record of the account that is selected now. It sends nothing once that account has been left. */
export function createForm<Values extends object>(initialOptions: FormOptions<Values>) {
  const store = createStore(emptyForm<Values>);
  const { getState, setState } = store;
  const isAccountLeft = watchAccount();
  let options = initialOptions;
  let lastSaveId = 0;
  let lastSubmitId = 0;
  let wasSaved = false;
  let isGone = false;
  let isClosing = () => false;
  /** The outcomes of the pending saves. */
  const outcomes = new Map<number, Promise<boolean>>();
  /** What the service holds instead of what it has refused. `saved` can lose its optimistic values a moment later. */
  let heldInstead: Partial<Values> = {};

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
  function saveDrafts(isDue: (name: FieldName<Values>) => boolean = () => true, isRepeated = false) {
    const unsent = pick(unsentChanges(getState(), options.saved), isDue);
    const { messages, pending } = getState();
    if (options.autosave === 'field') {
      for (const name of namesOf(unsent)) {
        const change = pick(unsent, (other) => other === name);
        if (!hasMessageIn(messages, name)) requestSave(change, isRepeated);
      }
    } else if (!isEmpty(unsent) || isUnstored()) {
      // The new save replaces those that still wait: they were validated together, so they are sent together.
      const included = options.savesApart ? [] : pending.slice(options.hasOwnQueue ? 0 : 1);
      if (messages.size > 0) revealMessages();
      else requestSave({ ...applySaves({}, included), ...unsent }, isRepeated);
    }
  }

  /** On phones a press doesn't blur a field. If the press makes the form invalid, what was typed is saved first. */
  function saveDraftsBefore(name: FieldName<Values>, value: unknown) {
    if (options.autosave !== 'form' || isEmpty(unsentChanges(getState(), options.saved))) return;
    const values = shownValues(getState(), options.saved);
    if (validate(values).size > 0 || validate({ ...values, [name]: value }).size === 0) return;
    revalidate();
    saveDrafts();
  }

  function requestSave(changes: Partial<Values>, isRepeated = false) {
    const save = { id: (lastSaveId += 1), changes, typed: typedNames(getState()), isRepeated };
    const ahead = options.hasOwnQueue ? [] : [...outcomes.values()];
    setState((state) => enqueue(state, save));
    const outcome = ahead.length === 0 ? send(save) : Promise.all(ahead).then(() => send(save));
    outcomes.set(save.id, outcome.finally(forget));

    function forget() {
      outcomes.delete(save.id);
      if (outcomes.size === 0) heldInstead = {};
    }
  }

  async function send(save: Save<Values>): Promise<boolean> {
    const { unconfirmed, pending } = getState();
    const earlier = [...unconfirmed, ...pending.filter(({ id }) => id < save.id)];
    const before = applySaves({ ...options.saved, ...heldInstead }, earlier);
    const wanted = latestChanges(getState(), save);
    const changes = options.hasOwnQueue ? wanted : unstoredIn(getState(), before, wanted);
    const values = { ...before, ...changes };
    const failWith = (outcome: Parameters<typeof fail<Values>>[2], keepsChoices = !options.autosave) =>
      finish(false, (state) => fail(state, save, outcome, keepsChoices));

    if (isAccountLeft()) return failWith(heldBack);
    if (isEmpty(changes) && !isEmpty(save.changes)) return finish(true, (state) => rollBack(state, save));
    // It was valid when it was queued, but perhaps only together with a change that has been refused since.
    if (isHeldBack(changes, validate(values))) {
      failWith(heldBack, true);
      revealMessages();
      return false;
    }

    failedTexts.noteSent(before, changes);
    setState({ unconfirmed: [...unconfirmed, { ...save, changes }] });
    const outcome = await callSave(options, isQuiet, values, changes, save.isRepeated);
    isGone = outcome.isGone;

    if (outcome.isSaved) {
      wasSaved = true;
      heldInstead = pick(heldInstead, (name) => !(name in changes));
      return finish(true, (state) => accept(state, options.saved, { ...save, changes }, outcome.stored));
    }
    heldInstead = { ...pick<Values>(before, (name) => name in changes), ...heldInstead };
    // Nothing is missing if a later save carries the same fields.
    const isReplaced = !isEmpty(save.changes) && isEmpty(latestChanges(getState(), save));
    failWith(outcome, !options.autosave || outcome.messages.size > 0);
    failedTexts.giveWay();
    return isReplaced;

    /** With autosave, a text that has failed before is marked in its field, and its user told once the form has closed. */
    function isQuiet(error: ErrorLike) {
      const isText = namesOf(changes).every((name) => save.typed.has(name));
      return Boolean(options.autosave) && isText && (isClosing() || save.isRepeated || isNotFound(error));
    }
  }

  function finish(isSaved: boolean, update: (state: FormState<Values>) => FormState<Values>) {
    setState(update);
    refreshMessages();
    return isSaved;
  }

  const failedTexts = createFailedTexts({
    store,
    options: () => options,
    isAccountLeft,
    isObsolete: () => isGone || options.isObsolete?.() === true,
    saveDrafts,
    untilSaved: () => Promise.all(outcomes.values()),
  });

  const form = {
    store,

    setOptions(next: FormOptions<Values>, isScreenClosing: () => boolean) {
      isClosing = isScreenClosing;
      const changed = namesOf(changesTo(options.saved, next.saved));
      options = next;
      if (changed.length === 0) return;
      setState((state) => followRecord(state, next.saved, changed));
      failedTexts.followRecord(changed);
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
      if (options.autosave === 'form') saveDrafts((name) => isInField(path, name) || !failureOf(getState(), name));
      else if (options.autosave) saveDrafts((name) => isInField(path, name));
    },

    commit(name: FieldName<Values>, value: unknown) {
      saveDraftsBefore(name, value);
      form.set(name, value, false);
      form.blur(name);
    },

    async submit(): Promise<boolean> {
      const id = (lastSubmitId += 1);
      revealMessages();
      const isValid = getState().messages.size === 0;
      saveDrafts();
      if (isValid && isUnstored()) requestSave({});
      const results = await Promise.all(outcomes.values());
      // The caller may close the screen now. Without autosave, that would lose what was typed during the request.
      const hasNewInput = !options.autosave && !isEmpty(unsentChanges(getState(), options.saved));
      return isValid && results.every(Boolean) && !hasNewInput && id === lastSubmitId && !isAccountLeft();
    },

    /** Sends again what got no usable answer. Call it once the record is up to date. */
    retry() {
      if (options.autosave) void failedTexts.repeatUnanswered();
    },

    close() {
      if (!options.autosave) return;
      isClosing = () => true;
      if (!isEmpty(getState().drafts)) revalidate();
      void failedTexts.close();
    },
  };
  return form;
}
