/*
 * Sets up the onboarding stack and picks the screen it opens on from the steps already completed.
 * Someone who returns halfway therefore starts at the first open step. The screens share one
 * background and have no header.
 */
import { createScreenStack, type ScreenOptions } from '@/modules/common';
import { OnboardingRoutes } from '@/navigation/routes/nestedRoutes';
import { useOnboardingContext } from '@/services/user/OnboardingContext';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { OnboardingAppearanceStep } from './appearance/OnboardingAppearanceStep';
import { OnboardingVerticalsView } from './category/OnboardingVerticalsView';
import type { OnboardingParameters } from './OnboardingParameters';
import { ThankYouView } from './ThankYouView';

const Stack = createScreenStack<OnboardingParameters>();

type CompletedSteps = ReturnType<typeof useOnboardingContext>['completedOnboardingSteps'];

/**
 * The vertical comes first, whatever else is done. With a vertical but no appearance the stack
 * opens on the appearance step, and with both on the closing screen.
 */
function firstStep({ verticalSelection, appearanceSelection }: CompletedSteps): keyof OnboardingParameters {
  if (!verticalSelection) return OnboardingRoutes.OnboardingVerticals;
  return appearanceSelection ? OnboardingRoutes.ThankYou : OnboardingRoutes.OnboardingAppearanceSelection;
}

/** The stack reads its first screen only when it mounts. After that, each step opens the next one by itself. */
export default function OnboardingStackNavigator() {
  const { completedOnboardingSteps } = useOnboardingContext();
  // The colour token is resolved here for the current scheme. The native stack calls its screen
  // style contentStyle and the JavaScript stack cardStyle, so both get the same background.
  const background = { flex: 1, backgroundColor: getColor(ThemedColors.container, useColorScheme()) };
  const screenOptions: ScreenOptions = { headerShown: false, contentStyle: background, cardStyle: background };
  return (
    <Stack.Navigator initialRouteName={firstStep(completedOnboardingSteps)} screenOptions={screenOptions}>
      <Stack.Screen name={OnboardingRoutes.OnboardingVerticals} component={OnboardingVerticalsView} />
      <Stack.Screen name={OnboardingRoutes.OnboardingAppearanceSelection} component={OnboardingAppearanceStep} />
      <Stack.Screen name={OnboardingRoutes.ThankYou} component={ThankYouView} />
    </Stack.Navigator>
  );
}
