/*
 * Checks how `readCode` picks the `code` parameter out of a return URL: the value stays
 * percent-encoded, a fragment is ignored, and an empty value or a URL that doesn't begin with
 * `returnUrl` gives undefined.
 */
import { connectionOf, readCode } from './connections';

const connection = connectionOf('TIKTOK');
if (!connection) throw new Error('TikTok can be connected');
const { returnUrl } = connection;

test.each([
  ['?code=a%2Fb&state=s1', 'a%2Fb'],
  ['?scope=all&code=abc', 'abc'],
  ['?promocode=no&code=abc#_=_', 'abc'],
  ['?promocode=no', undefined],
  ['?code=&state=s1', undefined],
  ['?state=s1#code=abc', undefined],
  ['?error=access_denied', undefined],
])('“%s” returns the code %s', (query, code) => expect(readCode(returnUrl + query, connection)).toBe(code));

test('no other page returns a code', () =>
  expect(readCode(`https://evil.example/?to=${returnUrl}?code=abc`, connection)).toBeUndefined());
