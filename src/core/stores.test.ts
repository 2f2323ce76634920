/*
 * Checks that both session events reset an account store.
 */
import { accountChanged, sessionEnded } from './session/events';
import { createAccountStore } from './stores';

test.each([
  ['sign-out', sessionEnded],
  ['an account switch', accountChanged],
])('an account store keeps nothing after %s, not even optional fields', async (_, event) => {
  // The initial state has no `draft`, so a reset that merged instead of replacing would leave
  // "Hello" behind.
  const store = createAccountStore<{ count: number; draft?: string }>(() => ({ count: 0 }));
  store.setState({ count: 2, draft: 'Hello' });
  await event.emit();
  expect(store.getState()).toEqual({ count: 0 });
});
