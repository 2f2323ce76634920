/*
 * Builds the root stack from the entries in `RootStackScreens`. Signed out, it renders a plain
 * navigator with the unauthenticated entries. Signed in, it renders the current set's entries and
 * then the common ones, inside `AuthenticatedRoot` and with the shop's overlay host beside the
 * stack.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import {
  createScreenStack,
  ScreenClosingGuard,
  ScreenLayerHost,
  type AnyScreenRecord,
  type ScreenGroup,
  type ScreenOptions,
} from '@/modules/common';
import { ShopOverlayHost } from '@/modules/shop/sheet/ShopOverlayHost';
import { useAuthState } from '@/services/user/useAuthState';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { AuthenticatedRoot } from './deepLinks/AuthenticatedRoot';
import { getOptions } from './getOptions';
import { paddedHeader, RootStackScreens } from './RootStackScreens';
import { RootRoutes } from './routes/RootRoutes';
import { ScreenPressHold } from './ScreenPressHold';
import { useRouteSet } from './useRouteSet';

const Stack = createScreenStack();

/**
 * For ungrouped screens only. Those in a group take the group's `screenOptions` instead.
 */
const topLevel: ScreenOptions = { cardOverlayEnabled: true, ...paddedHeader };

/**
 * The navigator passes its state to `layout`, and `ScreenPressHold` compares that state between
 * commits. `screenLayout` wraps each screen separately.
 */
const layout = (props: ComponentProps<typeof ScreenPressHold>) => <ScreenPressHold {...props} />;

const screenLayout = ({ children }: PropsWithChildren) => (
  <ScreenClosingGuard>
    <ScreenLayerHost>{children}</ScreenLayerHost>
  </ScreenClosingGuard>
);

/** Registers only the screens of the current route set. */
export function RootNavigator() {
  const scheme = useColorScheme();
  const isAuthenticated = useAuthState();
  const routeSet = useRouteSet();
  const { accountUuid } = useSelectedAccount();
  // In the other sets an account only comes with the onboarding, or goes with the log-out, and their screens stay open.
  const openScreensKey = routeSet === 'Authenticated' ? `${routeSet} ${accountUuid}` : routeSet;

  // A switch from account `a` to `b` turns the key `Authenticated a` into `Authenticated b`, while
  // the root screen's key stays `Authenticated`.
  const renderScreen = ({ name, component, options }: AnyScreenRecord, extra?: ScreenOptions) => (
    <Stack.Screen
      key={name}
      // Closes the open screens when the route set or the account changes. The tabs follow the account themselves.
      navigationKey={name === RootRoutes.Root ? routeSet : openScreensKey}
      name={name}
      component={component}
      options={getOptions(options, scheme, extra)}
    />
  );

  // The arrow function around `renderScreen` matters: passed to `map` directly, it would receive
  // the index as `extra`.
  const renderGroup = ({ children, screenOptions }: ScreenGroup, position: number) => (
    <Stack.Group key={`RootStackGroup-${position}`} screenOptions={screenOptions}>
      {children.map((record) => renderScreen(record))}
    </Stack.Group>
  );

  const renderEntry = (entry: AnyScreenRecord | ScreenGroup, position: number) =>
    entry.type === 'Group' ? renderGroup(entry, position) : renderScreen(entry, topLevel);

  // The hooks must stay above this return, so that their order is the same before and after
  // signing in.
  if (!isAuthenticated) return <Stack.Navigator>{RootStackScreens.Unauthenticated.map(renderEntry)}</Stack.Navigator>;
  return (
    <AuthenticatedRoot>
      <Stack.Navigator layout={layout} screenLayout={screenLayout}>
        {RootStackScreens[routeSet].map(renderEntry)}
        {RootStackScreens.Common.map(renderEntry)}
      </Stack.Navigator>
      <ShopOverlayHost key={accountUuid} />
    </AuthenticatedRoot>
  );
}
