/*
 * Checks that hex colors survive the trip to HSV and back, with known values and a spread over the
 * color range.
 */
import { hexToHsv } from './hsv';
import { hsvToHex } from './hsvWorklets';

test.each([
  ['#000000', 0, 0, 0],
  ['#FFFFFF', 0, 0, 1],
  ['#FF0000', 0, 1, 1],
  ['#FFFF00', 60, 1, 1],
  ['#00FF00', 120, 1, 1],
  ['#0000FF', 240, 1, 1],
  ['#FF00FF', 300, 1, 1],
  ['#804040', 0, 0.5, 0.5],
])('%s converts both ways', (hex, degrees, saturation, brightness) => {
  const color = hexToHsv(hex);
  // Hue runs from 0 to 1, so it is scaled to degrees: yellow's 1/6 becomes 60.
  expect(color.hue * 360).toBeCloseTo(degrees);
  expect(color.saturation).toBeCloseTo(saturation);
  expect(color.brightness).toBeCloseTo(brightness, 1);
  expect(hsvToHex(color)).toBe(hex);
});

test('no color changes on its way through the picker, and a full turn of the hue is red again', () => {
  // The last color is 499 * 33,533 = 16,732,967, just below FFFFFF, so none needs more than six
  // digits.
  const colors = Array.from({ length: 500 }, (_, index) =>
    (index * 33_533).toString(16).padStart(6, '0').toUpperCase(),
  );
  expect(colors.map((color) => hsvToHex(hexToHsv(`#${color}`)).slice(1))).toEqual(colors);
  expect(hsvToHex({ hue: 1, saturation: 1, brightness: 1 })).toBe('#FF0000');
});
