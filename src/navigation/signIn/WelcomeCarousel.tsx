import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '../../i18n/useTranslation';
import { ColorTokens } from '../../theme/ColorTokens';
import { FontSize, ThemedFonts } from '../../theme/Fonts';
import { Spacing } from '../../theme/Sizes';
import { WelcomeAnimation } from './WelcomeAnimation';
import { welcomeSlidesData } from './welcomeSlidesData';

type Props = { scrollX: SharedValue<number>; width: number; onSettle: (index: number) => void };

/** The slides follow one another by themselves, each as long as its animation, and round again after the last. */
export function WelcomeCarousel({ scrollX, width, onSettle }: Props) {
  const { t } = useTranslation();
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const settled = useSettledSlide(scrollX, width);
  const onScroll = useAnimatedScrollHandler((event) => {
    scrollX.value = event.contentOffset.x;
  });

  useEffect(() => {
    if (settled !== undefined) onSettle(settled);
  }, [settled, onSettle]);

  const goOn = useCallback(() => {
    const next = ((settled ?? 0) + 1) % welcomeSlidesData.length;
    scrollView.current?.scrollTo({ x: next * width, animated: true });
  }, [scrollView, settled, width]);

  return (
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
          <WelcomeAnimation Animation={Animation} duration={duration} isPlaying={settled === index} onFinish={goOn} />
          <Text accessibilityRole="header" style={styles.title}>
            {t(title).replaceAll(' \n', '\n')}
          </Text>
        </View>
      ))}
    </Animated.ScrollView>
  );
}

/** The slide that stands still, or none while a finger or the carousel itself moves them. */
function useSettledSlide(scrollX: SharedValue<number>, width: number): number | undefined {
  const [settled, setSettled] = useState<number | undefined>(0);
  useAnimatedReaction(
    () => {
      const nearest = Math.round(scrollX.value / width);
      return Math.abs(scrollX.value - nearest * width) < 1 ? nearest : undefined;
    },
    (slide, previous) => {
      if (slide !== previous) scheduleOnRN(setSettled, slide);
    },
  );
  return settled;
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
