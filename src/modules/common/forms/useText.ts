import { withLoadingOverlay } from '../components/loaders/LoadingOverlayStore';
import { useTextField } from './useTextField';

type FieldOptions = Parameters<typeof useTextField>[0];
type Options = Pick<FieldOptions, 'saved' | 'isObsolete'> & {
  /** Reports its own failures, as `saveChange` does. */
  save: (text: string) => ReturnType<FieldOptions['save']>;
  /** Covers the app while it saves, unless a failed text is sent again by itself. */
  hasOverlay?: boolean;
};

/** `useTextField` for an `InlineInput`, which has no spinner. */
export function useText({ save, hasOverlay = false, ...options }: Options) {
  const { value, onChange, onBlur, isInvalid, invalidMessage } = useTextField({
    ...options,
    save: (text, isRepeated) => (hasOverlay && !isRepeated ? withLoadingOverlay(() => save(text)) : save(text)),
  }).field;
  return { value, onChange, onBlur, isInvalid, invalidMessage };
}
