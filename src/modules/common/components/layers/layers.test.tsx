/*
 * Checks where each kind of layer ends up in the native tree, and what hides or closes it. Before
 * each test, a native stack is rendered with Editor in front of Home. The tests open layers
 * through refs, stores and handles, then walk up from a text to the native element around it. Many
 * expectations depend on the platform: on iOS an overlay is a native window, elsewhere it is drawn
 * in place.
 */
import { createNavigationContainerRef, NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { BackHandler, Platform, Text } from 'react-native';
import { Dialog } from '@/core/handles/dialog';
import { Toast } from '@/core/handles/toast';
import { accountChanged } from '@/core/session/events';
import { withSystemUi } from '@/platform/systemUi';
import { CatalogueProviders } from '../../catalogue/CatalogueProviders';
import { BottomSheet } from '../bottomSheet/BottomSheet';
import type { BottomSheetHandle } from '../bottomSheet/BottomSheetModalWrapper';
import { LoadingOverlayStore, withLoadingOverlay } from '../loaders/LoadingOverlayStore';
import { PopupMenu } from '../popups/PopupMenu';
import { closeLayers } from './closeLayers';
import { ScreenLayerHost } from './LayerHosts';

type Element = ReturnType<typeof screen.getByText>;
type Routes = { Home: undefined; Editor: undefined; Later: undefined };

const isIos = Platform.OS === 'ios';
const Stack = createNativeStackNavigator<Routes>();
const navigation = createNavigationContainerRef<Routes>();
const modalSheet = createRef<BottomSheetHandle>();
const screenSheet = createRef<BottomSheetHandle>();
const homeSheet = createRef<BottomSheetHandle>();

/**
 * Names the route that the sheet's content sees. The content renders in an outlet outside its
 * screen, so this works only because `SheetLayer` passes the route context on.
 */
const RouteName = () => <Text>Sheet of {useRoute().name}</Text>;
const Home = () => (
  <BottomSheet ref={homeSheet}>
    <RouteName />
  </BottomSheet>
);
const Later = () => null;
/**
 * Has a sheet of both kinds. The menu sits inside the modal one, to test a layer opened from
 * another layer.
 */
const Editor = () => (
  <>
    <Text>Form</Text>
    <BottomSheet ref={modalSheet}>
      <RouteName />
      <PopupMenu actions={[{ id: 'delete', title: 'Delete' }]} onSelect={() => {}} aria-label="More">
        <Text>…</Text>
      </PopupMenu>
    </BottomSheet>
    <BottomSheet ref={screenSheet} isModal={false}>
      <Text>Tools</Text>
    </BottomSheet>
  </>
);

beforeEach(async () => {
  // The store outlives a render, so an overlay left showing by one test would still be there in
  // the next.
  LoadingOverlayStore.getState().hideLoading();
  // `screenLayout` gives each screen a host of its own, so the portal of a non-modal sheet lands
  // inside that screen.
  await render(
    <CatalogueProviders>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator
          screenOptions={{ presentation: 'modal' }}
          screenLayout={({ children }) => <ScreenLayerHost>{children}</ScreenLayerHost>}
        >
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="Editor" component={Editor} />
          <Stack.Screen name="Later" component={Later} />
        </Stack.Navigator>
      </NavigationContainer>
    </CatalogueProviders>,
  );
  // Home stays mounted behind Editor, which lets a test open Home's sheet while it is covered.
  await act(() => navigation.navigate('Editor'));
});

/**
 * Finds hidden texts too, so that their window can be inspected. The plain `screen` queries skip
 * hidden elements, and the tests rely on that to tell whether something shows.
 */
const find = (text: string) => screen.getByText(text, { includeHiddenElements: true });

/**
 * Starts with the element itself and climbs to the nearest matching type. Running out of parents
 * gives undefined, which the tests read as "not inside such a window or screen".
 */
function closest(element: Element | null, type: RegExp): Element | undefined {
  if (!element) return undefined;
  return type.test(element.type) ? element : closest(element.parent, type);
}

/** The native overlay or `Modal` window around a text. */
const windowOf = (text: string) => closest(find(text), /^(RNSFullWindowOverlay|Modal)$/);
const screenOf = (text: string) => closest(find(text), /^RNS(Modal)?Screen$/);

/**
 * The long time keeps the toast up for the whole test.
 */
const showToast = () => act(() => Toast.show({ title: 'Refused', timeToDismiss: 60_000 }));
const showSheet = () => act(() => modalSheet.current?.present());
const showLoading = () => act(() => LoadingOverlayStore.getState().displayLoading('Saving'));
const showDialog = () => act(() => Dialog.show({ title: 'Sure?', buttons: [{ text: 'No' }] }));

// The last column tells whether the layer is modal: a toast leaves the form below readable, the
// other two don't.
test.each([
  ['toast', showToast, 'Refused', false],
  ['loading overlay', showLoading, 'Saving', true],
  ['sheet', showSheet, 'Sheet of Editor', true],
])('the %s renders above a screen that is presented as a modal', async (_name, show, text, isModal) => {
  await show();
  expect(screenOf(text)).toBeUndefined();
  // Drawn in place, the layer has no window around it, so there is no modal flag to read either.
  expect(windowOf(text)?.type).toBe(isIos ? 'RNSFullWindowOverlay' : undefined);
  expect(windowOf(text)?.props.accessibilityContainerViewIsModal).toBe(isIos ? isModal : undefined);
  // TalkBack knows no modal views: the screen itself has to be hidden from it.
  if (!isIos) expect(screen.queryByText('Form') === null).toBe(isModal);
});

// Flattened, the root would lose VoiceOver's escape gesture, and the overlay would stack its children as they mount.
test("an overlay's root view is never flattened", async () => {
  await showSheet();
  await showDialog();
  // Takes the direct child of each overlay: on iOS one for the sheet and one for the dialog,
  // elsewhere none.
  const roots = screen.container.queryAll(({ parent }) => parent?.type === 'RNSFullWindowOverlay');
  expect(roots.map(({ props }) => props.collapsable)).toEqual(isIos ? [false, false] : []);
});

test('a toast lets touches through, and stays on top as layers open and close', async () => {
  await showToast();
  expect(screen.getByTestId('toast')).toHaveStyle({ pointerEvents: 'none' });
  await showSheet();
  // The sheet's overlay mounted last, so its outlet is now last in the list and the toast moves
  // there. Without window overlays, both sides are undefined and therefore equal.
  expect(windowOf('Refused') === windowOf('Sheet of Editor')).toBe(true);
  await showDialog();
  // The dialog has a native window on both platforms, so the next comparison can't be between two
  // undefined values.
  expect(windowOf('Sure?')).toBeDefined();
  expect(windowOf('Refused') === windowOf('Sure?')).toBe(true);
  await fireEvent.press(screen.getByText('No'));
  // Closing the dialog removes its outlet from the list, which puts the one below on top again.
  expect(windowOf('Refused') === windowOf('Sheet of Editor')).toBe(true);
});

test('an account switch closes the dialog as its cancel button would, and ends the loading overlay', async () => {
  const onPress = jest.fn();
  await act(() => Dialog.show({ title: 'Sure?', buttons: [{ text: 'No', style: 'cancel', onPress }] }));
  // The task never settles, so only the account switch can end the overlay. `void` keeps `act`
  // from waiting for it.
  await act(() => void withLoadingOverlay(() => new Promise(() => undefined), 'Saving'));
  await act(() => accountChanged.emit());
  expect(screen.queryByText(/Sure|Saving/)).toBeNull();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a menu in a sheet gets its own layer: on iOS, an overlay has no view controller to present a Modal', async () => {
  await showSheet();
  await fireEvent.press(screen.getByLabelText('More'));
  // Outside iOS the menu can use a real `Modal`, because the sheet there is just a view in the
  // app's own window.
  expect(windowOf('Delete')?.type).toBe(isIos ? 'RNSFullWindowOverlay' : 'Modal');
  expect(windowOf('Delete') === windowOf('Sheet of Editor')).toBe(false);
});

test('the back action does not pass under the loading overlay', async () => {
  // Set up before the layers open, so that the last recorded call holds the newest back handler.
  // Android asks the newest handler first, and one that returns true keeps the action from older
  // ones.
  const subscribe = jest.spyOn(BackHandler, 'addEventListener');
  await showSheet();
  await showLoading();
  await act(() => void subscribe.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 }));
  await act(() => LoadingOverlayStore.getState().hideLoading());
  // Looked up after the overlay has gone: if the back action had reached the sheet, it would have
  // closed.
  expect(screen.getByText('Sheet of Editor')).toBeTruthy();
});

