/*
 * Walks the user through three explanatory pages within a single screen. The index in state picks
 * an entry of `pages`, whose number selects the translated texts and whose clip name selects the
 * animation, so one ShopClip stays mounted and plays on from page to page. The main button raises
 * the index and, on the last page, navigates to the next screen instead.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { CommerceOnboardingFlowStyle } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { useBackAction, usePressHoldOnChange, type ScreenProps } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useShopSettings } from '../shared/useShopSettings';
import { ShopClip } from './clips/ShopClip';
import { OnboardingButtonOrchid } from './OnboardingButtons';
import { OnboardingPage } from './OnboardingPage';
import { StepDots } from './StepDots';

const pages = [
  { number: 1, clip: 'addProducts' },
  { number: 2, clip: 'organizeProducts' },
  { number: 3, clip: 'addPosts' },
] as const;

/** Explains how a shop works. */
export default function ShopOnboardingInfoView({ navigation }: ScreenProps<typeof RootRoutes.ShopOnboardingInfo>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { onboardingFlowStyle } = useShopSettings();
  const [index, setIndex] = useState(0);
  // The fallback keeps `page` defined for an index outside the list.
  const page = pages[index] ?? pages[0];

  usePressHoldOnChange(index);
  // From the second page on, going back shows the page before. On the first page the condition is
  // false, so the index doesn't drop to -1.
  useBackAction(() => setIndex(index - 1), index > 0);

  function goOn() {
    // Indexes 0 and 1 move on to the next page. Index 2 leaves the screen, to the opt-in offer in
    // the full flow and straight to the guided builder in the others.
    if (index < pages.length - 1) setIndex(index + 1);
    else if (onboardingFlowStyle === CommerceOnboardingFlowStyle.Full) {
      navigation.navigate(RootRoutes.ShopOnboardingShopOptIn);
    } else navigation.navigate(RootRoutes.ShopGuidedBuilder);
  }

  return (
    <OnboardingPage
      link={{ title: t('Shop:onboarding.onboardingInfo.backButton'), onPress: navigation.goBack }}
      heading={<Text style={styles.heading}>{t('Shop:onboarding.onboardingInfo.howItWorks')}</Text>}
      title={t(`Shop:onboarding.onboardingInfo.title${page.number}`)}
      description={t(`Shop:onboarding.onboardingInfo.description${page.number}`)}
      picture={<ShopClip name={page.clip} />}
      footer={
        <>
          <OnboardingButtonOrchid
            title={t('Shop:onboarding.onboardingInfo.button')}
            onPress={goOn}
            extraInteractionFeatures={() => ({
              eventTitle: 'InfoDizoOnboarding',
              createdAt: new Date().toUTCString(),
            })}
          />
          <StepDots step={index} totalSteps={pages.length} color={ThemedColors.iconOnLightBackground} />
        </>
      }
    />
  );
}

const themedStyles = ThemedStyleSheet.create({
  heading: { ...ThemedFonts.SubH2, color: ThemedColors.textOnContainer },
});
