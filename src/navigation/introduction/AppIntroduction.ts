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

/** A step whose test fails isn't due: better to ask never than again and again. */
const isDue = (step: IntroductionStep): Promise<boolean> => step.canBeDisplayed().catch(() => false);

const setHasIncompleteSteps = (value: boolean) => AppIntroductionStore.getState().setHasIncompleteSteps(value);

const startWithAccount = ({ selectedAccount }: User) => (selectedAccount ? AppIntroduction.start() : undefined);

/** The questions that come once between signing in and the app. */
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

  /** Whoever has an account is asked after signing in, a new creator at the end of the onboarding. */
  followUser(): void {
    UserStateEvents.onUserSignedIn.register(startWithAccount);
    UserStateEvents.onOnboardingFinished.register(AppIntroduction.start);
  },
};
