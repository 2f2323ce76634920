/*
 * Types the onboarding steps and their navigation prop, so that a step can open only known routes,
 * and without parameters.
 */
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { OnboardingRoutes } from '@/navigation/routes/nestedRoutes';

type StepRoute = Exclude<(typeof OnboardingRoutes)[keyof typeof OnboardingRoutes], typeof OnboardingRoutes.RootRoute>;

export type OnboardingParameters = Record<StepRoute, undefined>;

export type OnboardingStepProps = { navigation: NativeStackNavigationProp<OnboardingParameters> };
