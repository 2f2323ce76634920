import { ActivityIndicator as NativeIndicator, type ActivityIndicatorProps } from 'react-native';

/** On phones React Native's own ignores `aria-label`. */
export const ActivityIndicator = ({ 'aria-label': label, ...others }: ActivityIndicatorProps) => (
  <NativeIndicator accessibilityLabel={label} {...others} />
);
