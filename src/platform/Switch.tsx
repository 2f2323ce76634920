import { Switch as NativeSwitch, type SwitchProps } from 'react-native';
import { arePressesHeld } from './pressHold';

/** On phones React Native's own ignores `aria-label`, and the system hands it every touch. */
export const Switch = ({ 'aria-label': label, onValueChange, ...others }: SwitchProps) => (
  <NativeSwitch
    accessibilityLabel={label}
    onValueChange={(value) => (arePressesHeld() ? undefined : onValueChange?.(value))}
    {...others}
  />
);
