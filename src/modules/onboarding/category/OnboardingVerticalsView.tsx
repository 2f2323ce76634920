/*
 * Shows the step in which a new user picks a category and, if they like, a sub-category, and then
 * creates the account from that pair. One state object holds both keys: the first selector sets
 * the category and clears the sub-category, and the second selector renders once a category is
 * set. Continue hands the pair to `openAccount` through `useWaiting`. A true result leads to the
 * appearance step, while false leaves this screen as it was, with the choice intact for another
 * try.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn, FadeInRight, useReducedMotion } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, LoadingView, ScreenFrame, useWaiting } from '@/modules/common';
import { OnboardingRoutes } from '@/navigation/routes/nestedRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { StatusBar } from '@/theme/StatusBar';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { OnboardingStepProps } from '../OnboardingParameters';
import { SignedInAs } from './SignedInAs';
import { subVerticals } from './subVerticals';
import { useOpenAccount } from './useOpenAccount';
import { useSignOutWithoutIdentity } from './useSignOutWithoutIdentity';
import { verticals } from './verticals';
import { VerticalsSelector } from './VerticalsSelector';

/** The creator says what the page is about, which creates the account. */
export function OnboardingVerticalsView({ navigation }: OnboardingStepProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const reducesMotion = useReducedMotion();
  const scrollView = useRef<ComponentRef<typeof ScreenFrame>>(null);
  // An empty string means that nothing is chosen. Both keys share one state because a new category
  // must drop the old sub-category in the same update: `crafts` is a key under both Business and
  // Creative, so it would otherwise stay selected after a switch between them. Pressing the
  // current category again returns the same object and keeps the sub-category.
  const [choice, setChoice] = useState({ vertical: '', subVertical: '' });
  const openAccount = useOpenAccount();
  // `replace` takes this step off the stack, so going back from the next one doesn't lead to a
  // second account creation.
  const { isWaiting, run } = useWaiting(async () => {
    if (await openAccount(choice)) navigation.replace(OnboardingRoutes.OnboardingAppearanceSelection);
  });
  // This return comes after the other hooks, so that their order is the same in each render,
  // whichever branch is taken.
  if (useSignOutWithoutIdentity()) return <LoadingView loaderType="loadingCorva" />;

  // Continue needs a category only, so the sub-category may be sent empty. It is also disabled
  // while a request runs, which keeps a second press from starting another creation.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <ScreenFrame
        ref={scrollView}
        footer={
          <Animated.View entering={FadeIn.delay(500)}>
            <Button
              fullWidth
              testID="continue-button"
              title={t('onboarding:continueButton')}
              disabled={choice.vertical === '' || isWaiting}
              isLoading={isWaiting}
              onPress={run}
            />
          </Animated.View>
        }
      >
        <Animated.View entering={FadeInRight.springify()} style={styles.column}>
          <SignedInAs />
          <VerticalsSelector
            headerText={t('onboarding:selectVertical')}
            verticalsList={verticals}
            selectedVerticals={choice.vertical}
            // A sub-category belongs to its category.
            setSelectedVertical={(vertical) =>
              setChoice((current) => (current.vertical === vertical ? current : { vertical, subVertical: '' }))
            }
          />
          {choice.vertical !== '' && (
            <View
              // Brings the sub-categories into view when they appear or change.
              onLayout={({ nativeEvent: { layout } }) =>
                scrollView.current?.scrollTo({ y: layout.y, animated: !reducesMotion })
              }
            >
              <VerticalsSelector
                headerText={t('onboarding:selectSubVertical')}
                verticalsList={subVerticals[choice.vertical] ?? {}}
                selectedVerticals={choice.subVertical}
                setSelectedVertical={(subVertical) => setChoice((current) => ({ ...current, subVertical }))}
              />
            </View>
          )}
        </Animated.View>
      </ScreenFrame>
    </SafeAreaView>
  );
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  column: { gap: Spacing.LG, paddingHorizontal: Spacing.MD, paddingBottom: Spacing.L },
});
