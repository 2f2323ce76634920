import { TouchableOpacity as NativeTouchable, type TouchableOpacityProps } from 'react-native';

type Props = Omit<TouchableOpacityProps, 'accessibilityRole' | 'role'> & { role?: 'button' | 'link' };

/** On phones React Native's own ignores `role`. */
export const TouchableOpacity = ({ role, ...others }: Props) => (
  <NativeTouchable accessibilityRole={role} {...others} />
);
