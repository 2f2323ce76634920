import { i18nInstance } from '@/i18n/language';
import type { FormOptions } from './formOptions';
import { isUnsaved, shownMessage, shownValues, unsentChanges } from './formState';
import { toMessages, type FieldPath } from './messages';
import { useFormState } from './useFormState';
import { isEmpty, type FieldName } from './values';

type TextName<Values> = { [Name in FieldName<Values>]: string extends Values[Name] ? Name : never }[FieldName<Values>];

/** The app's one form: keeps what the user is typing, validates on blur, and saves what changed, one save at a time. */
export function useForm<Values extends object>(options: FormOptions<Values>) {
  const { form, state } = useFormState(options);
  const values = shownValues(state, options.saved);
  const message = (path: FieldPath<Values>) =>
    shownMessage(state, path) ??
    (options.autosave && isUnsaved(state, options.saved, path)
      ? i18nInstance.t('Global:unsavedWork.message')
      : undefined);

  /** The props of an input whose value the screen binds itself, such as one in a row: `field('options.0.title')`. */
  const field = (path: FieldPath<Values>) => ({
    onBlur: () => form.blur(path),
    isInvalid: message(path) !== undefined,
    invalidMessage: message(path),
  });

  return {
    values,
    /** Something was entered that no save has taken yet. */
    isChanged: !isEmpty(unsentChanges(state, options.saved)),
    /** Validates when it is read, so a screen that doesn't need it doesn't pay for it at each keystroke. */
    get isValid() {
      return toMessages(options.validate?.(values)).size === 0;
    },
    /** Of the whole form, or of one field. */
    isSaving: (name?: FieldName<Values>) => state.pending.some(({ changes }) => name === undefined || name in changes),
    message,
    field,
    /** The props of a `FloatingInput` or a `MultilineInput`. */
    text: (name: TextName<Values>) => ({
      ...field(name),
      value: String(values[name] ?? ''),
      onChange: (text: string) => form.set(name, text),
    }),
    /** Changes a value without saving it: a keystroke, an added row. */
    set: <Name extends FieldName<Values>>(name: Name, value: Values[Name]) => form.set(name, value),
    /** `set` and blur in one, for what is complete at once: a switch, a picked option, a removed row. */
    commit: <Name extends FieldName<Values>>(name: Name, value: Values[Name]) => form.commit(name, value),
    /**
     * Shows every message, saves what is unsaved, and resolves to whether the service now holds it all. Of calls that
     * overlap only the last can be true, so a double tap closes a screen once.
     */
    submit: form.submit,
  };
}
