import { Switch as NativeSwitch, type SwitchProps } from 'react-native';

/** On phones React Native's own ignores `aria-label`. */
export const Switch = ({ 'aria-label': label, ...others }: SwitchProps) => (
  <NativeSwitch accessibilityLabel={label} {...others} />
);
