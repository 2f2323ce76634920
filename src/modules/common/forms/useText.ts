import { useTextField } from './useTextField';

type Options = Pick<Parameters<typeof useTextField>[0], 'saved' | 'save' | 'isObsolete'>;

/** `useTextField` for an `InlineInput`, which has no spinner. */
export function useText(options: Options) {
  const { value, onChange, onBlur, isInvalid, invalidMessage } = useTextField(options).field;
  return { value, onChange, onBlur, isInvalid, invalidMessage };
}
