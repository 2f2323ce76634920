import type { ComponentRef, ReactNode, RefObject } from 'react';
import { Pressable, type StyleProp, type TextInput, type ViewStyle } from 'react-native';

export type TextInputRef = RefObject<ComponentRef<typeof TextInput> | null>;

export type FieldAreaProps = {
  children: ReactNode;
  inputRef: TextInputRef;
  isEditable: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A touch anywhere on a field is meant for its text. For keyboards and screen readers only the text itself exists. */
export function FieldArea({ inputRef, isEditable, ...others }: FieldAreaProps) {
  return (
    <Pressable
      {...others}
      accessible={false}
      tabIndex={-1}
      disabled={!isEditable}
      // A browser would take the focus from the text first, and the owner would judge and save what is half typed.
      onPointerDown={(event) => event.target !== inputRef.current && event.preventDefault()}
    />
  );
}
