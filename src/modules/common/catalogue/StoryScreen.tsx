/*
 * Puts its children in the only screen of a stack navigator, inside a navigation container of its
 * own. The props besides `children` become that screen's options, so a story sets up its header as
 * a real screen would.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';

/**
 * Created once, outside the component: a navigator made during a render would be a new component
 * type each time, and its screen would lose its state.
 */
const Stack = createStackNavigator();

/** Wraps a story in a stack screen, for components that need a header or navigation. */
export function StoryScreen({ children, ...options }: StackNavigationOptions & { children?: ReactNode }) {
  const scheme = useColorScheme();
  const container = getColor(ThemedColors.container, scheme);
  const background = getColor(ThemedColors.background, scheme);
  // The document title is off because the container would otherwise rename the browser page after
  // the screen. The header has no title unless the story's options give one.
  return (
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator
        screenOptions={{
          headerStyle: { backgroundColor: container },
          headerLeftContainerStyle: { paddingHorizontal: Spacing.MD },
          headerRightContainerStyle: { paddingHorizontal: Spacing.MD },
          headerShadowVisible: false,
          cardStyle: { backgroundColor: background },
        }}
      >
        <Stack.Screen name="Story" options={{ headerTitle: '', ...options }}>
          {() => children}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
}
