import { useRef } from 'react';
import { Switch as NativeSwitch, type SwitchProps } from 'react-native';
import { arePressesHeld } from './pressHold';

/** On phones React Native's own ignores `aria-label`, and the system hands it every touch. */
export function Switch({ 'aria-label': label, onValueChange, ...others }: SwitchProps) {
  const isDropped = useRef(false);
  return (
    <NativeSwitch
      accessibilityLabel={label}
      // As for any press, its beginning counts. The new value is reported only after the touch has ended.
      onTouchStart={() => {
        isDropped.current = arePressesHeld();
      }}
      onValueChange={(value) => {
        if (!isDropped.current) return onValueChange?.(value);
        isDropped.current = false;
      }}
      {...others}
    />
  );
}
