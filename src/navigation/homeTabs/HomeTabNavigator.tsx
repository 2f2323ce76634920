import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import type { PropsWithChildren, ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTabBarExperiment } from '@/modules/common';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { HomeTabScreens, HomeTabScreensV2Compact } from './homeTabScreens';
import { usePreloadLikelyScreens } from './usePreloadLikelyScreens';

const Tabs = createBottomTabNavigator();

const barHeight = 60;

/** The five home tabs. An experiment chooses the layout, and can change it at runtime. */
export default function HomeTabNavigator() {
  const scheme = useColorScheme();
  const { bottom } = useSafeAreaInsets();
  const { isCompact } = useTabBarExperiment();
  const records = isCompact ? HomeTabScreensV2Compact : HomeTabScreens;

  usePreloadLikelyScreens();

  const tabBarStyle = {
    height: bottom + barHeight,
    backgroundColor: getColor(ThemedColors.container, scheme),
    borderTopColor: getColor(ThemedColors.divider, scheme),
  };

  return (
    <Tabs.Navigator screenOptions={{ tabBarStyle }}>
      {records.map(({ name, component, options, backgroundColor, isDiscardedOnBlur }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={component}
          options={{
            headerStyle: { backgroundColor: getColor(backgroundColor ?? ThemedColors.background, scheme) },
            ...options,
          }}
          layout={isDiscardedOnBlur ? renderWhileSelected : undefined}
        />
      ))}
    </Tabs.Navigator>
  );
}

const renderWhileSelected = ({ route, children }: { route: { key: string }; children: ReactElement }) => (
  <WhileSelected routeKey={route.key}>{children}</WhileSelected>
);

/**
 * Unmounts its children while another tab is selected. Unlike with `useIsFocused`, they stay mounted under a pushed
 * screen.
 */
function WhileSelected({ routeKey, children }: PropsWithChildren<{ routeKey: string }>) {
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.key === routeKey);
  return isSelected && children;
}
