/*
 * Checks that nextPlace sets comesFrom only when the same key gets another index while the list
 * does not hold still.
 */
import { nextPlace } from './rowPlace';

const resting = { key: 'a', index: 3, top: 300 };
const gliding = { ...resting, comesFrom: 400 };

test.each([
  ['a row before it goes', resting, { key: 'a', index: 2, top: 200 }, false, 300],
  ['the same while the list holds still', resting, { key: 'a', index: 2, top: 200 }, true, undefined],
  ['a guessed height is corrected', resting, { ...resting, top: 320 }, false, undefined],
  ['the same on its way', gliding, { ...resting, top: 320 }, false, 400],
  ['its cell goes to another row', gliding, { key: 'b', index: 12, top: 1200 }, false, undefined],
])('where a row comes from when %s', (_, known, now, isStill, comesFrom) => {
  // toEqual treats an undefined comesFrom like a missing one, so the rows with undefined also
  // match results without the property.
  expect(nextPlace(known, now, isStill)).toEqual({ ...now, comesFrom });
});
