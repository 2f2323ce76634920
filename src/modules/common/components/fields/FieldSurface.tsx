/*
 * Draws the ground of a field according to its type and whether it can be edited, and holds the
 * status at its right end. Presses go through `FieldArea`, which gets the input's ref and the
 * press handler along with the children.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { FieldArea, type FieldAreaProps } from './FieldArea';

export type FieldBackground = 'default' | 'whiteBackground';

type SurfaceProps = FieldAreaProps & { type: FieldBackground; borderStyle: ViewStyle };

/** The ground of a floating field. */
export function FieldSurface({ type, borderStyle, style, ...area }: SurfaceProps) {
  const styles = useThemedStyleSheet(themedStyles);
  // The key of `type` is also the name of a style below, so a new type needs a style of the same
  // name. Only editable fields get the border passed in.
  const look = area.isEditable ? [styles[type], borderStyle] : styles.inactive;
  return <FieldArea {...area} style={[styles.surface, look, style]} />;
}

/** What a field is doing, at its right end. */
export function FieldIndicator({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  // The status fades both in and out. To see the fade out, the caller has to remove this component
  // rather than empty it.
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={[styles.indicator, style]}>
      {children}
    </Animated.View>
  );
}

/**
 * Out of the layout flow, the indicator doesn't move the field's content as it comes and goes.
 */
const themedStyles = ThemedStyleSheet.create({
  surface: { borderRadius: BorderRadiuses.SM },
  default: { backgroundColor: ThemedColors.formFieldsDefault },
  whiteBackground: { backgroundColor: ThemedColors.container },
  inactive: { backgroundColor: ThemedColors.formFieldsInactive, borderWidth: 1, borderColor: 'transparent' },
  indicator: { position: 'absolute', right: 0, marginRight: Spacing.MD, pointerEvents: 'none' },
});
