import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

const { now } = Date;
let away = 0;

const changeTo = (state: AppStateStatus) =>
  act(async () => {
    const { calls, results } = jest.mocked(AppState.addEventListener).mock;
    const isSubscribed = (index: number) => jest.mocked(results[index]?.value.remove).mock.calls.length === 0;
    calls.filter((_, index) => isSubscribed(index)).forEach(([, listener]) => listener(state));
  });

/** Leaves the app and returns to it, by default a minute later by the app's clock. */
export async function returnToApp(seconds = 60) {
  await changeTo('background');
  away += seconds * 1000;
  if (seconds > 0) Date.now = () => now() + away;
  await changeTo('active');
}
