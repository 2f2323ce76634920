import type { SaveResult } from '../../forms/formOptions';
import { useText } from '../../forms/useText';
import { InlineInput } from './InlineInput';

type Props = Pick<Parameters<typeof useText>[0], 'isObsolete'> & {
  type?: 'title' | 'description';
  /** The stored text. */
  inputTitle?: string | null;
  placeholder: string;
  editButtonText: string;
  /** Reports its own failures, as `saveChange` does. */
  updateCallback: (text: string) => Promise<SaveResult<{ text: string }>>;
};

/** An inline field that saves a changed text on blur and on unmount, under the loading overlay. */
export function TitleInput({ inputTitle, updateCallback, isObsolete, ...others }: Props) {
  const text = useText({ saved: inputTitle, save: updateCallback, isObsolete, hasOverlay: true });
  return <InlineInput {...others} {...text} autoCorrect={false} spellCheck={false} />;
}
