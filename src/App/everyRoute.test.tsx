import '@shopify/flash-list/jestSetup';
import type { NavigationState, PartialState } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { localOverrides } from '@/core/flags/localOverrides';
import { BottomTabStyleVariants } from '@/core/flags/variants';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { UserStore } from '@/core/user/UserStore';
import { HomeTabScreens, HomeTabScreensV2Compact } from '@/navigation/homeTabs/homeTabScreens';
import { RootNavigatorUtils } from '@/navigation/RootNavigatorUtils';
import { RootStackScreens } from '@/navigation/RootStackScreens';
import { AppIntroductionRoutes } from '@/navigation/routes/nestedRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { RouteSet } from '@/navigation/routeSet';
import { Authentication } from '@/services/authentication/Authentication';
import { textsWithoutRoom } from '@test/phoneLayout';
import { sampleParams } from '@test/routeSamples';
import { signIn, startService } from '@test/service';
import { App } from './App';

// Routes are read from the mounted navigators, so a new screen or nested navigator is covered without an edit here.
// If a screen needs params, add them to tools/jest/routeSamples.ts.

const { NavigatorRef } = RootNavigatorUtils;
const service = startService();

const requests = { started: 0, pending: 0 };
const serviceFetch = globalThis.fetch;
globalThis.fetch = (...request) => {
  requests.started += 1;
  requests.pending += 1;
  return serviceFetch(...request).finally(() => (requests.pending -= 1));
};

/** Runs the action, then lets lazy screens, their requests and the requests that follow from those finish. */
async function settle(action: () => unknown): Promise<void> {
  await action();
  for (let quietTurns = 0; quietTurns < 3;) {
    const { started } = requests;
    await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
    quietTurns = requests.pending === 0 && requests.started === started ? quietTurns + 1 : 0;
  }
}

type State = NavigationState | PartialState<NavigationState> | undefined;

/** The state of the navigator that the route at this path renders, if it renders one. */
const navigatorAt = (path: string[]): State =>
  path.reduce<State>(
    (state, name) => state?.routes.findLast((route) => route.name === name)?.state,
    NavigatorRef.getRootState(),
  );

function focusedPath(state: State): string[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...focusedPath(route.state)] : [];
}

function paramsFor([name = '', child, ...rest]: string[]): object | undefined {
  return child ? { screen: child, params: paramsFor([child, ...rest]), pop: true } : sampleParams(name);
}

/** Opens every route below the path, depth first. Returns the ones that were focused and all that React logged. */
async function openEveryRoute(from: string[]) {
  const opened = new Set<string>();
  const problems: string[] = [];
  let current = 'start-up';
  for (const level of ['error', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation((...message) => {
      const text = message.join(' ');
      // The app silences this one too: some routes take functions.
      if (!text.startsWith('Non-serializable')) problems.push(`${current}: ${text}`);
    });
  }
  // A listener, because some screens redirect as soon as they are focused.
  const recordFocus = () => focusedPath(NavigatorRef.getRootState()).forEach((name) => opened.add(name));
  const stopRecording = NavigatorRef.addListener('state', recordFocus);

  const open = (path: string[]) =>
    settle(() => act(() => NavigatorRef.navigate(path[0] ?? '', paramsFor(path), { pop: true })));

  async function visitChildren(parent: string[]): Promise<void> {
    const navigator = navigatorAt(parent);
    const initial = navigator?.routes[0]?.name ?? '';
    for (const name of navigator?.routeNames ?? []) {
      current = name;
      if (name !== initial) await open([...parent, name]);
      // The error boundary has replaced the navigator.
      if (!NavigatorRef.isReady()) throw new Error(problems.join('\n'));
      if (name !== initial && !opened.has(name)) problems.push(`${name} did not open`);
      textsWithoutRoom().forEach((text) => problems.push(`${name}: "${text}" has no room on a phone`));
      await visitChildren([...parent, name]);
      // Closing a root route also runs its clean-up, and keeps dozens of screens from piling up.
      if (parent.length === 0) await open([initial]);
    }
  }

  await settle(() => render(<App />));
  recordFocus();
  await visitChildren(from);
  stopRecording();
  return { opened: [...opened], problems };
}

const routesOf = (set: RouteSet | 'Common') =>
  RootStackScreens[set].flatMap((entry) => (entry.type === 'Group' ? entry.children : [entry])).map(({ name }) => name);

async function signInAs(email: string, { hasSeenIntroduction = true } = {}) {
  const { PushNotificationPermissionRequested, ATTPermissionRequested } = AsyncStorageKeys;
  for (const key of [PushNotificationPermissionRequested, ATTPermissionRequested]) {
    await AsyncStorage.setItem(key, String(hasSeenIntroduction));
  }
  await signIn(service, email);
}

type Scenario = {
  setUp?: () => Promise<void>;
  /** Only the routes below this path are opened. */
  from?: string[];
  /** Proves that the set-up led to the intended navigators. */
  includes: string[];
};

const scenarios: Record<RouteSet | 'CompactTabs', Scenario> = {
  Unauthenticated: { includes: routesOf('Unauthenticated') },
  Onboarding: {
    setUp: () => signInAs(service.controls.addCreator({ story: 'empty' }).email),
    includes: routesOf('Onboarding'),
  },
  AccountChoice: {
    async setUp() {
      const { email } = service.controls.addCreator({ story: 'manager' });
      service.controls.deleteAccount({ user: email });
      await signInAs(email);
    },
    includes: routesOf('AccountChoice'),
  },
  AppIntroduction: {
    setUp: () => signInAs('maya@example.com', { hasSeenIntroduction: false }),
    from: [RootRoutes.AppIntroduction],
    includes: [
      AppIntroductionRoutes.PushNotificationPermissionPrompt,
      AppIntroductionRoutes.AppTrackingTransparencyPrompt,
    ],
  },
  Authenticated: {
    setUp: () => signInAs('maya@example.com'),
    includes: [...routesOf('Authenticated'), ...routesOf('Common'), ...HomeTabScreens.map(({ name }) => name)],
  },
  CompactTabs: {
    setUp() {
      localOverrides.setState({ mobile_bottom_tab_style: { variant: BottomTabStyleVariants.ICON_AND_TEXT } });
      return signInAs('maya@example.com');
    },
    from: [RootRoutes.Root],
    includes: HomeTabScreensV2Compact.map(({ name }) => name),
  },
};

beforeEach(async () => {
  localOverrides.setState({}, true);
  await Authentication.logout();
  UserStore.setState({ user: null, isAccountAvailable: false });
});

test.each(Object.entries(scenarios))(
  'every route renders with its data and without a warning: %s',
  async (_name, { setUp, from = [], includes }) => {
    await setUp?.();
    const { opened, problems } = await openEveryRoute(from);
    expect(problems).toEqual([]);
    expect(opened).toEqual(expect.arrayContaining(includes));
  },
  300_000,
);
