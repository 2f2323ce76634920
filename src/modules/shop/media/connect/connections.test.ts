import { connectionOf, readCode } from './connections';

const connection = connectionOf('TIKTOK', 's1');
if (!connection) throw new Error('TikTok can be connected');
const { returnUrl } = connection;

test.each([
  ['?code=a%2Fb&state=s1', 'a%2Fb'],
  ['?state=s1&scope=all&code=abc', 'abc'],
  ['?promocode=no&code=abc&state=s1#_=_', 'abc'],
  ['?code=abc&state=s1&code=second', 'abc'],
  ['?promocode=no&state=s1', undefined],
  ['?code=&state=s1', undefined],
  ['?state=s1#code=abc', undefined],
  ['?code=abc', undefined],
  ['?code=abc&state=s2', undefined],
  ['?error=access_denied&state=s1', undefined],
])('“%s” returns the code %s', (query, code) => expect(readCode(returnUrl + query, connection)).toBe(code));

test('no other page returns a code', () =>
  expect(readCode(`https://evil.example/?to=${returnUrl}?code=abc&state=s1`, connection)).toBeUndefined());
