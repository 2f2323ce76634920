import type { ComponentRef, ReactNode, RefObject } from 'react';
import { type StyleProp, type TextInput, type ViewStyle } from 'react-native';
import { Pressable } from '@/platform/Pressable';

export type TextInputRef = RefObject<ComponentRef<typeof TextInput> | null>;

export type FieldAreaProps = {
  children: ReactNode;
  inputRef: TextInputRef;
  isEditable: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Makes the whole field a press target for its input. Keyboards and screen readers only see the input. */
export function FieldArea({ inputRef, isEditable, ...others }: FieldAreaProps) {
  return (
    <Pressable
      {...others}
      accessible={false}
      tabIndex={-1}
      disabled={!isEditable}
      // A browser would blur the input first, and the form would validate and save half-typed text.
      onPointerDown={(event) => event.target !== inputRef.current && event.preventDefault()}
    />
  );
}
