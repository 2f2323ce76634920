/*
 * Checks `isOlderVersion` against a table of pairs, from plain numbers to pre-releases and build
 * metadata.
 */
import { isOlderVersion } from './isOlderVersion';

// The last two rows are false because one side doesn't parse.
test.each([
  ['2.44.1', '2.45.0', true],
  ['2.44.1', '2.44.1', false],
  ['2.9.0', '2.10.0', true],
  ['3.0.0', '2.99.99', false],
  ['2.45.0-beta.1', '2.45.0', true],
  ['2.45.0', '2.45.0-beta.1', false],
  ['2.45.0-beta.2', '2.45.0-beta.11', true],
  ['2.45.0-beta', '2.45.0-beta.1', true],
  ['2.45.0+7', '2.45.0+8', false],
  ['1.0.0', '2.45', false],
  ['', '2.45.0', false],
])('%s before %s: %s', (version, other, isOlder) => expect(isOlderVersion(version, other)).toBe(isOlder));
