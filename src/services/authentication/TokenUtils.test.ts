/*
 * Checks that expiry follows the service's time: with a lead of 3600, the phone reads 8600 at
 * 5000, `readClock` learns the difference, and the token still lasts until 5900.
 */
import { TokenUtils } from './TokenUtils';

afterEach(() => jest.restoreAllMocks());

test.each([-3600, 0, 3600])('a clock that is %s seconds ahead sees a new token expire in time', (lead) => {
  const token = `.${btoa(JSON.stringify({ iat: 5000, exp: 5900 }))}.`;
  const setServiceTime = (seconds: number) => jest.spyOn(Date, 'now').mockReturnValue((seconds + lead) * 1000);
  setServiceTime(5000);
  TokenUtils.readClock(token);
  expect(TokenUtils.isExpired(token)).toBe(false);
  setServiceTime(5901);
  expect(TokenUtils.isExpired(token)).toBe(true);
});
