/*
 * Tests `BottomSheet` by what its owner and its user can observe: reported indexes, the animated
 * position, scroll calls and visible content. `open` mounts `Editor`, presents the sheet and then
 * plays the layout events, and `settle` lets the animations finish. Keyboard, drag and back events
 * are sent by hand too. Positions are measured from the top of the screen, so 0 is a sheet at full
 * height and `screenHeight - 400` one that is 400 high.
 */
import { useBottomSheetGestureHandlers } from '@gorhom/bottom-sheet';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useImperativeHandle, useState, type ComponentProps } from 'react';
import {
  BackHandler,
  DeviceEventEmitter,
  Dimensions,
  Platform,
  ScrollView,
  Text,
  TextInput,
  type HostInstance,
} from 'react-native';
import { State } from 'react-native-gesture-handler';
import { makeMutable } from 'react-native-reanimated';
import { Spacing } from '@/theme/Sizes';
import { CatalogueProviders } from '../../catalogue/CatalogueProviders';
import { FloatingInput } from '../fields/FloatingInput';
import { BottomSheet } from './BottomSheet';
import type { BottomSheetHandle } from './BottomSheetModalWrapper';

// Animations run on fake time, which `settle` moves forward.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const sheet = createRef<BottomSheetHandle>();
/**
 * Index 0 rests at `screenHeight - 80`, index 1 at `screenHeight / 2` and index 2 at 0; the
 * positions expected below follow from this.
 */
const snapPoints = [80, '50%', '100%'] as const;
const { height: screenHeight } = Dimensions.get('screen');
const settle = () => act(() => jest.advanceTimersByTimeAsync(3000));

type Props = Omit<ComponentProps<typeof BottomSheet>, 'isScrollable'>;

/**
 * `props` is spread last, so a test can replace the snap points, the footer or the label.
 */
function Editor(props: Props) {
  const [title, setTitle] = useState('');
  return (
    <CatalogueProviders>
      <BottomSheet ref={sheet} snapPoints={snapPoints} footer={<Text>Tabs</Text>} aria-label="Editor" {...props}>
        <FloatingInput label="Title" value={title} onChange={setTitle} />
      </BottomSheet>
    </CatalogueProviders>
  );
}

/** Tests have no layout, and the sheet stays put until it knows the heights of its container and its handle. */
async function layOut() {
  // The container is recognised by its `box-none` pointer events and gets the height of the
  // screen. Any other view that listens for its layout gets 30, which returns as the footer's
  // height in the scroll test.
  for (const view of screen.container.queryAll(({ props }) => props.onLayout)) {
    const height = view.props.pointerEvents === 'box-none' ? screenHeight : 30;
    await fireEvent(view, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 390, height } } });
  }
  await settle();
}

async function open(props: Props) {
  await render(<Editor {...props} />);
  await settle();
  // Presenting comes before `layOut`, which can only reach views that are already mounted.
  await act(() => sheet.current?.present());
  await layOut();
}

test('opens at its index, follows it, and reports where it settles', async () => {
  const onIndexChange = jest.fn();
  await open({ index: 1, onIndexChange });
  await screen.rerender(<Editor index={0} onIndexChange={onIndexChange} />);
  await settle();
  await act(() => sheet.current?.dismiss());
  await settle();
  // One report for opening at 1 and one for the new `index` prop. The dismissal at the end must
  // not add a third.
  expect(onIndexChange.mock.calls).toEqual([[1], [0]]);
});

// `Editor` holds the text, so the field shows it only if a render of the owner reaches the content
// of the open sheet.
test("keeps the owner's state flowing into its fields", async () => {
  await open({});
  await fireEvent.changeText(screen.getByLabelText('Title'), 'Mara');
  expect(screen.getByLabelText('Title')).toHaveDisplayValue('Mara');
});

const keyboardHeight = 300;

async function moveKeyboard(to: 'Show' | 'Hide') {
  // iOS announces the keyboard before it moves and Android reports it afterwards, so the event is
  // `keyboardWillShow` on one and `keyboardDidShow` on the other.
  const phase = Platform.OS === 'ios' ? 'Will' : 'Did';
  const endCoordinates = { height: keyboardHeight, screenY: screenHeight - keyboardHeight };
  await act(() =>
    DeviceEventEmitter.emit(`keyboard${phase}${to}`, { duration: 250, easing: 'keyboard', endCoordinates }),
  );
  await settle();
}

async function openKeyboard() {
  // The testing library doesn't bubble events past the field's own handler.
  await fireEvent(screen.getByLabelText('Editor'), 'focus', { nativeEvent: { target: 7 } });
  await moveKeyboard('Show');
}

test("rises for the keyboard of any of the kit's fields, and returns afterwards", async () => {
  const animatedPosition = makeMutable(0);
  // On a screen 1000 high, the sheet rests at 600, rises to 300 for a keyboard of 300, and goes
  // back to 600.
  await open({ snapPoints: [400], animatedPosition });
  await openKeyboard();
  expect(animatedPosition.get()).toBe(screenHeight - 400 - keyboardHeight);
  await moveKeyboard('Hide');
  expect(animatedPosition.get()).toBe(screenHeight - 400);
});

