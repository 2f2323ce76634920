/*
 * Exercises the Links tab against a test service that can hold, refuse and list requests.
 * `showTab` signs a user in, mounts the tab in a real stack and waits for the first rows; `rowOf`
 * then narrows queries to the row of one link. Where a test needs a pending or failing request, it
 * sets this up before the action that sends it.
 */
import '@shopify/flash-list/jestSetup';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { linkQueue } from '../shared/loading/linkQueue';
import LinksListView from './LinksListView';

const Stack = createNativeStackNavigator();
/**
 * Renders nothing, because the tests check only which route was opened and with what parameters.
 */
const Editor = () => null;

const beginner = 'ines@example.com';
const pasta = 'Massa em vinte minutos';

/**
 * Returns the started fixtures with the navigation ref and `changeTabLayout`. That one renders the
 * same tree under another key, so React unmounts the container and builds a new one: component
 * state is lost, while the `SignedIn` wrapper around it stays.
 */
async function showTab(user?: string) {
  const started = await startSignedIn(user);
  const navigation = createNavigationContainerRef();
  const tabs = (layout: string) => (
    <GestureHandlerRootView>
      <NavigationContainer key={layout} ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Links" component={LinksListView} />
          <Stack.Screen name={RootRoutes.EditLinkDetails} component={Editor} />
        </Stack.Navigator>
      </NavigationContainer>
    </GestureHandlerRootView>
  );
  await render(tabs('first'), { wrapper: SignedIn });
  await screen.findAllByTestId('linkListItemContainer');
  return { ...started, navigation, changeTabLayout: () => screen.rerender(tabs('second')) };
}

/**
 * Throws with the title when no row matches, which tells more than a failed query on `undefined`.
 * The row is looked up again on each call, so call it afresh after a change.
 */
function rowOf(title: string) {
  const row = screen.getAllByTestId('linkListItemContainer').find((one) => within(one).queryByText(title));
  if (!row) throw new Error(`No row "${title}"`);
  return within(row);
}

// Each case names a button within the row and the `initialConfig` that the editor should receive;
// the title passes none.
test.each([
  ['its title', pasta, undefined],
  ['a feature icon', /^Thumbnail: /, 'THUMBNAIL'],
  ['its click count', /^Analytics: .*: \d+$/, 'CLASSIC_ANALYTICS'],
])('a tap on %s opens the link’s editor, and a second tap doesn’t open another', async (_, name, initialConfig) => {
  const { navigation } = await showTab(beginner);
  const target = await rowOf(pasta).findByRole('button', { name });
  await fireEvent.press(target);
  await fireEvent.press(target);
  // The first route is the list itself, so `slice(1)` leaves what the presses opened. The array
  // must match in length too: two presses, one entry.
  expect(navigation.getRootState()?.routes.slice(1)).toMatchObject([
    { name: RootRoutes.EditLinkDetails, params: { id: expect.any(Number), initialConfig } },
  ]);
});

test('a switch toggles optimistically and rolls back when the service refuses', async () => {
  const { service, toasts } = await showTab(beginner);
  // Holding the request keeps the optimistic state up long enough to check it; the refusal takes
  // effect on release and triggers the rollback.
  service.controls.hold({ operation: 'updateLink' });
  service.controls.refuse({ operation: 'updateLink' });
  await fireEvent(rowOf(pasta).getByRole('switch'), 'valueChange', false);
  expect(rowOf(pasta).getByRole('switch')).not.toBeChecked();

  // The release waits until the request has gone out, so that there is something to release.
  await waitFor(() => expect(service.controls.sent({ operation: 'updateLink' })).toHaveLength(1));
  await act(async () => service.controls.release());
  await waitFor(() => expect(rowOf(pasta).getByRole('switch')).toBeChecked());
  expect(toasts).toMatchObject([{ type: 'error' }]);
});

test('an archive that fails to load shows an error instead of the active links, and can be retried', async () => {
  const { service } = await showTab();
  // Set after the active links have loaded, so it hits the archive's request. It applies to one
  // request, and the retry below gets through.
  service.controls.refuse({ operation: 'getLinks', status: 500 });
  await fireEvent.press(screen.getByText('View archive'));
  const retry = await screen.findByText('Try Again');
  expect(screen.queryByTestId('linkListItemContainer')).toBeNull();

  await fireEvent.press(retry);
  // Checked without waiting: the error has to give way as soon as the retry starts.
  expect(screen.queryByText('Try Again')).toBeNull();
  expect(await screen.findByText('Summer market')).toBeOnTheScreen();

  // The way back needs a refetch as well, since the archive has replaced the active links in the
  // cache.
  await fireEvent.press(screen.getByRole('button', { name: /back/i }));
  expect(await screen.findByText('Workshops in Lisbon')).toBeOnTheScreen();
  expect(screen.queryByText('Summer market')).toBeNull();
});

test('a change of tab layout while the archive loads ends up showing the active links', async () => {
  const { service, changeTabLayout } = await showTab();
  // Keeps the archive's request pending, so that the remount happens in the middle of the load.
  const release = service.controls.hold({ operation: 'getLinks' });
  await fireEvent.press(screen.getByText('View archive'));
  await changeTabLayout();
  release();
  // Queued reads run in order, so this resolves after the archive has loaded.
  await act(() => linkQueue.read(async () => undefined));
  expect(await screen.findByText('Workshops in Lisbon')).toBeOnTheScreen();
});

test('the e-mail verification alert stays until the e-mail has been resent', async () => {
  const { service, toasts } = await showTab(beginner);
  const resend = { operation: 'POST /rest/request-verification-email' };
  // Refuses the first attempt only, so the two presses end in an error toast and then a success
  // toast.
  service.controls.refuse({ ...resend, status: 500 });
  await fireEvent.press(screen.getByText('Resend verification link'));
  await waitFor(() => expect(service.controls.sent(resend)).toHaveLength(1));

  // Finding the link again shows that the failed attempt left the alert in place.
  await fireEvent.press(screen.getByText('Resend verification link'));
  await waitFor(() => expect(screen.queryByText('Verify Account')).toBeNull());
  expect(toasts).toMatchObject([{ type: 'error' }, { type: 'success' }]);
});
