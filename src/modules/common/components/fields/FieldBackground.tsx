/*
 * Gives a field its background and border, and provides the holder for the icon at its right end.
 * The press handling is left to `FieldArea`, which receives the remaining props untouched.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { FieldArea, type FieldAreaProps } from './FieldArea';

export type FieldBackgroundType = 'default' | 'whiteBackground';

type Props = FieldAreaProps & { type: FieldBackgroundType; borderStyle: ViewStyle };

export function FieldBackground({ type, borderStyle, style, ...area }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // A field that can't be edited ignores both its type and the caller's border, so an error or
  // focus border doesn't show on it.
  const stateStyle = area.isEditable ? [styles[type], borderStyle] : styles.inactive;
  // The caller's style comes last and can override the background.
  return <FieldArea {...area} style={[styles.background, stateStyle, style]} />;
}

/** Holds a status icon, such as a spinner or a tick, at the right end of a field. */
export function FieldIndicator({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Animated.View entering={FadeIn} style={[styles.indicator, style]}>
      {children}
    </Animated.View>
  );
}

/**
 * The indicator lies over the field without taking up space, so the content has to leave room for
 * it. With its pointer events off, a press on the icon reaches the field below.
 */
const themedStyles = ThemedStyleSheet.create({
  background: { borderRadius: BorderRadiuses.SM },
  default: { backgroundColor: ThemedColors.formFieldsDefault },
  whiteBackground: { backgroundColor: ThemedColors.container },
  inactive: { backgroundColor: ThemedColors.formFieldsInactive, borderWidth: 1, borderColor: 'transparent' },
  indicator: { position: 'absolute', right: 0, marginRight: Spacing.MD, pointerEvents: 'none' },
});
