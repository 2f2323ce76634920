/*
 * Runs the builder as an index into a list of steps, giving the current step the same set of props
 * as the others. What must outlive a step is held here, since changing the index unmounts the step
 * that was shown. Finishing the last step and skipping both end in leave, which resets the
 * selected products and opens the Shop tab.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { HeaderTextButton, useBackAction, usePressHoldOnChange } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useOwnSelection } from '../addFlow/useOwnSelection';
import { StepDots } from '../onboarding/StepDots';
import { ProductSelectorStore } from '../stores/ProductSelectorStore';
import { useShop } from '../tab/useShop';
import { OnboardingBrandSelector } from './OnboardingBrandSelector';
import { OnboardingNewCollectionContainer } from './OnboardingNewCollectionContainer';
import { OnboardingProductSelector } from './OnboardingProductSelector';
import { useFillShop } from './useFillShop';

/**
 * The order here is the order on screen. The dots and the check for the last step both use the
 * length, so a new entry needs no change there.
 */
const steps = [
  { component: OnboardingBrandSelector, screenName: 'Select brands you love' },
  { component: OnboardingProductSelector, screenName: 'Add products to your shop' },
  { component: OnboardingNewCollectionContainer, screenName: 'We organized your products into a collection' },
] as const;

/** Fills a new shop in three steps: retailers, their products, a collection. */
export default function ShopGuidedBuilderView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const [index, setIndex] = useState(0);
  const [title, setTitle] = useState('');
  // Held here because the hook remembers which products it has added. In the last step, that
  // memory would be lost on going back, and a new try would add them again.
  const fillShop = useFillShop();
  const step = steps[index] ?? steps[0];
  // Offered only when index is above 0, by the header and by the back action alike, so the index
  // doesn't become negative.
  const goBack = () => setIndex(index - 1);

  usePressHoldOnChange(index);
  useBackAction(goBack, index > 0);
  useOwnSelection();
  // A link can open the builder before the Shop tab. Its lists must be there to take what is added.
  useShop();

  // Only the products are reset. The picked retailers are in a store of their own and stay.
  function leave() {
    ProductSelectorStore.getState().resetStore();
    navigateTo(HomeTabRoutes.Shop, { setOnboardingCompleted: true });
  }

  function skip() {
    EventTracking.trackEvent('GuidedShopBuildingDismissed', { screenName: step.screenName });
    leave();
  }

  // From index 0 and 1 onNext moves on, and from 2 it leaves. The View around the back button is
  // there on the first step too: empty, it still takes the left end of the row and keeps the skip
  // button on the right.
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <View style={styles.header}>
        <View>{index > 0 && <HeaderTextButton text={t('Global:back')} onPress={goBack} />}</View>
        <HeaderTextButton text={t('Global:skip')} onPress={skip} />
      </View>
      <View style={styles.step}>
        <step.component
          onNext={() => (index < steps.length - 1 ? setIndex(index + 1) : leave())}
          progress={<StepDots step={index} totalSteps={steps.length} />}
          title={title}
          onChangeTitle={setTitle}
          fillShop={fillShop}
        />
      </View>
    </SafeAreaView>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.background },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: Spacing.MD,
  },
  step: { flex: 1 },
});
