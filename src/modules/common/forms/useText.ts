import type { SaveResult } from './createForm';
import { useForm } from './useForm';

type Options = {
  saved: string | null | undefined;
  /** Reports its own failures, as `saveChange` does. */
  save: (text: string) => Promise<SaveResult<{ text: string }>>;
};

/** The props of a single text field that saves by itself, on blur and on unmount. */
export function useText({ saved, save }: Options) {
  const form = useForm({ saved: { text: saved ?? '' }, save: ({ text }) => save(text), autosave: 'field' });
  const { value, onChange, onBlur } = form.text('text');
  return { value, onChange, onBlur };
}
