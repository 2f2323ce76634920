import type { FormOptions, SaveResult } from './formOptions';
import { useForm } from './useForm';

type Options = Pick<FormOptions<unknown>, 'recordId' | 'hasOwnQueue' | 'validateOnChange' | 'isObsolete'> & {
  saved: string | null | undefined;
  /** Reports its own failures, as `saveChange` does. It `isRepeated` if the user hasn't asked for it just now. */
  save: (text: string, isRepeated: boolean) => Promise<SaveResult<{ text: string }>>;
  /** Returns the message to show if the text can't be saved. */
  validate?: (text: string) => string | undefined;
  /** Drops blanks at the ends while typing: keyboards add one after a suggestion, which would fail the check unseen. */
  isTrimmed?: boolean;
};

/** A single text field that saves by itself, on blur and on unmount. */
export function useTextField({ saved, save, validate, isTrimmed = false, ...options }: Options) {
  const form = useForm({
    ...options,
    saved: { text: saved ?? '' },
    save: ({ text }, _, isRepeated) => save(text, isRepeated),
    validate: ({ text }) => ({ text: validate?.(text) }),
    autosave: 'field',
  });
  return {
    /** The props of a `FloatingInput` or a `MultilineInput`. */
    field: {
      ...form.text('text'),
      onChange: (text: string) => form.set('text', isTrimmed ? text.trim() : text),
      isLoading: form.isSaving(),
    },
    /** Enters and saves the clipboard's text. If it holds none, the stored text stays. */
    paste(text: string) {
      if (text.trim() === '') return;
      form.set('text', text.trim());
      form.field('text').onBlur();
    },
    /** Whether the text passes `validate`, even if the service has refused it. */
    get isValid() {
      return form.isValid;
    },
    /** Saves the text now if it isn't stored yet. Resolves to whether the service holds it. */
    submit: form.submit,
  };
}
