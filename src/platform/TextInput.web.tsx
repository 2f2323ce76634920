import { TextInput as BrowserTextInput, type TextInputEndEditingEvent, type TextInputProps } from 'react-native';
import { unringed } from './unringed';

/** Browsers know no end of editing, and ring a focused field that already shows its focus. */
export function TextInput({ onBlur, onEndEditing, style, ...others }: TextInputProps) {
  return (
    <BrowserTextInput
      {...others}
      style={[style, unringed]}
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
