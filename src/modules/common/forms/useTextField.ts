import type { FormOptions, SaveResult } from './createForm';
import { showLostInput } from './showLostInput';
import { useForm } from './useForm';

type Options = Pick<FormOptions<unknown>, 'recordId' | 'hasOwnQueue' | 'validateOnChange'> & {
  saved: string | null | undefined;
  /** Reports its own failures, as `saveChange` does. */
  save: (text: string) => Promise<SaveResult<{ text: string }>>;
  /** Returns the message to show if the text can't be saved. */
  validate?: (text: string) => string | undefined;
  /** Drops blanks at the ends while typing: keyboards add one after a suggestion, which would fail the check unseen. */
  isTrimmed?: boolean;
  /** Whether a text that can't be saved may be lost without a word, because the user has removed what it belongs to. */
  isObsolete?: () => boolean;
};

/**
 * A single text field that saves by itself, on blur and on unmount. If an invalid text is lost on unmount, or is refused
 * after it, the user is told.
 */
export function useTextField({ saved, save, validate, isTrimmed = false, isObsolete, ...options }: Options) {
  const form = useForm({
    ...options,
    saved: { text: saved ?? '' },
    save: ({ text }) => save(text),
    validate: ({ text }) => ({ text: validate?.(text) }),
    autosave: 'field',
    onInputLost(message) {
      if (!isObsolete?.()) showLostInput(message);
    },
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
