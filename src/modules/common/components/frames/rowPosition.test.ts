/*
 * Checks that nextPosition starts an animation only when the same key gets another index and
 * animations are on.
 */
import { nextPosition } from './rowPosition';

const resting = { key: 'a', index: 3, top: 300 };
/**
 * On its way from 400 to 300: a corrected height must keep the 400, and a cell with another key
 * must drop it.
 */
const gliding = { ...resting, fromTop: 400 };

test.each([
  ['a row above it is removed', resting, { key: 'a', index: 2, top: 200 }, true, 300],
  ['the same with animations off', resting, { key: 'a', index: 2, top: 200 }, false, undefined],
  ['an estimated height is corrected', resting, { ...resting, top: 320 }, true, undefined],
  ['the same during an animation', gliding, { ...resting, top: 320 }, true, 400],
  ['its cell is recycled', gliding, { key: 'b', index: 12, top: 1200 }, true, undefined],
])('where a row animates from when %s', (_, previous, current, animates, fromTop) => {
  expect(nextPosition(previous, current, animates)).toEqual({ ...current, fromTop });
});
