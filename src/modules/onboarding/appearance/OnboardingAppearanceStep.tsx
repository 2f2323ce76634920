/*
 * Places the appearance choice in the onboarding stack, where both ways out lead to the closing
 * screen.
 */
import { OnboardingRoutes } from '@/navigation/routes/nestedRoutes';
import type { OnboardingStepProps } from '../OnboardingParameters';
import { OnboardingAppearanceSelectionView } from './OnboardingAppearanceSelectionView';

export function OnboardingAppearanceStep({ navigation }: OnboardingStepProps) {
  const goOn = () => navigation.navigate(OnboardingRoutes.ThankYou);
  return (
    <OnboardingAppearanceSelectionView
      onContinue={goOn}
      onSkip={(restoreDefaults) => {
        // Starts the saves, which run on while the next screen opens.
        restoreDefaults();
        goOn();
      }}
    />
  );
}
