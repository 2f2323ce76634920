import type { SaveResult } from '../../forms/createForm';
import { useText } from '../../forms/useText';
import { withLoadingOverlay } from '../loaders/LoadingOverlayStore';
import { InlineInput } from './InlineInput';

type Props = {
  type?: 'title' | 'description';
  /** The stored text. */
  inputTitle?: string | null;
  placeholder: string;
  editButtonText: string;
  /** Reports its own failures, as `saveChange` does. */
  updateCallback: (text: string) => Promise<SaveResult<{ text: string }>>;
};

/** An inline field that saves a changed text on blur and on unmount, under the loading overlay. */
export function TitleInput({ inputTitle, updateCallback, ...others }: Props) {
  const text = useText({ saved: inputTitle, save: (title) => withLoadingOverlay(() => updateCallback(title)) });
  return <InlineInput {...others} {...text} autoCorrect={false} spellCheck={false} />;
}
