import type { User } from '@/core/user/User';
import { UserStateEvents } from '@/core/user/UserStateEvents';
import { RootNavigatorUtils } from '../RootNavigatorUtils';
import { RootRoutes } from '../routes/RootRoutes';
import { AppIntroductionStore } from './AppIntroductionStore';
import {
  AppTrackingTransparencyPrompt,
  PushNotificationPermissionPrompt,
  type IntroductionStep,
} from './introductionSteps';

const AppIntroductionSteps = [PushNotificationPermissionPrompt, AppTrackingTransparencyPrompt];

/** A step whose check fails is skipped: better never to prompt than to prompt repeatedly. */
const isDue = (step: IntroductionStep): Promise<boolean> => step.canBeDisplayed().catch(() => false);

const setHasIncompleteSteps = (value: boolean) => AppIntroductionStore.getState().setHasIncompleteSteps(value);

const startWithAccount = ({ selectedAccount }: User) => (selectedAccount ? AppIntroduction.start() : undefined);

/** The one-time permission prompts between sign-in and the home tabs. */
export const AppIntroduction = {
  AppIntroductionSteps,

  async start(): Promise<void> {
    AppIntroductionStore.setState({ isDeciding: true });
    const due = await Promise.all(AppIntroductionSteps.map(isDue));
    setHasIncompleteSteps(due.includes(true));
  },

  finish: (): void => setHasIncompleteSteps(false),

  async goToNextStep(): Promise<void> {
    for (const step of AppIntroductionSteps) {
      if (await isDue(step)) {
        RootNavigatorUtils.navigate(RootRoutes.AppIntroduction, { screen: step.route });
        return;
      }
    }
    AppIntroduction.finish();
  },

  /** Starts after sign-in for a user with an account, and after onboarding for a new creator. */
  registerListeners(): void {
    UserStateEvents.onUserSignedIn.register(startWithAccount);
    UserStateEvents.onOnboardingFinished.register(AppIntroduction.start);
  },
};