test('returns from the keyboard to the snap point it had, and reports no other', async () => {
  const animatedPosition = makeMutable(0);
  const onIndexChange = jest.fn();
  await open({ index: 1, animatedPosition, onIndexChange });
  await openKeyboard();
  // Here the sheet goes all the way up instead of rising by the keyboard's height. That is also
  // where index 2 rests, yet it counts as temporary, so 2 must not be reported.
  expect(animatedPosition.get()).toBe(0);
  await moveKeyboard('Hide');
  expect(animatedPosition.get()).toBe(screenHeight / 2);
  expect(onIndexChange.mock.calls).toEqual([[1]]);
});

type Handlers = ReturnType<typeof useBottomSheetGestureHandlers>['handlePanGestureHandler'];
const handlers = createRef<Handlers>();

/**
 * Rendered as the footer, because the hook works only inside the sheet. It hands the pan handlers
 * to the ref above, so a test can drag without real touches.
 */
function HandlersProbe() {
  const { handlePanGestureHandler } = useBottomSheetGestureHandlers();
  useImperativeHandle(handlers, () => handlePanGestureHandler);
  return null;
}

// A drag closes the keyboard, which Android reports only afterwards.
test.each([
  ['far down', 'while', 1200, [[1], [0]], screenHeight - 80],
  ['far down', 'after', 1200, [[1], [0]], screenHeight - 80],
  ['down a little', 'while', 10, [[1], [2]], 0],
  ['nowhere', 'while', 0, [[1]], screenHeight / 2],
])('stays where it is dragged above the keyboard: %s, with the keyboard closing %s it is held', async (...drag) => {
  // The open keyboard has put the sheet at 0, and the drag starts there. 1200 down ends at the
  // lowest snap point, reported as 0. 10 down falls back to the top, which now is a place the user
  // chose and is reported as 2. Without movement the sheet returns to index 1 and reports nothing
  // new.
  const [, closes, translationY, indexes, position] = drag;
  const animatedPosition = makeMutable(0);
  const onIndexChange = jest.fn();
  await open({ index: 1, animatedPosition, onIndexChange, footer: <HandlersProbe /> });
  await openKeyboard();
  // The velocity is 0, so the distance alone decides where the sheet settles.
  const send = (phase: 'handleOnStart' | 'handleOnChange' | 'handleOnEnd', state: State) =>
    act(() => Reflect.apply(handlers.current?.[phase] ?? fail, null, [{ state, translationY, velocityY: 0 }]));
  await send('handleOnStart', State.BEGAN);
  // The keyboard closes either between the start and the first movement or after the release; a
  // long drag must end in the same place both ways.
  if (closes === 'while') await moveKeyboard('Hide');
  await send('handleOnChange', State.ACTIVE);
  await send('handleOnEnd', State.END);
  if (closes === 'after') await moveKeyboard('Hide');
  await settle();
  expect(animatedPosition.get()).toBe(position);
  expect(onIndexChange.mock.calls).toEqual(indexes);
});

// The viewport is 300 high and the footer covers 30, which leaves 270. A field from 100 to 150 is
// visible and needs no scrolling. One that ends at 450 needs a scroll to 450 plus the margin minus
// 270. One 500 high can't fit, so its top at 400 is shown.
test.each([
  ['leaves a visible field alone', { top: 100, height: 50 }, undefined],
  ['scrolls a covered field above the footer', { top: 400, height: 50 }, 400 + 50 + Spacing.LG - (300 - 30)],
  ['shows the top of a field that is taller than the viewport', { top: 400, height: 500 }, 400],
])('when the keyboard shrinks it, it %s', async (_name, { top, height }, y) => {
  await open({});
  // The spy sits on the prototype and outlives a test, so calls from the previous row have to be
  // cleared.
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  const field: HostInstance = Object.create(null, {
    measureLayout: { value: (_content: unknown, done: (...frame: number[]) => void) => done(0, top, 390, height) },
  });
  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field);
  const [scrollView] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  if (scrollView) await fireEvent(scrollView, 'layout', { nativeEvent: { layout: { height: 300 } } });
  focused.mockRestore();
  // In the first row `y` is `undefined`, and so is the argument of a call that never happened.
  expect(scrollTo.mock.lastCall?.[0]).toEqual(y && { y, animated: false });
});

/**
 * Set up before anything renders, so the handler registered last can be called as the system would
 * on a back press.
 */
const back = jest.spyOn(BackHandler, 'addEventListener');

test.each([
  ['its handle', () => act(() => sheet.current?.dismiss())],
  ['the backdrop', () => fireEvent.press(screen.getByLabelText('Close'))],
  ['the back action', () => act(() => void back.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 }))],
])('closes by %s, reports it once, and opens again', async (_name, close) => {
  const onDismiss = jest.fn();
  await open({ onDismiss });
  await close();
  await settle();
  expect(screen.queryByText('Tabs')).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  // Checked without `settle`: the content must be back as soon as the sheet is presented.
  await act(() => sheet.current?.present());
  expect(screen.getByText('Tabs')).toBeTruthy();
});

// No time passes between the first `dismiss` and `present`, so the sheet has to drop a closing
// that has only been requested.
test('the last call wins, even before the sheet has moved', async () => {
  await open({});
  await act(() => sheet.current?.dismiss());
  await act(() => sheet.current?.present());
  await settle();
  expect(screen.getByText('Tabs')).toBeTruthy();
  await act(() => sheet.current?.dismiss());
  expect(screen.queryByText('Tabs')).toBeNull();
});
