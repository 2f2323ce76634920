/*
 * Holds the landing screen and the permission prompts in one native stack without headers. The
 * order of the prompts isn't decided here: `AppIntroduction.goToNextStep` navigates to the route
 * of a step, so each step needs a screen under its route.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AppIntroductionRoutes } from '../routes/nestedRoutes';
import type { AppIntroductionParameters } from '../routes/RootParameters';
import { AppTrackingTransparencyPromptScreen } from './AppTrackingTransparencyPromptScreen';
import { AppIntroductionLandingScreen } from './LandingScreen';
import { PushNotificationPromptScreen } from './PushNotificationPromptScreen';

const Stack = createNativeStackNavigator<AppIntroductionParameters>();

/** Starts on the landing screen, which forwards to the first prompt that is due. */
export default function IntroductionNavigator() {
  // Without an `initialRouteName` the first child is the initial screen. The landing screen must
  // stay on top, or the stack would open on a prompt that may not be due.
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={AppIntroductionRoutes.Landing} component={AppIntroductionLandingScreen} />
      <Stack.Screen
        name={AppIntroductionRoutes.PushNotificationPermissionPrompt}
        component={PushNotificationPromptScreen}
      />
      <Stack.Screen
        name={AppIntroductionRoutes.AppTrackingTransparencyPrompt}
        component={AppTrackingTransparencyPromptScreen}
      />
    </Stack.Navigator>
  );
}
