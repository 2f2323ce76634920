/*
 * Tests the toast queue through its public handle, with `ToastProvider` rendered for real and time
 * moved by hand. They cover which toast is on screen, whose timer is running, and which provider
 * draws it. A toast's timer starts only after its entrance has finished, so the waits below allow
 * for the slide as well as for `timeToDismiss`.
 */
import { act, render, screen, within } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Toast, type ToastOptions } from '@/core/handles/toast';
import { ToastProvider } from './ToastProvider';

// The toast's timeout must be created under the fake clock, or `advanceTimersByTime` could not
// reach it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const show = (options: ToastOptions) => act(() => Toast.show(options));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * Long enough for the entrance or the exit to end.
 */
const slide = () => wait(3000);

test('a toast that replaces another keeps its timer; a later one gets its own', async () => {
  await render(<ToastProvider />, { wrapper: SafeAreaProvider });
  await show({ title: 'First', timeToDismiss: 5000 });
  await slide();
  await show({ title: 'Second', timeToDismiss: 60_000 });
  expect(screen.queryByText('First')).toBeNull();
  // 5000 ms have passed since First appeared, but its timer began only after the slide, so the
  // card is still there.
  await wait(2000);
  expect(screen.getByText('Second')).toBeTruthy();
  // Now at 8000 ms First's timer has run out and takes Second with it, long before Second's own 60
  // 000.
  await wait(3000);
  await slide();
  expect(screen.queryByText('Second')).toBeNull();

  await show({ title: 'Third', timeToDismiss: 5000 });
  await slide();
  await act(() => {
    Toast.hide();
    Toast.show({ title: 'Fourth', timeToDismiss: 10_000 });
  });
  await slide();
  // Fourth has been up for 9000 ms. Third's timer would have ended within 5000, so Fourth must be
  // on its own.
  await wait(6000);
  expect(screen.getByText('Fourth')).toBeTruthy();
});

test('an error stays for its full time, and a success waits for it', async () => {
  await render(<ToastProvider />, { wrapper: SafeAreaProvider });
  await show({ type: 'success', title: 'Added', timeToDismiss: 3000 });
  await slide();
  await show({ type: 'error', title: 'Refused', timeToDismiss: 10_000 });
  await show({ type: 'success', title: 'Saved', timeToDismiss: 5000 });
  await slide();
  // 9500 ms after the error arrived, which is short of its 10 000 even if its timer began at once.
  await wait(6500);
  expect(screen.getByText('Refused')).toBeTruthy();
  expect(screen.queryByText('Saved')).toBeNull();
  await wait(3000);
  await slide();
  expect(screen.getByText('Saved')).toBeTruthy();
  await wait(5000);
  await slide();
  expect(screen.queryByTestId('toast')).toBeNull();
});

test('the provider mounted last renders, and the previous one takes over when it unmounts', async () => {
  const app = (modal?: ReactNode) => (
    <ToastProvider>
      <Text>Screen</Text>
      {modal}
    </ToastProvider>
  );
  const { rerender } = await render(app(), { wrapper: SafeAreaProvider });
  await rerender(
    app(
      <View testID="modal">
        <ToastProvider />
      </View>,
    ),
  );
  await show({ title: 'Above' });
  expect(within(screen.getByTestId('modal')).getByText('Above')).toBeTruthy();
  await rerender(app());
  await show({ title: 'Saved' });
  expect(screen.getByText('Saved')).toBeTruthy();
});
