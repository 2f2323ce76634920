/*
 * Tests how action sheets open, update and close, and which callbacks each way of closing
 * triggers. The first tests render the sheets inside `CatalogueProviders`; the last one mounts the
 * sheet as a route in a real stack navigator. The ways out differ on purpose between the APIs: a
 * sheet controlled by `isVisible` reports every dismissal tested here, while `useActionSheet`
 * reports the backdrop but not the back action.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, Text } from 'react-native';
import { presentActionSheet, type ActionSheetRequest } from '@/core/handles/actionSheet';
import { CatalogueProviders } from '../../catalogue/CatalogueProviders';
import { ScreenClosingGuard } from '../layers/ClosingGuard';
import { ActionSheetWrapperScreen } from './ActionSheetScreen';
import { ActionSheetSelect } from './ActionSheetSelect';
import { PromptActionSheet } from './PromptActionSheet';
import { useActionSheet } from './useActionSheet';

const backAction = jest.spyOn(BackHandler, 'addEventListener');
/**
 * Calls the handler that was subscribed last, as the system would for the newest subscriber.
 * `void` drops its result, so `act` gets nothing back.
 */
const goBack = () => act(() => void backAction.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 }));
const pressBackdrop = () => fireEvent.press(screen.getByTestId('action-sheet-wrapper-view'));

describe('a sheet controlled by isVisible', () => {
  const onClose = jest.fn();

  function Prompt() {
    const [isVisible, setIsVisible] = useState(false);
    const [count, setCount] = useState(0);
    return (
      <>
        <Text onPress={() => setIsVisible(true)}>Ask</Text>
        <PromptActionSheet
          isVisible={isVisible}
          headerText={`Asked ${count} times`}
          confirmText="Again"
          onConfirm={() => setCount(count + 1)}
          onClose={() => {
            onClose();
            // The caller owns the visibility, so without this the sheet could not be opened a
            // second time.
            setIsVisible(false);
          }}
        />
      </>
    );
  }

  beforeEach(async () => {
    // The mock is shared by the tests of this block, and they count its calls.
    onClose.mockClear();
    await render(<Prompt />, { wrapper: CatalogueProviders });
    await fireEvent.press(await screen.findByText('Ask'));
  });

  test('updates its content while it is open', async () => {
    await fireEvent.press(screen.getByText('Again'));
    expect(screen.getByText('Asked 1 times')).toBeTruthy();
    expect(onClose).not.toHaveBeenCalled();
  });

  test.each([
    ['its backdrop', pressBackdrop],
    ['the back action', goBack],
    ['another sheet', () => act(() => presentActionSheet({ children: () => <Text>Other</Text> }))],
  ])('calls onClose once when %s dismisses it, and can reopen', async (_, dismiss) => {
    await dismiss();
    expect(screen.queryByText(/^Asked/)).toBeNull();
    // One dismissal has two possible triggers, the sheet going away and `isVisible` turning false,
    // but only one report may come out.
    expect(onClose).toHaveBeenCalledTimes(1);
    await fireEvent.press(screen.getByText('Ask'));
    expect(screen.getByText('Asked 0 times')).toBeTruthy();
  });
});

test('useActionSheet calls onClose for the backdrop, but not for the back action', async () => {
  const onClose = jest.fn();
  function Menu() {
    const { showActionSheet } = useActionSheet({
      onClose,
      headerText: 'Menu',
      // Does not call the close function it is given, so the sheet must still be open after Cancel
      // is pressed.
      onCancel: () => {},
      children: () => null,
    });
    return <Text onPress={showActionSheet}>Open</Text>;
  }
  await render(<Menu />, { wrapper: CatalogueProviders });
  await fireEvent.press(await screen.findByText('Open'));
  await fireEvent.press(screen.getByText('Cancel'));
  expect(screen.getByText('Menu')).toBeTruthy();
  await goBack();
  expect(screen.queryByText('Menu')).toBeNull();
  // Neither Cancel nor the back action has reported anything, so the backdrop below accounts for
  // the single call.
  expect(onClose).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Open'));
  await pressBackdrop();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a drop-down shows the selected option and stays open until the caller closes it', async () => {
  // Never closes the sheet by itself; the test later takes the close function from the recorded
  // call.
  const onSelect = jest.fn();
  const options = [
    { label: 'Berlin', value: 'b' },
    { label: 'Osaka', value: 'o' },
  ];
  await render(
    <ActionSheetSelect label="Store" placeholder="Choose" options={options} onSelect={onSelect} testID="store" />,
    {
      wrapper: CatalogueProviders,
    },
  );
  await fireEvent.press(await screen.findByTestId('store-dropdown'));
  await fireEvent.press(await screen.findByTestId('store-option-o'));
  expect(onSelect).toHaveBeenCalledWith('o', expect.any(Function));
  // The choice shows up as soon as it is made, while the sheet is still open.
  expect(screen.getByTestId('store-dropdown')).toHaveTextContent('Osaka');
  await act(() => onSelect.mock.lastCall?.[1]());
  expect(screen.queryByTestId('store-option-o')).toBeNull();
});

test('as a route it reports the back action at once, then takes no touch, and closes no other screen', async () => {
  type Routes = { List: undefined; Editor: undefined; 'Shared.ActionSheet': ActionSheetRequest };
  const Stack = createStackNavigator<Routes>();
  // Two screens lie under the sheet, so one `goBack` too many would end on List instead of Editor.
  const navigator = createNavigationContainerRef<Routes>();
  await render(
    <NavigationContainer ref={navigator} initialState={{ routes: [{ name: 'List' }, { name: 'Editor' }] }}>
      <Stack.Navigator screenLayout={({ children }) => <ScreenClosingGuard>{children}</ScreenClosingGuard>}>
        <Stack.Screen name="List">{() => null}</Stack.Screen>
        <Stack.Screen name="Editor">{() => null}</Stack.Screen>
        <Stack.Screen {...ActionSheetWrapperScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Records the close function that the sheet passes to its content, for use after the sheet is
  // gone.
  const children = jest.fn((_close: () => void) => null);
  const onDismissed = jest.fn();
  await act(() => navigator.navigate('Shared.ActionSheet', { children, onDismissed }));
  // One entry per screen, bottom to top. A screen whose capture handler answers true claims the
  // touch before its content can, so the answer is negated: true here means that the content can
  // be touched.
  const takesTouches = () =>
    screen.container
      .queryAll(({ props }) => props.onStartShouldSetResponderCapture)
      .map(({ props }) => !props.onStartShouldSetResponderCapture());
  expect(takesTouches()).toEqual([true, true, true]);
  // The checks sit inside the callback because `act` flushes pending renders when it ends.
  await act(() => {
    navigator.goBack();
    expect(onDismissed).toHaveBeenCalled();
    // Before the next render: on a slow phone the second tap of a double tap comes that early.
    expect(takesTouches()).toEqual([true, true, false]);
  });
  // A late close, as from a second tap on a row. The sheet's route has already been popped, so
  // this must not pop Editor too.
  await act(() => children.mock.lastCall?.[0]());
  expect(navigator.getCurrentRoute()?.name).toBe('Editor');
});
