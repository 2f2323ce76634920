import { useTextField } from './useTextField';

type Options = Pick<Parameters<typeof useTextField>[0], 'saved' | 'save'>;

/** `useTextField` for an `InlineInput`, which shows neither a message nor a spinner. */
export function useText(options: Options) {
  const { value, onChange, onBlur } = useTextField(options).field;
  return { value, onChange, onBlur };
}
