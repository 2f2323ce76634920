import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

type Name<Values> = Extract<keyof Values, string>;

/** A value, or something inside it: "options", "options.0.title". */
export type FieldPath<Values> = Name<Values> | `${Name<Values>}.${string}`;

/** What is wrong with a record, by the field that shows it. */
export type FormMessages<Values> = { [Path in FieldPath<Values>]?: string };

type TextName<Values> = { [Key in Name<Values>]: string extends Values[Key] ? Key : never }[Name<Values>];

type Options<Values extends object> = {
  /** What the service holds. Fields that the user isn't changing follow it. */
  saved: Values;
  validate?: (values: Values) => FormMessages<Values>;
  /** Shows its own failures and resolves to whether it worked. */
  save: (values: Values, changes: Partial<Values>) => Promise<boolean>;
  /** Saves whenever a changed field is left, and when the form goes away. Without it the screen calls `submit`. */
  autosave?: boolean;
  /** What the user typed stays after a failed save, to be tried again, unless the form should show what is stored. */
  restoresAfterFailure?: boolean;
};

type State<Values> = {
  edits: Partial<Values>;
  /** Edits on their way to the service. */
  sending: Partial<Values>;
  messages: FormMessages<Values>;
  left: ReadonlySet<string>;
  /** After a refused submit every message shows, left or not. */
  isRefused: boolean;
};

function createForm<Values>() {
  return createStore<State<Values>>(() => ({
    edits: {},
    sending: {},
    messages: {},
    left: new Set(),
    isRefused: false,
  }));
}

const isEmpty = (record: object) => Object.keys(record).length === 0;

/** Drops what was sent, but not what the user has typed over it since. */
function without<Values>(edits: Partial<Values>, sent: Partial<Values>): Partial<Values> {
  const remaining = { ...edits };
  for (const name in sent) if (Object.is(edits[name], sent[name])) delete remaining[name];
  return remaining;
}

/** The app's one form: keeps what the user is typing, judges it when a field is left, and sends what changed. */
export function useForm<Values extends object>(options: Options<Values>) {
  const { saved, validate, save, autosave = false, restoresAfterFailure = false } = options;
  const [form] = useState(createForm<Values>);
  const { edits, messages, left, isRefused } = useStore(form);
  const values: Values = { ...saved, ...edits };

  // Leaving a field can follow a change before the form is drawn again, so what happens reads the form as it is now.
  const currentValues = (): Values => ({ ...saved, ...form.getState().edits });
  const unsentEdits = () => without(form.getState().edits, form.getState().sending);

  function check(): FormMessages<Values> {
    const found = validate?.(currentValues()) ?? {};
    form.setState({ messages: found });
    return found;
  }

  function set<Key extends Name<Values>>(name: Key, value: Values[Key]) {
    const { edits: current, sending } = form.getState();
    // While a change is on its way, typing the old value again is a change too.
    const isBackAsSaved = Object.is(saved[name], value) && !(name in sending);
    const next: Partial<Values> = { ...current, [name]: value };
    if (isBackAsSaved) delete next[name];
    form.setState({ edits: next });
  }

  async function submit(): Promise<boolean> {
    if (!isEmpty(check())) {
      form.setState({ isRefused: true });
      return false;
    }
    const sent = unsentEdits();
    form.setState(({ sending }) => ({ isRefused: false, sending: { ...sending, ...sent } }));
    let worked = false;
    try {
      worked = await save(currentValues(), sent);
    } finally {
      form.setState(({ edits: latest, sending }) => ({
        sending: without(sending, sent),
        edits: worked || restoresAfterFailure ? without(latest, sent) : latest,
      }));
    }
    return worked;
  }

  function saveChanges() {
    if (autosave && !isEmpty(unsentEdits()) && isEmpty(check())) void submit();
  }

  function leave(path: FieldPath<Values>) {
    form.setState({ left: new Set(form.getState().left).add(path) });
    check();
    saveChanges();
  }

  const saveOnClose = useEffectEvent(saveChanges);
  useEffect(() => () => saveOnClose(), []);

  const message = (path: FieldPath<Values>) => (isRefused || left.has(path) ? messages[path] : undefined);

  return {
    values,
    isChanged: !isEmpty(edits),
    isValid: isEmpty(validate?.(values) ?? {}),
    set,
    leave,
    submit,
    message,
    /** Everything that a text field of the kit takes. */
    text: (name: TextName<Values>) => ({
      value: String(values[name]),
      // oxlint-disable-next-line typescript/no-unsafe-type-assertion -- fields named so hold any text
      onChange: (text: string) => set(name, text as Values[typeof name]),
      onBlur: () => leave(name),
      isInvalid: message(name) !== undefined,
      invalidMessage: message(name),
    }),
  };
}
