import { NavigationContainer } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { LogBox } from 'react-native';
import { registerActionSheetPresenter } from '@/core/handles/actionSheet';
import { AppLayerHost, StatusBar } from '@/modules/common';
import { repeatFailedLoads } from '@/services/graphql/repeatedLoads';
import { useNavigationTheme } from './navigationTheme';
import { RootNavigator } from './RootNavigator';
import { RootNavigatorUtils } from './RootNavigatorUtils';
import { RootRoutes } from './routes/RootRoutes';
import { onNavigationContainerReady, onNavigationContainerStateChange } from './tracking/trackScreens';

// Action sheets and calendars take functions as params. The warning only matters for state persistence, which the app
// doesn't use.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

/** Remounted on every sign-in and sign-out. */
export function Navigation() {
  // A layout effect, so that it runs before the screens' effects, which may open an action sheet on mount.
  useLayoutEffect(
    () => registerActionSheetPresenter((request) => RootNavigatorUtils.navigate(RootRoutes.ActionSheet, request)),
    [],
  );
  return (
    <NavigationContainer
      ref={RootNavigatorUtils.NavigatorRef}
      onReady={onNavigationContainerReady}
      onStateChange={() => {
        onNavigationContainerStateChange();
        repeatFailedLoads();
      }}
      documentTitle={{ enabled: false }}
      theme={useNavigationTheme()}
    >
      {/* The default for screens that don't set their own, such as one that is still loading. */}
      <StatusBar barStyle="dark-content" />
      <AppLayerHost>
        <RootNavigator />
      </AppLayerHost>
    </NavigationContainer>
  );
}
