import { TextInput as BrowserTextInput, type TextInputEndEditingEvent, type TextInputProps } from 'react-native';
import { noFocusRing } from './focusRing';

/** Several lines grow with their text, as on phones. The type of styles has no name for it. */
const growing: object = { fieldSizing: 'content' };

/** Browsers know no end of editing, and ring a focused field that already shows its focus. */
export function TextInput({ onBlur, onEndEditing, style, ...others }: TextInputProps) {
  return (
    <BrowserTextInput
      {...others}
      style={[style, noFocusRing, others.multiline && growing]}
      onBlur={(event) => {
        const text = 'text' in event.nativeEvent ? String(event.nativeEvent.text) : '';
        const ended: Pick<TextInputEndEditingEvent, 'nativeEvent'> = {
          nativeEvent: { text, target: 0, eventCount: 0 },
        };
        onEndEditing?.({ ...event, ...ended });
        onBlur?.(event);
      }}
    />
  );
}
