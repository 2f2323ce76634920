/*
 * Tests the phones' `WebView` by firing the native view's events at the rendered root and watching
 * the callbacks and the mocked data module.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { WebView } from './WebView';

// No navigation has been reported yet, hence `canGoBack: false` in the expected request.
test('a link for a new window goes through onRequest like any other', async () => {
  const onRequest = jest.fn(() => false);
  await render(<WebView uri="https://corvessa.com/mia" onRequest={onRequest} />);
  await fireEvent(screen.root!, 'openWindow', { nativeEvent: { targetUrl: 'intent://pay' } });
  expect(onRequest).toHaveBeenCalledWith({ url: 'intent://pay', isTopFrame: true, canGoBack: false });
});

test('nothing that a page stores outlives it, and it finds nothing of another', async () => {
  // Held open by hand, so that the state before the clearing has finished can be observed.
  const { promise: cleared, resolve: finishClearing } = Promise.withResolvers<void>();
  const clear = jest.fn(() => cleared);
  Object.assign(globalThis.expo.modules, { WebViewData: { clear } });
  const { unmount } = await render(<WebView uri="https://shop.example/sign-in" onRequest={() => true} />);
  // Clearing has begun, but no web view may exist until it is done.
  expect([clear.mock.calls.length, screen.root]).toEqual([1, undefined]);
  await act(async () => finishClearing());
  expect(screen.root?.props.incognito).toBe(true);
  // The page that the sign-in leads to needs its cookies.
  await fireEvent(screen.root!, 'navigationStateChange', { url: 'https://shop.example/callback' });
  // Still the one call from mounting: navigating must not clear anything.
  expect(clear).toHaveBeenCalledTimes(1);
  await unmount();
  expect(clear).toHaveBeenCalledTimes(2);
});
