import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import { Fragment, type PropsWithChildren, type ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUserExperiment } from '@/core/flags/useConfig';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { TabStyleContext, tabStyleOf, usePressHoldOnChange } from '@/modules/common';
import { ShopTabHint } from '@/modules/shop/tabButton/ShopTabHint';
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
  const tabStyle = tabStyleOf(useUserExperiment('mobile_bottom_tab_style').variant);
  // On a new device, a user's own layout comes late.
  usePressHoldOnChange(tabStyle);
  const records = tabStyle.isCompact ? HomeTabScreensV2Compact : HomeTabScreens;

  usePreloadLikelyScreens();

  const tabBarStyle = {
    height: bottom + barHeight,
    backgroundColor: getColor(ThemedColors.container, scheme),
    borderTopColor: getColor(ThemedColors.divider, scheme),
  };

  return (
    <TabStyleContext value={tabStyle}>
      <Tabs.Navigator screenOptions={{ tabBarStyle }}>
        {records.map(({ name, component, options, backgroundColor, isDiscardedOnBlur }, index) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={component}
            options={{
              headerStyle: { backgroundColor: getColor(backgroundColor ?? ThemedColors.background, scheme) },
              ...options,
            }}
            layout={index === 0 ? renderFirstTab : isDiscardedOnBlur ? renderWhileSelected : renderTab}
          />
        ))}
      </Tabs.Navigator>
    </TabStyleContext>
  );
}

type LayoutProps = { route: { key: string }; children: ReactElement };

const renderTab = ({ children }: LayoutProps) => <OfAccount>{children}</OfAccount>;

/** The hint points at the Shop tab, and takes its room from this tab only. */
const renderFirstTab = ({ children }: LayoutProps) => (
  <OfAccount>
    {children}
    <ShopTabHint />
  </OfAccount>
);

const renderWhileSelected = ({ route, children }: LayoutProps) => (
  <WhileSelected routeKey={route.key}>
    <OfAccount>{children}</OfAccount>
  </WhileSelected>
);

/** Remounts its children when the user switches accounts, so that no tab keeps state from the previous one. */
function OfAccount({ children }: PropsWithChildren) {
  return <Fragment key={useSelectedAccount().accountUuid}>{children}</Fragment>;
}

/**
 * Unmounts its children while another tab is selected. Unlike with `useIsFocused`, they stay mounted under a pushed
 * screen.
 */
function WhileSelected({ routeKey, children }: PropsWithChildren<{ routeKey: string }>) {
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.key === routeKey);
  return isSelected && children;
}
