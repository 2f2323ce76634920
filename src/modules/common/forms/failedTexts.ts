import { AppState } from 'react-native';
import type { StoreApi } from 'zustand/vanilla';
import { createListeners } from '@/platform/listeners';
import type { FormOptions } from './formOptions';
import { dropDrafts, failureOf, unsentChanges, type FormState } from './formState';
import { showLostInput } from './showLostInput';
import { applySaves, isEmpty, isSame, namesOf, type FieldName } from './values';

type Form<Values> = {
  store: StoreApi<FormState<Values>>;
  options: () => FormOptions<Values>;
  isAccountLeft: () => boolean;
  isObsolete: () => boolean;
  saveDrafts: (isDue: (name: FieldName<Values>) => boolean, isRepeated?: boolean) => void;
  /** Resolves once no save is pending. */
  untilSaved: () => Promise<unknown>;
};

type OwnValues = Map<string, unknown[]>;

/** Emits what any form sends: its number and own values, the field, and the value that it replaces. */
const replacements = createListeners<[form: number, own: OwnValues, name: string, replaced: unknown]>();
let formCount = 0;

const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : value);

/** Keyboards add a blank after a suggestion, and the service may drop it. */
const isSameText = (a: unknown, b: unknown) => isSame(trimmed(a), trimmed(b));

/**
 * What becomes of a text that autosave has failed to store. It stays in its field, and is sent again
 * - when its field is left again;
 * - if there was no usable answer, also when the connection or the user returns, and once more when the screen is left.
 *
 * If nothing helps, the user is told when the screen is left. If the record turns out to hold the text, only the answer was
 * lost. If it holds what somebody else has stored since, the text gives way.
 */
export function createFailedTexts<Values extends object>(form: Form<Values>) {
  const { store, options, isAccountLeft, isObsolete, saveDrafts, untilSaved } = form;
  const { getState, setState } = store;
  /** What the record can hold by this form's doing: all that was sent, and what stood there before. */
  const ownValues: OwnValues = new Map();
  const formNumber = (formCount += 1);
  const addOwn = (name: FieldName<Values>, ...values: unknown[]) =>
    ownValues.set(name, [...(ownValues.get(name) ?? []), ...values]);

  /** Once this form has closed: texts that the user has replaced in a newer one. */
  const replaced = new Set<string>();

  const hasFailed = (name: FieldName<Values>) => failureOf(getState(), name) !== undefined;
  const isPending = (name: FieldName<Values>) => getState().pending.some(({ changes }) => name in changes);
  const entered = () => namesOf<Values>(getState().drafts);

  const tellLost = (reason?: string) => (options().onInputLost ?? showLostInput)(reason);

  /** The record shows what the service holds, so the failed saves of these fields no longer matter. */
  function drop(names: readonly FieldName<Values>[]) {
    const texts = names.filter(hasFailed);
    const failures = new Map([...getState().failures].filter(([name]) => !names.some((other) => other === name)));
    setState((state) => ({ ...dropDrafts(state, texts), failures }));
  }

  const isOver = () => isAccountLeft() || isObsolete();

  async function repeatUnanswered() {
    for (const name of entered()) {
      if (failureOf(getState(), name)?.isFinal !== false || replaced.has(name) || isOver()) continue;
      // One by one, so that the refusal of one doesn't hold back the others.
      saveDrafts((other) => other === name, true);
      await untilSaved();
    }
  }

  function giveWay() {
    if (!options().autosave) return;
    const held = applySaves(options().saved, getState().unconfirmed);
    const isForeign = (name: FieldName<Values>) =>
      ownValues.get(name)?.every((value) => !isSameText(value, held[name]));
    const outdated = entered().filter((name) => hasFailed(name) && !isPending(name) && isForeign(name));
    if (outdated.length === 0) return;
    drop(outdated);
    if (!isObsolete()) tellLost();
  }

  return {
    noteSent(before: Values, changes: Partial<Values>) {
      for (const name of namesOf(changes)) {
        replacements.emit(formNumber, ownValues, name, before[name]);
        addOwn(name, before[name], changes[name]);
      }
    },

    giveWay,

    /** Call it when these fields of the record have changed. */
    followRecord(changed: readonly FieldName<Values>[]) {
      if (!options().autosave) return;
      // An optimistic update shows what the save makes of the text, such as the key in a URL.
      if (options().hasOwnQueue) for (const name of changed.filter(isPending)) addOwn(name, options().saved[name]);
      const { failures } = getState();
      const isStored = (name: FieldName<Values>) =>
        failures.has(name) && !isPending(name) && isSameText(options().saved[name], failures.get(name)?.value);
      drop(changed.filter(isStored));
      giveWay();
    },

    repeatUnanswered,

    /** The fields are gone, so what was entered there is either stored now, or the user is told. */
    async close() {
      // Android unmounts the app in the background, as for another font size. What is half typed isn't saved then.
      const isEnded = AppState.currentState !== 'background';
      const lastOpened = formCount;
      const unsubscribe = replacements.add((opened, own, name, value) => {
        const values = ownValues.get(name);
        if (opened <= lastOpened || !values || !isSameText(value, values.at(-1))) return;
        replaced.add(name);
        // The record may return to what stood there before.
        own.set(name, [...values, ...(own.get(name) ?? [])]);
      });
      if (isEnded && !entered().every(hasFailed) && !isOver()) saveDrafts((name) => !hasFailed(name));
      await untilSaved();
      if (isEnded) await repeatUnanswered();
      unsubscribe();

      const isLost = entered().some(hasFailed) || !isEmpty(unsentChanges(getState(), options().saved));
      if (!isLost || isObsolete()) return;
      const { messages, serviceMessages } = getState();
      const [reason] = [...serviceMessages.values(), ...messages.values()];
      // Above another account or the sign-in screen, nobody would know what the reason is about.
      tellLost(isAccountLeft() ? undefined : reason);
    },
  };
}
