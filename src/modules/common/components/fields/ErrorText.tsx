/*
 * Fades in a validation message below a field, with an optional component after it. Either can be
 * given alone: without a text only the component is rendered, and nothing is announced.
 */
import { useEffect, type ReactNode } from 'react';
import { Text, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { announce } from '@/platform/announce';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  text?: string;
  /**
   * Longer messages are cut off with an ellipsis, but the announcement has the full text.
   */
  numberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Rendered after the text, for example a help link. */
  component?: ReactNode;
};

/** A field's validation error, also announced to screen readers. */
export function ErrorText({ text, numberOfLines = 3, containerStyle, component }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // Runs on mount and whenever the text changes. Other renders don't repeat the announcement, and
  // neither does a second failure with the same message while this stays mounted.
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
  return (
    <Animated.View entering={FadeIn} style={[styles.box, containerStyle]}>
      {text ? (
        <Text role="alert" numberOfLines={numberOfLines} ellipsizeMode="tail" style={styles.text}>
          {text}
        </Text>
      ) : null}
      {component}
    </Animated.View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  box: { flexShrink: 1, paddingTop: Spacing.XS },
  text: { ...ThemedFonts.P2, color: ThemedColors.textError },
});
