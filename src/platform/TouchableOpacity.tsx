/*
 * Hands `role` on under the name that the native component reads, and passes the press handler
 * through `unlessDropped`.
 */
import { TouchableOpacity as NativeTouchable, type TouchableOpacityProps } from 'react-native';
import { unlessDropped } from './Pressable';

/**
 * Without `accessibilityRole`, which would override the one derived from `role`.
 */
type Props = Omit<TouchableOpacityProps, 'accessibilityRole' | 'role'> & { role?: 'button' | 'link' };

/** On phones React Native's own ignores `role`. */
export const TouchableOpacity = ({ role, onPress, ...others }: Props) => (
  <NativeTouchable accessibilityRole={role} onPress={unlessDropped(onPress)} {...others} />
);
