import { NavigationContainer } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { LogBox } from 'react-native';
import { registerActionSheetPresenter } from '@/core/handles/actionSheet';
import { AppLayerHost, StatusBar } from '@/modules/common';
import { useNavigationTheme } from './navigationTheme';
import { RootNavigator } from './RootNavigator';
import { RootNavigatorUtils } from './RootNavigatorUtils';
import { RootRoutes } from './routes/RootRoutes';
import { onNavigationContainerReady, onNavigationContainerStateChange } from './tracking/trackScreens';

// Sheets and calendars take functions. Nobody restores the navigation's state, which is all that this warns of.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

/** Built anew at every sign-in and sign-out. */
export function Navigation() {
  // Before the effects of the screens, which may want to show something at once.
  useLayoutEffect(
    () => registerActionSheetPresenter((request) => RootNavigatorUtils.navigate(RootRoutes.ActionSheet, request)),
    [],
  );
  return (
    <NavigationContainer
      ref={RootNavigatorUtils.NavigatorRef}
      onReady={onNavigationContainerReady}
      onStateChange={onNavigationContainerStateChange}
      documentTitle={{ enabled: false }}
      theme={useNavigationTheme()}
    >
      {/* For every screen that doesn't set its own, such as one that is still loading. */}
      <StatusBar barStyle="dark-content" />
      <AppLayerHost>
        <RootNavigator />
      </AppLayerHost>
    </NavigationContainer>
  );
}
