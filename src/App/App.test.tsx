/*
 * Mounts the app twice in one process and checks, through the events that the service received,
 * that start-up ran once and no link was followed twice.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { renderApp } from '@test/renderApp';
import { trackedEvents } from '@test/trackedEvents';
import { App } from './App';

const linkTo = (destination: string) => `corvessa://mobile-redirect?app_dest=${destination}`;

test('mounted again in the same process, the app doesn’t start anew, and follows each link once', async () => {
  // Keeps adding and removing as the real module does: a listener left behind by the first mount
  // would also get the later link, and its event would appear twice.
  const listeners = new Set<(event: { url: string }) => void>();
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  const { service } = await renderApp();
  await screen.unmount();

  // Set after the first mount, so that only the second one finds a link waiting.
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(linkTo('SEOSetting'));
  await render(<App />);
  await screen.findByRole('heading', { name: 'SEO' });
  await act(() => listeners.forEach((follow) => follow({ url: linkTo('SupportBanner') })));
  await waitFor(() =>
    expect(trackedEvents(service).filter(({ eventType }) => /AppOpened|deeplink/.test(eventType))).toEqual([
      { eventType: 'AppOpened' },
      expect.objectContaining({ context: { deeplinkPath: 'SEOSetting', isUniversalLink: true } }),
      expect.objectContaining({ context: { deeplinkPath: 'SupportBanner', isUniversalLink: true } }),
    ]),
  );
});
