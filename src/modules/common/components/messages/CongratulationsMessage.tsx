/*
 * Staggers the entrance of a success screen: the picture slides in first, then the title, then the
 * subtitle while the button fades in, and the confetti starts last. The delays are counted from
 * mounting and need no coordination, except that a timer hook switches the confetti on. The button
 * sits outside the scroll view, so it stays in place however long the text is.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { FadeIn, LinearTransition, SlideInRight } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ThemedColors } from '@/theme/ColorTokens';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { StatusBar } from '@/theme/StatusBar';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Illustration } from '../../illustrations/Illustration';
import { Button } from '../Button';
import { Confetti } from './Confetti';

/**
 * Without a title or subtitle, the text elements still render, but empty.
 */
type Props = {
  title?: string;
  subtitle?: string;
  callToActionButtonTitle?: string;
  onCallToActionButtonPress?: () => void;
};

/**
 * The delay is in milliseconds. Calls with 100, 300 and 500 start the parts 200 ms apart.
 * Re-rendering builds new animations, but an entering animation plays only when its view mounts.
 */
const enter = (delay: number) => SlideInRight.springify().delay(delay);

/** A full-screen success message with confetti and a call to action. */
export function CongratulationsMessage({ title, subtitle, callToActionButtonTitle, onCallToActionButtonPress }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // The picture starts to slide in after 100 ms, so this leaves it 900 ms to arrive before the
  // confetti bursts over it.
  const isPlaying = useHasElapsed(1000);
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Animated.View entering={enter(100)} layout={LinearTransition}>
          <View style={styles.confetti}>
            <Confetti isPlaying={isPlaying} />
          </View>
          <View style={styles.picture}>
            <Illustration name="party" width={130} />
          </View>
        </Animated.View>
        <Animated.View layout={LinearTransition}>
          <Animated.Text
            entering={enter(300)}
            role="heading"
            maxFontSizeMultiplier={maxFixedFontScale}
            style={styles.title}
          >
            {title}
          </Animated.Text>
          <Animated.Text entering={enter(500)} style={styles.subtitle}>
            {subtitle}
          </Animated.Text>
        </Animated.View>
      </ScrollView>
      <Animated.View entering={FadeIn.delay(500)} style={styles.button}>
        <Button
          fullWidth
          title={callToActionButtonTitle}
          testID="continue-button"
          onPress={onCallToActionButtonPress}
        />
      </Animated.View>
    </SafeAreaView>
  );
}

/** Turns true this many milliseconds after mounting. */
function useHasElapsed(milliseconds: number): boolean {
  const [hasElapsed, setHasElapsed] = useState(false);
  useEffect(() => {
    // The cleanup cancels the timer on unmounting, so it can't set state afterwards. A change of
    // `milliseconds` starts a new wait, but doesn't turn the flag back to false.
    const timer = setTimeout(() => setHasElapsed(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds]);
  return hasElapsed;
}

/**
 * `flexGrow` rather than `flex` on the content lets short text be centred in the screen while long
 * text grows past it and scrolls. The confetti is positioned absolutely, so it takes no room from
 * the picture, and its zIndex lifts it above the picture although it comes earlier in the tree.
 */
const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center', padding: Spacing.MD },
  confetti: { position: 'absolute', top: -40, left: -30, zIndex: 1, transform: [{ rotate: '20deg' }] },
  picture: { alignSelf: 'flex-start', marginBottom: Spacing.MD },
  title: { ...ThemedFonts.H0, marginBottom: Spacing.MD },
  subtitle: { ...ThemedFonts.P1, color: ThemedColors.textSecondary },
  button: { paddingHorizontal: Spacing.MD, paddingBottom: Spacing.LG + Spacing.MD },
});
