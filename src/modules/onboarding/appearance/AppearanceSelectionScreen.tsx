import { useCloseScreen } from '@/modules/common';
import { OnboardingAppearanceSelectionView } from './OnboardingAppearanceSelectionView';

/** The same choices for a page that exists already: leaving it changes nothing. */
export default function AppearanceSelectionScreen() {
  const close = useCloseScreen();
  return <OnboardingAppearanceSelectionView onSkip={close} onContinue={close} />;
}
