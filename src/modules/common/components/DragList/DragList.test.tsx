/*
 * Tests moves made through the grip's accessibility actions, from the action to the rows on
 * screen. `List` plays the parent: it asks `onMove` and changes its items only if the answer is
 * true. Between the action and the answer, the rows shown are the list's own optimistic order.
 */
import '@shopify/flash-list/jestSetup';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { DragGrip } from './DragGrip';
import { DragList } from './DragList';
import { applyMove, type Move } from './dragRules';

type Item = { id: string; members?: Item[] };
const keyOf = (item: Item) => item.id;
const membersOf = (item: Item) => item.members;
const withMembers = (collection: Item, members: Item[]) => ({ ...collection, members });

/**
 * One collection between two plain rows, so a single step down from `a` enters `G`.
 */
const start: Item[] = [{ id: 'a' }, { id: 'G', members: [{ id: 'm' }] }, { id: 'b' }];

function List({ onMove }: { onMove: (move: Move<Item>) => Promise<boolean> }) {
  const [items, setItems] = useState(start);
  const move = async (change: Move<Item>) => {
    if (await onMove(change)) setItems((former) => applyMove(former, change, { keyOf, membersOf }, withMembers));
  };
  return (
    <GestureHandlerRootView>
      <DragList
        items={items}
        keyOf={keyOf}
        membersOf={membersOf}
        titleOf={keyOf}
        onMove={(change) => void move(change)}
        renderItem={({ item, parent }) => (
          <>
            <DragGrip title={item.id} />
            <Text testID="row">{parent ? `${parent}/${item.id}` : item.id}</Text>
          </>
        )}
      />
    </GestureHandlerRootView>
  );
}

/** Sorted, because FlashList renders its cells in any order. */
const shown = () =>
  screen
    .getAllByTestId('row')
    .map((row) => row.children.join(''))
    .toSorted();
const grip = (id: string) => screen.getByLabelText(`Drag to reorder: ${id}`);
/**
 * `DragGrip` maps `increment` to a step down.
 */
const moveDown = (id: string) =>
  fireEvent(grip(id), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a screen reader moves a row into a collection, which shows before the response and stays', async () => {
  // A placeholder until `onMove` is called, which swaps in the resolver of its promise. The test
  // thereby chooses when the parent answers.
  let respond = (_isMoved: boolean) => {};
  const onMove = jest.fn((_move: Move<Item>) => new Promise<boolean>((resolve) => (respond = resolve)));
  await render(<List onMove={onMove} />);
  expect(shown()).toEqual(['G', 'G/m', 'a', 'b']);

  await moveDown('a');
  expect(onMove).toHaveBeenCalledWith({
    id: 'a',
    item: { id: 'a' },
    from: { parent: null, index: 0 },
    to: { parent: 'G', index: 0 },
  });
  expect(shown()).toEqual(['G', 'G/a', 'G/m', 'b']);
  // The total already counts the new member, although the parent's items still hold only `m`.
  expect(grip('a')).toHaveAccessibilityValue({ text: '1 of 2 in G' });

  await act(async () => respond(true));
  // Runs whatever the optimistic order still has pending, to show that the row doesn't jump back
  // once the real items have arrived.
  await act(async () => jest.runAllTimers());
  expect(shown()).toEqual(['G', 'G/a', 'G/m', 'b']);
});

// The items never change here, so after the timers the rows must match them again.
test('a row that the parent does not move is rolled back', async () => {
  await render(<List onMove={async () => false} />);
  await moveDown('a');
  await act(async () => jest.runAllTimers());
  expect(shown()).toEqual(['G', 'G/m', 'a', 'b']);
});
