/*
 * Puts each validation through an acceptable value, a refused one and a broken network.
 */
import { startService } from '@test/service';
import { ServerValidations } from './ServerValidations';

test.each([
  ['email', 'maya@pots.example', 'maya@'],
  ['username', 'mayaspots', 'mayamakes'],
  ['password', 'stoneware', 'clay'],
  ['phone', '+351 912 345 678', '912'],
  ['login_phone', '+351 912 345 678', '912'],
] as const)('asks the service about a value: %s', async (name, good, bad) => {
  const { controls } = startService();
  expect(await ServerValidations[name](good)).toEqual({ result: 'pass', message: '' });
  expect(await ServerValidations[name](bad)).toMatchObject({ result: 'fail', message: expect.stringMatching(/./) });

  // Every request breaks from here on, so the value that has just passed now fails, and
  // isUnanswered tells this apart from a real refusal.
  controls.refuse({ operation: '*', network: true });
  const message = 'Something went wrong, please try again';
  expect(await ServerValidations[name](good)).toEqual({ result: 'fail', message, isUnanswered: true });
});
