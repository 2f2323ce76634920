/*
 * Lays out a full-screen prompt with an optional element at the top, a block that springs in with
 * picture and texts, and one button at the bottom. It keeps no state: the caller passes finished
 * elements, translated or not, and the press handler.
 */
import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '../../modules/common/components/Button';
import { ThemedColors } from '../../theme/ColorTokens';
import { ThemedFonts } from '../../theme/Fonts';
import { Spacing } from '../../theme/Sizes';
import { StatusBar } from '../../theme/StatusBar';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../theme/ThemedStyleSheet';

type Props = {
  top?: ReactElement;
  picture: ReactElement;
  title: string;
  caption: string;
  /**
   * Spread into Button as it is, so the keys must be names of Button's own props.
   */
  button: { title: string; testID: string; onPress: () => void };
};

/**
 * The wrapper of `top` is rendered even when nothing is passed, so its padding stays.
 */
export function PromptScreen({ top, picture, title, caption, button }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.top}>{top}</View>
      <Animated.View entering={FadeInDown.springify()} style={styles.content}>
        {picture}
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.caption}>{caption}</Text>
      </Animated.View>
      <View style={styles.button}>
        <Button fullWidth {...button} />
      </View>
    </SafeAreaView>
  );
}

/**
 * `content` takes all the free height, which pushes the button to the bottom edge. The screen
 * centres its children, so the button's wrapper has to stretch itself before `fullWidth` can span
 * the screen.
 */
const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: ThemedColors.container },
  top: { paddingTop: Spacing.MD },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Spacing.L },
  title: { ...ThemedFonts.SubH0, lineHeight: 30, marginTop: Spacing.LG, textAlign: 'center' },
  caption: { ...ThemedFonts.P1, marginTop: Spacing.MD, color: ThemedColors.textSecondary, textAlign: 'center' },
  button: { alignSelf: 'stretch', padding: Spacing.L },
});
