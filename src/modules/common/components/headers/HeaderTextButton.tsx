/*
 * A header button that shows its text as given, without looking up a translation.
 */
import { HeaderButton } from './HeaderButton';
import { HeaderButtonText } from './HeaderButtonText';

export function HeaderTextButton({ text, onPress }: { text: string; onPress?: () => void }) {
  return (
    <HeaderButton testID="HeaderTextButton" onPress={onPress}>
      <HeaderButtonText text={text} />
    </HeaderButton>
  );
}
