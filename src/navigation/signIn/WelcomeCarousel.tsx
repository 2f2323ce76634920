/*
 * Shows the welcome slides as a paged horizontal scroll view with dots below it, and moves on by
 * itself. Scrolling writes the offset to the caller's `scrollX`, from which `useCurrentSlide`
 * derives the settled slide and whether the carousel is between slides. That state picks the
 * playback of each slide and the active dot. When a slide's animation finishes, the carousel
 * scrolls to the next one, which feeds the same offset back in and closes the loop.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '@/i18n/useTranslation';
import { ColorTokens } from '@/theme/ColorTokens';
import { FontSize, maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { DotsIndicator } from './DotsIndicator';
import { WelcomeAnimation, type Playback } from './WelcomeAnimation';
import { welcomeSlidesData } from './welcomeSlidesData';

type Props = { scrollX: SharedValue<number>; width: number };

/** Advances to the next slide when the current one's animation ends, and loops. */
export function WelcomeCarousel({ scrollX, width }: Props) {
  const { t } = useTranslation();
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const { current, isMoving } = useCurrentSlide(scrollX, width);
  const onScroll = useAnimatedScrollHandler((event) => {
    scrollX.value = event.contentOffset.x;
  });

  const showNextSlide = useCallback(() => {
    // The remainder wraps the last slide to the first: with three slides, 2 gives (2 + 1) % 3 = 0,
    // so the carousel scrolls back to offset 0.
    const next = (current + 1) % welcomeSlidesData.length;
    scrollView.current?.scrollTo({ x: next * width, animated: true });
  }, [scrollView, current, width]);

  function playbackOf(slide: number): Playback {
    // While moving, `current` is still the slide that was left, so that one is paused and plays
    // again if the drag snaps back to it.
    if (slide !== current) return 'rewound';
    return isMoving ? 'paused' : 'playing';
  }

  return (
    <>
      <Animated.ScrollView
        ref={scrollView}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {welcomeSlidesData.map(({ key, title, Animation, duration }, index) => (
          <View key={key} style={[styles.page, { width }]}>
            <WelcomeAnimation
              Animation={Animation}
              duration={duration}
              playback={playbackOf(index)}
              onFinish={showNextSlide}
            />
            <Text role="heading" maxFontSizeMultiplier={maxFixedFontScale} style={styles.title}>
              {t(title).replaceAll(' \n', '\n')}
            </Text>
          </View>
        ))}
      </Animated.ScrollView>
      <DotsIndicator length={welcomeSlidesData.length} index={current} />
    </>
  );
}

/** The last settled slide, and whether the carousel has scrolled away from it. */
function useCurrentSlide(scrollX: SharedValue<number>, width: number) {
  const [state, setState] = useState({ current: 0, isMoving: false });
  // An undefined `settled` means "between slides" and keeps the old slide. The updater reads
  // `current` from the state, so the callback needs no dependencies.
  const onSettledChange = useCallback(
    (settled: number | undefined) =>
      setState(({ current }) => ({ current: settled ?? current, isMoving: settled === undefined })),
    [],
  );
  useAnimatedReaction(
    () => {
      // Within one point of a page counts as settled, as offsets may be fractional. At width 390,
      // offset 389.5 gives slide 1, while 200 is 190 away from the nearest page and gives
      // undefined.
      const nearest = Math.round(scrollX.value / width);
      return Math.abs(scrollX.value - nearest * width) < 1 ? nearest : undefined;
    },
    (settled, previous) => {
      // Offsets change on every scroll event, but React state is updated only when the settled
      // value changes.
      if (settled !== previous) scheduleOnRN(onSettledChange, settled);
    },
  );
  return state;
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center' },
  title: {
    ...ThemedFonts.H0,
    fontSize: FontSize.ExtraExtraLarge,
    lineHeight: FontSize.ExtraExtraLarge * 1.15,
    marginTop: Spacing.MD,
    paddingHorizontal: Spacing.L,
    color: ColorTokens.textOnLightContainer.light,
    textAlign: 'center',
  },
});
