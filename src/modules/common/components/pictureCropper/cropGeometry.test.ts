/*
 * Checks the first frame and the drags, running each touch through `gripAt` and `dragFrame`
 * together as the crop frame does.
 */
import { dragFrame, initialFrame, gripAt } from './cropGeometry';

const picture = { width: 300, height: 400 };
const frame = { left: 50, top: 100, right: 250, bottom: 300 };

test('starts centered, as large as the aspect ratio allows', () => {
  expect(initialFrame(picture, 1)).toEqual({ left: 0, top: 50, right: 300, bottom: 350 });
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
])('drags %s', (_, touch, delta, expected) => {
  // For the edge dragged over the other one, the top would land at 100 + 500 = 600 but stops at
  // 300 - 56 = 244, which keeps the minimum height.
  expect(dragFrame(frame, gripAt(touch, frame), delta, picture)).toEqual(expected);
});
