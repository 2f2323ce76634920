import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

const { now } = Date;
let away = 0;

const changeTo = (state: AppStateStatus) =>
  act(async () => {
    Object.assign(AppState, { currentState: state });
    const { calls, results } = jest.mocked(AppState.addEventListener).mock;
    const isSubscribed = (index: number) => jest.mocked(results[index]?.value.remove).mock.calls.length === 0;
    calls.filter((_, index) => isSubscribed(index)).forEach(([, listener]) => listener(state));
  });

/**
 * Leaves the app and returns to it, by default a minute later by the app's clock. `openLink` runs before the app is active
 * again: that is when phones report the link that was pressed elsewhere.
 */
export async function returnToApp(seconds = 60, openLink?: () => Promise<void>) {
  await changeTo('background');
  away += seconds * 1000;
  if (seconds > 0) Date.now = () => now() + away;
  if (openLink) await act(openLink);
  await changeTo('active');
}