test('all layers of a screen can be closed at once, for a link that leaves it', async () => {
  await showSheet();
  await fireEvent.press(screen.getByLabelText('More'));
  // Every open layer has registered its own close function, so one call reaches both the menu and
  // the sheet under it.
  await act(() => closeLayers());
  expect([screen.queryByText('Delete'), screen.queryByText('Sheet of Editor')]).toEqual([null, null]);
});

test('a modal sheet hides while a later route is in front', async () => {
  await showSheet();
  await act(() => navigation.navigate('Later'));
  // The sheet is hidden but still mounted, which is why `find` reaches it in the next check while
  // this query doesn't.
  expect(screen.queryByText('Sheet of Editor')).toBeNull();
  // A hidden overlay that stayed modal would confine VoiceOver to a window with nothing to read.
  expect(windowOf('Sheet of Editor')?.props.accessibilityContainerViewIsModal).toBeFalsy();
  await act(() => navigation.goBack());
  expect(screen.getByText('Sheet of Editor')).toBeTruthy();
});

test("a covered screen's sheet shows above the screen in front, and stays when that one closes", async () => {
  await act(() => homeSheet.current?.present());
  expect(screen.getByText('Sheet of Home')).toBeTruthy();
  // The sheet watches the route that was in front when it opened, here Editor and not its own
  // Home. Once Editor is removed, Home becomes the watched route, so the cover stays 'none'.
  await act(() => navigation.goBack());
  expect(screen.getByText('Sheet of Home')).toBeTruthy();
});

test('a non-modal sheet stays in its screen, where pickers and later routes cover it', async () => {
  await act(() => screenSheet.current?.present());
  expect(windowOf('Tools')).toBeUndefined();
  // Being inside the native screen is what lets a later route cover it without any hiding.
  expect(screenOf('Tools')).toBeDefined();
});

test.each([
  ['loading overlay', showLoading, 'Saving'],
  ['sheet', showSheet, 'Sheet of Editor'],
])('the %s never covers system UI', async (_name, show, text) => {
  await show();
  // Stands for a picker that stays open until the test resolves it.
  const picker = Promise.withResolvers<void>();
  await act(() => void withSystemUi(() => picker.promise));
  // Android opens another activity, which covers ours.
  expect(screen.queryByText(text) === null).toBe(isIos);
  await act(async () => picker.resolve());
  expect(screen.getByText(text)).toBeTruthy();
});
