/*
 * Checks the classification against the messages of different `fetch` implementations and against
 * errors that merely resemble them.
 */
import { FetchError } from 'expo/src/winter/fetch/FetchErrors';
import { kindOfFailure } from './Failure';

// 'Upload failed' contains 'load failed', which counts only at the start of a message.
test.each([
  [new FetchError('The Internet connection appears to be offline.'), 'offline'], // phones
  [new TypeError('Failed to fetch'), 'offline'], // Chrome
  [new TypeError('Load failed'), 'offline'], // Safari
  [new TypeError('undefined is not a function'), 'unexpected'],
  [new Error('Upload failed'), 'unexpected'],
  [Object.assign(new Error('Bad gateway'), { statusCode: 502 }), 'unavailable'],
])('"%s" is of the kind %s', (error, kind) => {
  expect(kindOfFailure(error)).toBe(kind);
});
