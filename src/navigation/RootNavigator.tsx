import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, type PropsWithChildren } from 'react';
import { ScreenLayerHost, type AnyScreenRecord, type ScreenGroup, type ScreenOptions } from '@/modules/common';
import { platform } from '@/platform/device';
import { useAuthState } from '@/services/user/useAuthState';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { AuthenticatedRoot } from './deepLinks/AuthenticatedRoot';
import { getOptions } from './getOptions';
import { preloadHomeTabs } from './homeTabs/screens';
import { paddedHeader, RootStackScreens } from './RootStackScreens';
import { useRouteSet } from './useRouteSet';

type StackKind = ReturnType<typeof createNativeStackNavigator>;

// Both kinds take the same records; each passes over the options that only the other knows.
// oxlint-disable-next-line typescript/no-unsafe-type-assertion -- the types of the two don't know each other
const Stack = platform === 'android' ? (createStackNavigator() as unknown as StackKind) : createNativeStackNavigator();

const topLevel: ScreenOptions = { cardOverlayEnabled: true, ...paddedHeader };

const withLayerHost = ({ children }: PropsWithChildren) => <ScreenLayerHost>{children}</ScreenLayerHost>;

/** Shows the screens of whoever is signed in, and only those. */
export function RootNavigator() {
  const scheme = useColorScheme();
  const isAuthenticated = useAuthState();
  const routeSet = useRouteSet();
  useEffect(() => {
    if (isAuthenticated) preloadHomeTabs();
  }, [isAuthenticated]);

  const drawScreen = ({ name, component, options }: AnyScreenRecord, extra?: ScreenOptions) => (
    <Stack.Screen
      key={name}
      // Ends whatever was open when another set comes into force.
      navigationKey={routeSet}
      name={name}
      component={component}
      options={getOptions(options, scheme, extra)}
    />
  );

  const drawGroup = ({ children, screenOptions }: ScreenGroup, position: number) => (
    <Stack.Group key={`RootStackGroup-${position}`} screenOptions={screenOptions}>
      {children.map((record) => drawScreen(record))}
    </Stack.Group>
  );

  const drawEntry = (entry: AnyScreenRecord | ScreenGroup, position: number) =>
    entry.type === 'Group' ? drawGroup(entry, position) : drawScreen(entry, topLevel);

  if (!isAuthenticated) return <Stack.Navigator>{RootStackScreens.Unauthenticated.map(drawEntry)}</Stack.Navigator>;
  return (
    <AuthenticatedRoot>
      <Stack.Navigator screenLayout={withLayerHost}>
        {RootStackScreens[routeSet].map(drawEntry)}
        {RootStackScreens.Common.map(drawEntry)}
      </Stack.Navigator>
    </AuthenticatedRoot>
  );
}
