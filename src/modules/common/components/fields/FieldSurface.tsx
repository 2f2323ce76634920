import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { BorderRadiuses, Spacing } from '../../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';

export type FieldBackground = 'default' | 'whiteBackground';

type SurfaceProps = {
  children: ReactNode;
  type: FieldBackground;
  isEditable: boolean;
  borderStyle: ViewStyle;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

/** A touch anywhere on a floating field focuses its text. For keyboards and screen readers only the text itself exists. */
export function FieldSurface({ children, type, isEditable, borderStyle, onPress, style }: SurfaceProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const look = isEditable ? [styles[type], borderStyle] : styles.inactive;
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={!isEditable}
      onPress={onPress}
      style={[styles.surface, look, style]}
    >
      {children}
    </Pressable>
  );
}

/** What a field is doing, at its right end. */
export function FieldIndicator({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={[styles.indicator, style]}>
      {children}
    </Animated.View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  surface: { borderRadius: BorderRadiuses.SM },
  default: { backgroundColor: ThemedColors.formFieldsDefault },
  whiteBackground: { backgroundColor: ThemedColors.container },
  inactive: { backgroundColor: ThemedColors.formFieldsInactive, borderWidth: 1, borderColor: 'transparent' },
  indicator: { position: 'absolute', right: 0, marginRight: Spacing.MD, pointerEvents: 'none' },
});
