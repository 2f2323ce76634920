/*
 * With storage reads and writes both rejected, checks that a second event still joins the first
 * one's session.
 */
import storage from '@react-native-async-storage/async-storage';
import { Session } from './Session';

test('the session works in memory when storage fails', async () => {
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('broken'));
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('full'));
  const first = await Session.at(1000);
  expect(first.start).toBe(1000);
  expect(await Session.at(2000)).toEqual(first);
});
