/*
 * Drives `DragList` through whole touches under fake timers, with gesture events sent by hand.
 * `touchDown` begins a touch and returns the steps that can follow it, and the waits between the
 * steps let the list decide whether the press becomes a drag. Results are read from two mocks:
 * `setGestureState` records what the list asks of its gesture, and `onMove` records a drop. The
 * last group puts the list into an outer scroll view and moves that through `scrollArea`, which
 * `List` fills from its context.
 */
import '@shopify/flash-list/jestSetup';
import { measureFirstChildLayout } from '@shopify/flash-list/dist/recyclerview/utils/measureLayout';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, use, useImperativeHandle, type ReactElement } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { createGestureController, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { CatalogueProviders } from '../../catalogue/CatalogueProviders';
import { BottomSheet } from '../bottomSheet/BottomSheet';
import type { BottomSheetHandle } from '../bottomSheet/BottomSheetModalWrapper';
import { ScreenFrame } from '../frames/ScreenFrame';
import { ScrollAreaContext, type ScrollArea } from '../frames/ScrollArea';
import { ModalLayer } from '../layers/ModalLayer';
import { DragGrip } from './DragGrip';
import { DragList } from './DragList';

/** FlashList's own mock gives every row this height. */
const rowHeight = 100;
/**
 * Gets the id and the target index only, so dropping `a` on the third place is recorded as `['a',
 * 2]`.
 */
const onMove = jest.fn();
/** What the list asks of the native gesture handler. */
const setGestureState = jest.fn();
const scrollArea = createRef<ScrollArea | null>();

const keyOf = (item: string) => item;
const renderItem = ({ item }: { item: string }) => <DragGrip title={item} testID={`grip ${item}`} />;

/**
 * Each character of `items` becomes a row that is its own key. The component also hands the
 * surrounding scroll area to the tests, which is null where no frame provides one.
 */
function List({ items = 'abc' }: { items?: string }) {
  const context = use(ScrollAreaContext);
  useImperativeHandle<ScrollArea | null, ScrollArea | null>(scrollArea, () => context);
  return (
    <DragList
      items={items.split('')}
      keyOf={keyOf}
      renderItem={renderItem}
      onMove={({ id, to }) => onMove(id, to.index)}
      ListHeaderComponent={<Text>Header</Text>}
      ListEmptyComponent={<Text>No links</Text>}
      footer={<Text>Footer</Text>}
    />
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  // The tag is dropped, so the recorded calls hold nothing but the requested states and can be
  // compared as a whole.
  Object.assign(globalThis, { _setGestureStateSync: (_tag: number, state: number) => setGestureState(state) });
});
// The tests compare the complete list of calls, so a call left over from an earlier test would
// fail the next one.
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

/**
 * The async variant also lets promises settle between timers, and `act` applies the state updates
 * that result.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function show(content: ReactElement) {
  await render(content, { wrapper: CatalogueProviders });
  await wait(500);
}

/** `y` is relative to the list. The window's coordinates differ, as they do in a native modal. */
async function touchDown(y: number) {
  const gesture = createGestureController('drag-gesture');
  // `distance` counts from the point of the touch, not from the previous event. The extra 1000
  // keeps window and list coordinates apart, so code that mixes them up picks the wrong row.
  const at = (distance: number) => ({ absoluteX: 0, absoluteY: 1000 + y + distance, y: y + distance });
  await act(async () => gesture.begin(at(0)));
  return {
    /** A move before activation, which the gesture controller can't send. */
    async slip(distance: number) {
      // The handler is read from the config at the time of the move, so it is the one from the
      // latest render.
      const { config } = getByGestureTestId('drag-gesture');
      const onTouchesMove: unknown = 'onTouchesMove' in config && config.onTouchesMove;
      if (typeof onTouchesMove === 'function') onTouchesMove({ changedTouches: [at(distance)] });
      await wait(0);
    },
    async dragBy(distance: number) {
      // A drag is only sent on after the list has asked for activation exactly once and for
      // nothing else. This makes each test that drags also a test of the activation.
      expect(setGestureState.mock.calls).toEqual([[State.ACTIVE]]);
      await act(async () => {
        gesture.activate(at(0));
        gesture.update(at(distance));
      });
    },
    async release() {
      await act(async () => gesture.end());
      await wait(500);
    },
  };
}

// The view flattening guard fails this test too if lifting the row detaches a gesture.
test('a long press lifts a row, and a drop moves it', async () => {
  await show(<List />);
  const finger = await touchDown(50);
  await wait(300);
  expect(screen.getByTestId('lifted-row')).toBeOnTheScreen();
  await finger.dragBy(2 * rowHeight);
  await finger.release();
  expect(onMove.mock.calls).toEqual([['a', 2]]);
});

describe('below a header that changes its height by itself', () => {
  const layout = { x: 0, y: 0, width: 400, height: 900 };
  // `clearAllMocks` forgets calls but keeps return values, so the header's offset would otherwise
  // leak into later tests.
  afterEach(() => void jest.mocked(measureFirstChildLayout).mockReturnValue(layout));

  async function resizeHeader(height: number) {
    // The new offset must be in place before the layout event, as the event is what makes the list
    // take notice of it.
    jest.mocked(measureFirstChildLayout).mockReturnValue({ ...layout, y: height });
    await fireEvent(screen.getByTestId('drag-list-header'), 'layout', { nativeEvent: { layout: { height } } });
    await wait(50);
  }

  // With the header grown to 250, row `b` spans 350 to 450 and the finger lands at 250 + 150 =
  // 400. One row height further down is index 2. A list that still used the old height of 50 would
  // look 200 too far down.
  test.each([
    ['grown', 50, 250],
    ['shrunk', 250, 50],
  ])('a finger lifts the row that it touches once the header has %s', async (_, before, after) => {
    await show(<List />);
    await resizeHeader(before);
    await resizeHeader(after);
    const finger = await touchDown(after + 1.5 * rowHeight);
    await wait(300);
    await finger.dragBy(rowHeight);
    await finger.release();
    expect(onMove.mock.calls).toEqual([['b', 2]]);
  });

  // Row `b` is lifted from 100 to 200 and held there. The header then pushes the rows down by 100,
  // so that span now belongs to the first place and the drop goes to index 0.
  test('a row drops where it is held, though the rows have moved below it', async () => {
    await show(<List />);
    const finger = await touchDown(1.5 * rowHeight);
    await wait(300);
    await finger.dragBy(0);
    await resizeHeader(rowHeight);
    await finger.release();
    expect(onMove.mock.calls).toEqual([['b', 0]]);
  });

  // The finger rests on `b` at 150, but after the header has grown by 100 that point belongs to
  // `a`. Lifting either row would be a surprise.
  test('a long press lifts nothing if the rows have moved meanwhile', async () => {
    await show(<List />);
    await touchDown(1.5 * rowHeight);
    await wait(100);
    await resizeHeader(rowHeight);
    await wait(1000);
    expect(setGestureState).not.toHaveBeenCalled();
  });
});

// The three rows span 0 to 300, so -20 lies above them and 320 lies below them.
test.each([
  ['the header', 'abc', -20],
  ['the footer', 'abc', 3 * rowHeight + 20],
  ['the empty state', '', 50],
])('a long press on %s never activates the gesture, which would cancel the press', async (_, items, y) => {
  await show(<List items={items} />);
  await touchDown(y);
  await wait(1000);
  // With manual activation the gesture can't start by itself, so the absence of state requests
  // proves that it stays inactive.
  expect(getByGestureTestId('drag-gesture').config).toMatchObject({ manualActivation: true });
  expect(setGestureState).not.toHaveBeenCalled();
});

test('a finger that moves before the long press is left to the scroll view', async () => {
  await show(<List />);
  const finger = await touchDown(50);
  await finger.slip(20);
  await wait(1000);
  expect(setGestureState.mock.calls).toEqual([[State.FAILED]]);
});

// The same slip of 20 fails the gesture in the test above. Here the grip has reported its touch
// first, so the slip leads to activation. The grip is then cancelled before the drag goes on, and
// the drop must still arrive.
test('a grip starts the drag at once, and the drag outlives the grip, as when its cell is recycled', async () => {
  await show(<List />);
  const grip = createGestureController('grip a');
  await act(async () => grip.begin());
  const finger = await touchDown(50);
  await finger.slip(20);
  await act(async () => grip.cancel());
  await wait(500);
  await finger.dragBy(rowHeight);
  await finger.release();
  expect(onMove.mock.calls).toEqual([['a', 1]]);
});

// `ModalLayer` has to hide the frame's scroll area from the list, or a drag would scroll the
// screen behind the layer.
test('a list in a modal layer scrolls by itself, even if the layer is rendered inside a screen frame', async () => {
  await show(
    <ScreenFrame>
      <ModalLayer onBack={() => {}}>
        <List />
      </ModalLayer>
    </ScreenFrame>,
  );
  expect(screen.getByText('Footer')).toBeOnTheScreen();
  expect(scrollArea.current).toBeNull();
});

const tenRows = <List items="abcdefghij" />;
const sheet = createRef<BottomSheetHandle>();
const snapPoints = [500];

describe.each([
  ['a screen frame', <ScreenFrame key="screen">{tenRows}</ScreenFrame>],
  [
    'a sheet',
    <BottomSheet key="sheet" ref={sheet} snapPoints={snapPoints} dragsByHandleOnly>
      {tenRows}
    </BottomSheet>,
  ],
])('inside %s that is scrolled by two rows', (_, frame) => {
  const viewportHeight = 5 * rowHeight;
  const offset = () => scrollArea.current?.offset.get() ?? 0;

  // Jest has no layout and no scrolling. The list is the frame's only content.
  beforeEach(async () => {
    // The list starts at the top of the scrolled content, so its window position is the negative
    // offset: -200 after two rows.
    Object.assign(View.prototype, { getBoundingClientRect: () => ({ top: -offset() }) });
    Object.assign(ScrollView.prototype, {
      getBoundingClientRect: () => ({ top: 0, bottom: viewportHeight }),
      scrollTo: ({ y }: { y: number }) => scrollArea.current?.offset.set(y),
    });
    await show(frame);
    // Does nothing for the screen frame, where the sheet's ref is empty.
    await act(async () => sheet.current?.present());
    await wait(500);
    // The parent of each row is the view whose `onLayout` records the height in `NestedRows`.
    // Without these events all rows would count as 0 high.
    for (const row of screen.getAllByTestId('item-row')) {
      if (row.parent) await fireEvent(row.parent, 'layout', { nativeEvent: { layout: { height: rowHeight } } });
    }
    scrollArea.current?.offset.set(2 * rowHeight);
  });

  // The touch at 450 is on `e`. One more row of scrolling during the press puts another row under
  // the finger.
  test('nothing is lifted if the rows scroll during the long press', async () => {
    await touchDown(4.5 * rowHeight);
    await wait(100);
    scrollArea.current?.offset.set(3 * rowHeight);
    await wait(1000);
    expect(setGestureState).not.toHaveBeenCalled();
  });

  // Row `c` spans 200 to 300 and so touches the top edge of the viewport from the start. Being
  // near an edge must not scroll by itself.
  test('a row that is lifted near an edge can leave it without scrolling', async () => {
    const finger = await touchDown(2.5 * rowHeight);
    await wait(300);
    await finger.dragBy(20);
    await wait(1000);
    expect(offset()).toBe(2 * rowHeight);
  });

  // The viewport shows 200 to 700 of the list and the finger starts at 450. Moving by -240 or 240
  // brings it within 10 of an edge. At the bottom, scrolling ends at 1000 - 500 + 24 = 524, where
  // the 24 is the clearance that `NestedRows` leaves after the last row.
  test.each([
    ['stays put in the middle', rowHeight, 5, 2 * rowHeight],
    ['scrolls to the first row at the top edge', -240, 0, 0],
    ['scrolls just past the last row at the bottom edge', 240, 9, 5 * rowHeight + 24],
  ])('the frame %s', async (_case, distance, index, finalOffset) => {
    const finger = await touchDown(4.5 * rowHeight);
    await wait(300);
    await finger.dragBy(distance);
    await wait(2000);
    await finger.release();
    expect(onMove.mock.calls).toEqual([['e', index]]);
    expect(offset()).toBeCloseTo(finalOffset);
  });
});
