/*
 * Runs `useUnsavedWorkGuard` inside a real navigation container with the stack of each platform,
 * so the checks cover actual removals and not a mocked navigator. `openEditor` builds the stack
 * Home, List, Editor; a test then tries to leave, answers the dialog, and compares the current
 * route and the question's visibility. The `Editor` screen hands its hook result to the shared
 * `guard`, through which a test calls `leave` from outside the tree.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { platform } from '@/platform/device';
import { press } from '@test/userActions';
import { CatalogueProviders } from '../catalogue/CatalogueProviders';
import { useUnsavedWorkGuard } from './useUnsavedWorkGuard';

type Routes = { Home: undefined; List: undefined; Editor: { isChanged: boolean } };

// The same kinds of stack as in the app.
const nativeStack = createNativeStackNavigator<Routes>();
/**
 * The stacks intercept a system back differently, which is why `systemBack` has two branches. The
 * cast gives both the same type, so `app` can be written once.
 */
const Stack = platform === 'android' ? (createStackNavigator<Routes>() as unknown as typeof nativeStack) : nativeStack;
const navigation = createNavigationContainerRef<Routes>();
let guard: ReturnType<typeof useUnsavedWorkGuard>;

function Editor({ route }: { route: { params: Routes['Editor'] } }) {
  const current = useUnsavedWorkGuard(route.params.isChanged);
  // Without a dependency list this runs after each render, so `guard` holds the latest `leave`. It
  // isn't cleared on unmount: the test of a late second call relies on that.
  useLayoutEffect(() => {
    guard = current;
  });
  return null;
}

const Empty = () => null;

/**
 * A new `routeSet` changes the Editor's `navigationKey`, which makes React Navigation remove that
 * screen without an action.
 */
const app = (routeSet = 'signed in') => (
  <CatalogueProviders>
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ presentation: 'modal', animation: 'none' }}>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="List" component={Empty} />
        <Stack.Screen name="Editor" component={Editor} navigationKey={routeSet} />
      </Stack.Navigator>
    </NavigationContainer>
  </CatalogueProviders>
);

/**
 * List lies between Home and Editor so that going back one screen and jumping past several end on
 * different routes.
 */
async function openEditor(isChanged = true) {
  await render(app());
  await act(() => navigation.navigate('List'));
  await act(() => navigation.navigate('Editor', { isChanged }));
}

const route = () => navigation.getCurrentRoute()?.name;
const question = () => screen.queryByText('Discard changes?');

/** Android's back action, or the swipe down that iOS has stopped because the screen asked it to. */
async function systemBack() {
  if (platform === 'android') return act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  // The native stack sets this prop on the screen while `usePreventRemove` is active, so finding
  // it also proves that the guard is on.
  const [modal] = screen.container.queryAll(({ props }) => props.preventNativeDismiss === true);
  if (!modal) throw new Error('No screen prevents its native dismissal');
  await fireEvent(modal, 'nativeDismissCancelled', { nativeEvent: { dismissCount: 1 } });
}

it.each([
  ['a back button', () => act(() => navigation.goBack()), 'List'],
  ['the system', systemBack, 'List'],
  ['a jump past several screens', () => act(() => navigation.navigate('Home', undefined, { pop: true })), 'Home'],
])('asks before %s removes the screen', async (_, leave, destination) => {
  // Leaves twice: Cancel must keep the Editor and its guard, so that the second attempt asks
  // again, and Discard must then carry out the very navigation that was stopped.
  await openEditor();
  await leave();
  await press('Cancel');
  expect([route(), question()]).toEqual(['Editor', null]);
  await leave();
  await press('Discard');
  expect([route(), question()]).toEqual([destination, null]);
});

it('doesn’t ask without unsaved work', async () => {
  await openEditor(false);
  await act(() => navigation.goBack());
  expect([route(), question()]).toEqual(['List', null]);
});

it('lets a screen leave after saving, and a late second call closes no other screen', async () => {
  await openEditor();
  await act(() => guard.leave());
  // The Editor is already gone here. If `leave` still navigated, List would close too and the
  // route would be Home.
  await act(() => guard.leave());
  expect([route(), question()]).toEqual(['List', null]);
});

it('doesn’t hold up a change of the route set, after which an open question does nothing', async () => {
  await openEditor();
  await act(() => navigation.goBack());
  // The dialog opened by `goBack` is still up when the new key removes the Editor. Its Discard
  // button then calls `leave` on an unmounted screen, which must not go on to close List.
  await screen.rerender(app('outage'));
  expect(route()).toBe('List');
  await press('Discard');
  expect(route()).toBe('List');
});
