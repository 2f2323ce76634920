import { TextInput as BrowserTextInput, type TextInputEndEditingEvent, type TextInputProps } from 'react-native';
import { noFocusRing } from './focusRing';

/** Makes a multiline input grow with its text, as on phones. React Native's style types lack `fieldSizing`. */
const autoGrow: object = { fieldSizing: 'content' };

/** Shortens a long text while the input isn't focused, as iOS does. */
const ellipsis: object = { textOverflow: 'ellipsis' };

/**
 * Calls `onEndEditing` on blur, which react-native-web doesn't, and hides the focus ring: our fields show their own. As on
 * phones, going to another window or tab doesn't blur a field.
 */
export function TextInput({ onBlur, onEndEditing, style, ...props }: TextInputProps) {
  return (
    <BrowserTextInput
      {...props}
      style={[style, noFocusRing, props.multiline ? autoGrow : ellipsis]}
      onBlur={(event) => {
        if (!document.hasFocus()) return;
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
