/*
 * Drives real `SwipeRow`s with simulated pans and reads their state from the cover that lies on an
 * open row. The steps of the first test build on each other, since each starts from the state that
 * the previous one left.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { closeOpenRow } from './openRow';
import { SwipeRow } from './SwipeRow';

/**
 * Keyed by place, not by id, so that a new id reaches a row that stays mounted, as in a recycling
 * list.
 */
const Rows = ({ ids }: { ids: string[] }) => (
  <GestureHandlerRootView>
    {ids.map((id, place) => (
      <SwipeRow key={place} id={id} testID={id} actionsWidth={80} actions={() => <Text>Archive</Text>}>
        <Text testID={`content of ${id}`}>{id}</Text>
      </SwipeRow>
    ))}
  </GestureHandlerRootView>
);

/**
 * The velocity is 0, so the final position alone decides: with actions 80 wide, the row opens
 * beyond -40.
 */
async function swipe(id: string, translationX: number) {
  await act(async () => {
    const finger = createGestureController(id);
    finger.begin({ translationX: 0 });
    finger.activate({ translationX: 0 });
    finger.update({ translationX });
    finger.end({ translationX, velocityX: 0 });
  });
}

const coverCount = () => screen.queryAllByTestId('open-row-cover').length;
/**
 * The cover is the content's only sibling, so two children mean that the row is open.
 */
const isOpen = (id: string) => screen.getByTestId(`content of ${id}`).parent?.children.length === 2;

test('at most one row is open, and a touch closes it', async () => {
  await render(<Rows ids={['a', 'b']} />);

  // -30 stops short of -40 and springs back, whereas -60 below is far enough.
  await swipe('a', -30);
  expect(coverCount()).toBe(0);

  await swipe('a', -60);
  expect(isOpen('a')).toBe(true);

  await swipe('b', -80);
  expect([isOpen('a'), isOpen('b')]).toEqual([false, true]);

  await fireEvent.press(screen.getByTestId('open-row-cover'));
  expect(coverCount()).toBe(0);

  // Opened once more, to check that a call from outside closes the row without a touch.
  await swipe('a', -80);
  await act(async () => closeOpenRow());
  expect(coverCount()).toBe(0);
});

test('a row that is recycled for another item starts closed', async () => {
  const { rerender } = await render(<Rows ids={['a', 'b']} />);
  await swipe('a', -80);
  // The first row gets the id 'c' but stays mounted, so only its reset on a changed id can close
  // it.
  await rerender(<Rows ids={['c', 'b']} />);
  expect(coverCount()).toBe(0);
});
