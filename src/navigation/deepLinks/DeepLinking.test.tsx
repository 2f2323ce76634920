/*
 * Checks when a deep link opens its screen, with which params, and when it is dropped. Most tests
 * render a small stack whose screens print their route name and params, so one text assertion
 * covers both. Pending links live in module state that outlasts a test, so a link left unhandled
 * would open in the next one.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { sessionEnded } from '@/core/session/events';
import { withLoadingOverlay } from '@/modules/common';
import { openEditor } from '@test/renderEditor';
import { returnToApp } from '@test/returnToApp';
import { RootNavigatorUtils } from '../RootNavigatorUtils';
import { RootRoutes } from '../routes/RootRoutes';
import { AuthenticatedRoot } from './AuthenticatedRoot';
import { DeepLinking } from './DeepLinking';

const Stack = createNativeStackNavigator();
/**
 * `Root` comes first in the stack, which makes it the initial screen and so the one that shows
 * while a link waits.
 */
const { Root, SEOSetting, EditLinkDetails } = RootRoutes;

const RouteProbe = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
);

const app = (
  <NavigationContainer ref={RootNavigatorUtils.NavigatorRef}>
    <AuthenticatedRoot>
      <Stack.Navigator>
        {[Root, SEOSetting, EditLinkDetails].map((name) => (
          <Stack.Screen key={name} name={name} component={RouteProbe} />
        ))}
      </Stack.Navigator>
    </AuthenticatedRoot>
  </NavigationContainer>
);

test('a deep link waits for its screen and is handled once', async () => {
  // No container is mounted yet, so the navigator isn't ready and the link stays pending until
  // `AuthenticatedRoot` flushes it.
  await DeepLinking.navigate('corvessa://settings/seo');
  const first = await render(app);
  expect(await screen.findByText(`${SEOSetting} {}`)).toBeTruthy();
  // The second mount flushes again, and would reopen the screen if the handler were still in the
  // list.
  await first.unmount();
  await render(app);
  expect(screen.queryByText(`${SEOSetting} {}`)).toBeNull();
});

test('a deep link waits until the loading overlay has gone', async () => {
  await render(app);
  // Resolved by hand further down, which keeps the overlay up for as long as the test needs it.
  const task = Promise.withResolvers<void>();
  await act(() => void withLoadingOverlay(() => task.promise));
  await act(() => DeepLinking.navigate('corvessa://settings/seo'));
  expect(screen.getByText(`${Root} {}`)).toBeTruthy();
  // The flush after the overlay runs in a `setTimeout`, so the screen has to be awaited with
  // `findByText`.
  await act(async () => task.resolve());
  expect(await screen.findByText(`${SEOSetting} {}`)).toBeTruthy();
});

test('a pending deep link is dropped when the session ends', async () => {
  await DeepLinking.navigate('corvessa://settings/seo');
  await sessionEnded.emit();
  await render(app);
  expect(screen.getByText(`${Root} {}`)).toBeTruthy();
});

test('a screen receives only the params that its route accepts', async () => {
  await render(app);
  // `id` comes from the path and `initialConfig` from the query, in that order in the printed
  // JSON, because path parameters are spread first. `isAdmin` must be filtered out.
  await act(() => DeepLinking.navigate('corvessa://links/42?initialConfig=LAYOUT&isAdmin=true'));
  expect(screen.getByText(`${EditLinkDetails} {"id":"42","initialConfig":"LAYOUT"}`)).toBeTruthy();
});

test('a deep link from another app closes the editor, which saves what was being typed', async () => {
  const { stored } = await openEditor({ title: 'Give a workshop' });
  await fireEvent.changeText(screen.getByDisplayValue(stored.title), 'Teach a workshop');
  await returnToApp(60, () => DeepLinking.navigate('corvessa://shop'));
  await waitFor(() => expect(stored.title).toBe('Teach a workshop'));
  expect(screen.queryByTestId('link-editor')).toBeNull();
});
