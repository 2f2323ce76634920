/*
 * Checks that combineLoads lets a failure win over loading and loading win over loaded, and that a
 * retry reaches only the loads that failed.
 */
import { combineLoads } from './combineLoads';

const states = {
  loaded: { isLoading: false, hasFailed: false },
  loading: { isLoading: true, hasFailed: false },
  failed: { isLoading: false, hasFailed: true },
};
type State = keyof typeof states;

const load = (state: State) => ({ ...states[state], onRetry: jest.fn() });

test.each<[State, State, State]>([
  ['loaded', 'loaded', 'loaded'],
  ['loaded', 'loading', 'loading'],
  ['loaded', 'failed', 'failed'],
  ['loading', 'failed', 'failed'],
])('%s and %s: together %s', (first, second, together) => {
  expect(combineLoads(load(first), load(second))).toMatchObject(states[together]);
});

test('a retry repeats only what has failed, however it was combined', () => {
  const loads = [load('failed'), load('loading'), load('failed'), load('loaded')] as const;
  // The inner result has failed because of loads[0], so the outer retry calls the inner one, which
  // passes over loads[1]. loads[2] is retried directly and loads[3] is left alone.
  combineLoads(combineLoads(loads[0], loads[1]), loads[2], loads[3]).onRetry();
  expect(loads.map(({ onRetry }) => onRetry.mock.calls.length)).toEqual([1, 0, 1, 0]);
});
