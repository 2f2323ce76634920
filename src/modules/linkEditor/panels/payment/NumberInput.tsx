import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { Input } from '@/modules/common';
import type { Notation } from './numberText';

type Props<Value> = {
  value: Value;
  onChange: (value: Value) => void;
  onBlur: () => void;
  notation: Notation<Value>;
  /** Shown before the number. */
  unit: string;
  invalidMessage?: string;
  'aria-label': string;
  keyboardType: 'number-pad' | 'decimal-pad';
  maxLength?: number;
  disabled?: boolean;
  testID: string;
};

/** A field for a number. It keeps the text as typed until the blur: "8," would otherwise turn into "8" at once. */
export function NumberInput<Value>({
  value,
  onChange,
  onBlur,
  notation,
  unit,
  invalidMessage,
  ...input
}: Props<Value>) {
  const [typed, setTyped] = useState<string>();
  const isTypedCurrent = typed !== undefined && notation.parse(typed) === value;

  function type(text: string) {
    setTyped(text);
    onChange(notation.parse(text));
  }

  function blur() {
    setTyped(undefined);
    onBlur();
  }

  // A response can change the currency under the cursor. What is saved must be what the field shows beside its symbol.
  const parseAgain = useEffectEvent(() => typed !== undefined && type(typed));
  useLayoutEffect(() => void parseAgain(), [unit]);

  return (
    <Input
      {...input}
      name={input['aria-label']}
      prefix={unit}
      value={isTypedCurrent ? typed : notation.format(value)}
      onChange={type}
      onBlur={blur}
      error={invalidMessage}
      charsLeft={false}
      // The number pads of iOS have no return key; with this type they get a button above them.
      returnKeyType="done"
      onSubmitEditing={Keyboard.dismiss}
    />
  );
}
