/*
 * Arranges a picture, a title and a subtitle in a scroll view, with the buttons below it, so that
 * long texts scroll while the buttons stay in place. The picture slides in at once, the title
 * after 300 ms, and the subtitle after 500 ms, together with the fading in of the buttons.
 */
import type { ReactElement, ReactNode } from 'react';
import { ScrollView, Text } from 'react-native';
import Animated, { FadeIn, SlideInRight } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StatusBar } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { picture: ReactElement; title: string; subTitle: string; buttons: ReactNode };

/** The layout of a permission prompt, with a staggered entry animation. */
export function PromptLayout({ picture, title, subTitle, buttons }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Animated.View entering={SlideInRight.springify()} style={styles.picture}>
          {picture}
        </Animated.View>
        <Animated.View entering={SlideInRight.springify().delay(300)}>
          <Text role="heading" maxFontSizeMultiplier={maxFixedFontScale} style={styles.title}>
            {title}
          </Text>
        </Animated.View>
        <Animated.View entering={SlideInRight.springify().delay(500)}>
          <Text style={styles.subTitle}>{subTitle}</Text>
        </Animated.View>
      </ScrollView>
      <Animated.View entering={FadeIn.delay(500)} style={styles.buttons}>
        {buttons}
      </Animated.View>
    </SafeAreaView>
  );
}

/**
 * Shared by the scrolled content and the buttons, so that their edges line up: full width on a
 * narrow screen, centred and at most 480 wide on a larger one.
 */
const column = { alignSelf: 'center', width: '100%', maxWidth: 480, padding: Spacing.L } as const;

/**
 * `flexGrow` on the content fills the scroll view when the texts are short, and still lets it grow
 * and scroll when they are long. The picture starts at 96 and grows into the free height: if the
 * texts leave 180, it gets 180; if they leave 400, it stops at 240 and the rest is split above and
 * below by `justifyContent`.
 */
const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: ThemedColors.background },
  content: { ...column, flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 0 },
  // Takes the height that the texts leave.
  picture: { flexGrow: 1, flexBasis: 96, maxHeight: 240, alignSelf: 'stretch' },
  title: { ...ThemedFonts.H0, marginTop: Spacing.LG, textAlign: 'center' },
  subTitle: { ...ThemedFonts.P1, marginTop: Spacing.MD, color: ThemedColors.textSecondary, textAlign: 'center' },
  buttons: { ...column, gap: Spacing.SM },
});
