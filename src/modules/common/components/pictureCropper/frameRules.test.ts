/*
 * Checks where the frame begins and how it follows a finger, from the touched point through the
 * grip to the resulting edges.
 */
import { dragFrame, firstFrame, gripAt } from './frameRules';

const picture = { width: 300, height: 400 };
const frame = { left: 50, top: 100, right: 250, bottom: 300 };

test('begins in the middle, as large as the proportion allows', () => {
  expect(firstFrame(picture, 1)).toEqual({ left: 0, top: 50, right: 300, bottom: 350 });
});

test.each([
  ['a corner', { x: 50, y: 100 }, { x: -20, y: 10 }, { left: 30, top: 110, right: 250, bottom: 300 }],
  [
    'an edge, beyond the picture',
    { x: 255, y: 200 },
    { x: 500, y: 9 },
    { left: 50, top: 100, right: 300, bottom: 300 },
  ],
  [
    'an edge, over the other one',
    { x: 150, y: 100 },
    { x: 0, y: 500 },
    { left: 50, top: 244, right: 250, bottom: 300 },
  ],
  [
    'the middle, beyond the picture',
    { x: 150, y: 200 },
    { x: -90, y: 40 },
    { left: 0, top: 140, right: 200, bottom: 340 },
  ],
])('follows a finger on %s', (_, finger, by, expected) => {
  // In the middle case, -90 is cut to -50 because the left edge starts at 50. Both sides move by
  // that same amount, so the frame stays 200 wide.
  expect(dragFrame(frame, gripAt(finger, frame), by, picture)).toEqual(expected);
});
