/*
 * Checks `placePopup` with an anchor of 40 by 40, including the exact limit of the space below it.
 */
import { placePopup } from './placePopup';

const screen = { width: 390, height: 844 };
const popup = { width: 200, height: 120 };

// At y 672, 672 + 40 + 4 + 120 + 8 is exactly 844, so the popup still fits. At 673 it opens above,
// at 673 - 4 - 120 = 549.
test.each([
  ['below its anchor', { x: 16, y: 100 }, popup, { left: 16, top: 144 }],
  ['below, if it just fits', { x: 16, y: 672 }, popup, { left: 16, top: 716 }],
  ['above, if it doesn’t fit below', { x: 16, y: 673 }, popup, { left: 16, top: 549 }],
  ['aligned with the right side of an anchor at the right', { x: 334, y: 100 }, popup, { left: 174, top: 144 }],
  ['away from the left edge', { x: 0, y: 100 }, popup, { left: 8, top: 144 }],
  ['away from the right edge', { x: 350, y: 100 }, popup, { left: 182, top: 144 }],
  ['from the top, if it fits nowhere', { x: 16, y: 400 }, { width: 200, height: 800 }, { left: 16, top: 8 }],
])('a popup opens %s', (_, position, size, expected) => {
  expect(placePopup({ ...position, width: 40, height: 40 }, size, screen)).toEqual(expected);
});
