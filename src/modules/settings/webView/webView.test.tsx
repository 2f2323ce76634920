/*
 * Checks the header's fallback text as a plain function, then drives the in-app browser through
 * the rendered app. The app tests fire the native web view's events by hand and wait in real time
 * for the delayed close, then look at which route is on top.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { hostForDisplay } from '@/core/urls';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, goBack, navigate, renderApp } from '@test/renderApp';

// The prefixes match in any case, but the host keeps its own. "wwwhat" has no dot after "www", so
// it stays whole, and "/" has an empty host, so the URL itself comes back.
test.each([
  ['https://www.corvessa.com/help/articles', 'corvessa.com'],
  ['HTTP://WWW.Shop.Example', 'Shop.Example'],
  ['https://wwwhat.example/a', 'wwwhat.example'],
  ['/', '/'],
])('without a title, %s is headed %s', (url, host) => expect(hostForDisplay(url)).toBe(host));

const page = () => screen.container.queryAll(({ type }) => type === 'WebView')[0];
const emit = async (event: string, detail?: object) => {
  // The rejection makes `waitFor` try again until a web view is rendered.
  const webView = await waitFor(() => page() ?? Promise.reject(new Error('No page is open')));
  await fireEvent(webView, event, detail);
};
const reach = (url: string) => emit('navigationStateChange', { url });
const wait = (milliseconds: number) => act(() => new Promise((resolve) => setTimeout(resolve, milliseconds)));

describe('in the app', () => {
  const apply = { url: 'https://shop.example/apply', autoCloseUrl: 'https://corvessa.com' };

  // Puts another screen under the browser, so that one close too many would show in the current
  // route.
  async function openOverSettings() {
    await renderApp();
    await navigate(RootRoutes.OpenSourceLibraries, undefined);
    await navigate(RootRoutes.Webview, apply);
  }

  test('a page that reaches its end closes the screen, once and alone', async () => {
    await openOverSettings();
    // The closing URL is only in the query here, so the prefix doesn't match, even after more than
    // the 500 ms delay.
    await reach('https://shop.example/step-2?next=https://corvessa.com');
    await wait(600);
    expect(currentRoute()?.name).toBe(RootRoutes.Webview);

    // Leaving the matching URL doesn't cancel the close, and reaching it again doesn't add a
    // second one.
    await reach('https://corvessa.com/done');
    await reach('https://elsewhere.example/');
    await reach('https://corvessa.com/');
    await wait(1200);
    expect(currentRoute()?.name).toBe(RootRoutes.OpenSourceLibraries);
  });

  test('closed by hand just before, it takes no other screen with it', async () => {
    await openOverSettings();
    await reach('https://corvessa.com/done');
    // Goes back within the 500 ms, so the pending timer has to be cleared on unmount.
    await goBack();
    await wait(700);
    expect(currentRoute()?.name).toBe(RootRoutes.OpenSourceLibraries);
  });

  test('a page that fails to load can be loaded again', async () => {
    await openOverSettings();
    await emit('error');
    expect(page()).toBeUndefined();
    await userEvent.press(screen.getByText('Try Again'));
    expect(page()?.props.source).toEqual({ uri: apply.url });
  });
});
