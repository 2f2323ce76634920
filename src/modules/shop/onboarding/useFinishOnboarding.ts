import { useBackAction, useIsMounted, useWaiting } from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';

type Result = { displayOptInToast?: true };

/** Saves what ends the onboarding and then opens the Shop tab, unless `save` resolves to nothing. */
export function useFinishOnboarding(save: () => Promise<Result | undefined>) {
  // An account switch closes the screen, and the next account has an onboarding of its own.
  const isMounted = useIsMounted();
  const { isWaiting, run } = useWaiting(async () => {
    const result = await save();
    if (result && isMounted.current) navigateTo(HomeTabRoutes.Shop, { setOnboardingCompleted: true, ...result });
  });
  // Creators who have gone elsewhere would be pulled to the Shop tab.
  useBackAction(stay, isWaiting);
  return { isFinishing: isWaiting, finish: run };
}

const stay = () => undefined;
