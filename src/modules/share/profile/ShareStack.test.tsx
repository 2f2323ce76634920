/*
 * Runs the share screens inside the rendered app and checks what leaves it: the copied URL, the
 * opened pages, the share sheet and the hand-over to Snapchat. The tests begin with `openHub`,
 * which resets the mocks, signs a user in, opens the hub and returns the URL and username that the
 * expectations need. After that they press visible texts, as a user would.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';
import { Linking, Share } from 'react-native';
import { EventBus, Events } from '@/core/eventBus';
import { externalPage } from '@/core/settings/externalPage';
import { getProfileUriFromUser, getUsernameFromUser } from '@/core/user/User';
import { UserStore } from '@/core/user/UserStore';
import { ShareRoutes } from '@/navigation/routes/nestedRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { platform } from '@/platform/device';
import { currentRoute, goBack, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { press } from '@test/userActions';

/**
 * The `mock` prefix lets the hoisted `jest.mock` factory below refer to it.
 */
const mockOpenCamera = jest.fn();

jest.mock('expo-clipboard');
jest.mock('expo', () => {
  const expo = jest.requireActual('expo');
  // Replaces only `CreativeKit`; other native modules still come from the real `expo`.
  // `mockOpenCamera` is read when this function is called, since the factory itself can run before
  // that constant is set.
  const requireOptionalNativeModule = (name: string) =>
    name === 'CreativeKit' ? { openCamera: mockOpenCamera } : expo.requireOptionalNativeModule(name);
  return { ...expo, requireOptionalNativeModule };
});
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  File: Object.assign(jest.fn(), {
    // Both results contain the source URL, so an expectation can tell which file was downloaded
    // and which of its two URIs was used.
    downloadFileAsync: async (url: string) => ({ uri: `file of ${url}`, contentUri: `content of ${url}` }),
  }),
}));

const copy = jest.mocked(Clipboard.setStringAsync);
const openURL = jest.spyOn(Linking, 'openURL');
const canOpenURL = jest.spyOn(Linking, 'canOpenURL');

/**
 * `findByText` waits for the text, so a press can follow a navigation directly.
 */
const pressText = async (text: string) => fireEvent.press(await screen.findByText(text));
/**
 * Retries, because the URL may be opened some async steps after the press.
 */
const expectOpened = (url: string) => waitFor(() => expect(openURL).toHaveBeenLastCalledWith(url));

async function openHub(options?: AppOptions) {
  // The mocks outlive a single test, so earlier calls and results would carry over without the
  // resets. By default, copying and opening succeed.
  copy.mockReset().mockResolvedValue(true);
  openURL.mockReset().mockResolvedValue(undefined);
  canOpenURL.mockReset().mockResolvedValue(true);
  mockOpenCamera.mockReset();
  // The options come last, so that a test can replace the default user, as the guide test does.
  const app = await renderApp({ user: 'ines@example.com', ...options });
  await navigate(RootRoutes.Share, undefined);
  await screen.findByText('Share Link');
  const { user } = UserStore.getState();
  return { ...app, uri: getProfileUriFromUser(user), username: getUsernameFromUser(user) };
}

test('the hub copies the URL, reports a refused copy, and stays open below the shop settings', async () => {
  const { toasts, uri } = await openHub({ flags: { mobile_store_enabled: true } });
  await pressText('Copy');
  // The first press got true from `openHub`. From here on a copy resolves to false, which must
  // give the error toast and not a second `Link copied`.
  copy.mockResolvedValue(false);
  await pressText('Copy');
  await waitFor(() => expect(toasts.map(({ title }) => title)).toEqual(['Link copied', 'Failed to copy to clipboard']));
  expect(copy).toHaveBeenCalledWith(uri);

  await pressText('Change main tab');
  expect(currentRoute()?.name).toBe(RootRoutes.ShopSettings);
  // `ShopNotice` goes away only when the shop is both enabled and the default page, hence two
  // switches.
  for (const name of ['Publish Shop', 'Set Shop as main tab']) await press(name, 'switch');
  await goBack();
  expect(currentRoute()?.name).toBe(ShareRoutes.Main);
  await waitFor(() => expect(screen.queryByText('Change main tab')).toBeNull());
});

test('each platform gets the URL encoded in its own query', async () => {
  const { uri } = await openHub();
  await pressText('Share to...');
  const url = encodeURIComponent(uri);
  // Spelled out in its encoded form, so a change in the app's encoding shows up here: a space is
  // `%20`, while `!` and `-` stay as they are.
  const text = `Check%20out%20this%20Corvessa!%20-%20${url}`;
  // The keys are the labels of the rows. Messenger's page is expected without the text or the URL.
  for (const [row, expected] of Object.entries({
    'Share on Facebook': `https://www.facebook.com/sharer.php?u=${url}`,
    'Share on LinkedIn': `https://www.linkedin.com/sharing/share-offsite/?url=${url}`,
    'Share on X': `https://x.com/intent/tweet?text=${text}`,
    'Share via WhatsApp': `https://wa.me/?text=${text}`,
    'Share via Messenger': 'https://www.messenger.com/new',
  })) {
    await pressText(row);
    expect(openURL).toHaveBeenLastCalledWith(externalPage(expected));
  }
});

test('only a completed share counts, and only a failed one shows an error', async () => {
  const { toasts } = await openHub();
  const onShared = jest.fn();
  const { unsubscribe } = EventBus.subscribe(Events.CorvessaProfileShared, onShared);
  // One result for each of the three presses below, in this order. Only the second may publish the
  // event, and only the third may show a toast.
  jest
    .spyOn(Share, 'share')
    .mockResolvedValueOnce({ action: 'dismissedAction', activityType: undefined })
    .mockResolvedValueOnce({ action: 'sharedAction', activityType: undefined })
    .mockRejectedValueOnce({ message: 'No sheet' });
  await pressText('Share to...');
  for (let attempt = 0; attempt < 3; attempt += 1) await pressText('More options');
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error', message: 'No sheet' }]));
  expect(onShared).toHaveBeenCalledTimes(1);
  // Later tests in this file use the same bus.
  unsubscribe();
});

test('a guide copies the URL and opens the creator’s own page on the platform', async () => {
  // With the flag off, the list must not offer Snapchat. The Snapchat guide test turns it on.
  const { uri, username } = await openHub({ user: 'theo@example.com', flags: { 'snapchat-social-share': false } });
  await pressText('Add Corvessa to your socials');
  expect(screen.queryByText('Snapchat')).toBeNull();
  await pressText('LinkedIn');
  await pressText('Copy');
  expect(copy).toHaveBeenCalledWith(uri);
  await pressText('Go to my LinkedIn');
  await expectOpened(externalPage(`https://linkedin.com/in/${username}/edit/intro`));
});

describe('Snapchat', () => {
  // The platforms differ in the URL that opens the app, in the store page, and in the sticker's
  // URI: iOS hands over `uri`, Android `contentUri`.
  const { appUrl, storePage, stickerKind } = {
    ios: {
      appUrl: 'snapchat://',
      storePage: 'https://apps.apple.com/us/app/snapchat/id447188370',
      stickerKind: 'file',
    },
    android: {
      appUrl: 'snapchat://creativekit/camera',
      storePage: 'https://play.google.com/store/apps/details?id=com.snapchat.android',
      stickerKind: 'content',
    },
  }[platform];
  const withClientId = (id: string) => ({ flags: { snapchat_creative_kit_config: { oauth_client_id: id } } });

  test('the guide opens the app with the URL copied, or else the store', async () => {
    const { uri } = await openHub({ flags: { 'snapchat-social-share': true } });
    await pressText('Add Corvessa to your socials');
    await pressText('Snapchat');
    await pressText('Go to my Snapchat');
    await expectOpened(appUrl);
    expect(copy).toHaveBeenCalledWith(uri);

    // `canOpenURL` can reject as well as resolve to false. Either way the store must open; the
    // sticker test covers the false.
    canOpenURL.mockRejectedValue(new Error('Not declared'));
    await pressText('Go to my Snapchat');
    await expectOpened(externalPage(storePage));
  });

  test('the sticker is handed over; a failure says so; without the app the store opens', async () => {
    const { toasts, username } = await openHub(withClientId('own'));
    await pressText('Share to...');
    await pressText('Share on Snapchat');
    const sticker = `${stickerKind} of https://corvessa.com/sticker/${username}.png`;
    await waitFor(() =>
      expect(mockOpenCamera).toHaveBeenCalledWith('own', sticker, `https://corvessa.com/${username}`),
    );

    mockOpenCamera.mockRejectedValue(new Error('Refused'));
    await pressText('Share on Snapchat');
    await waitFor(() => expect(toasts).toMatchObject([{ title: 'Snapchat share failed' }]));

    // Without the app nothing may be handed over, so the count below stays at 2: the success and
    // the refusal.
    canOpenURL.mockResolvedValue(false);
    await pressText('Share on Snapchat');
    await expectOpened(externalPage(storePage));
    expect(mockOpenCamera).toHaveBeenCalledTimes(2);
  });

  test('the screen is blocked until the sticker is handed over', async () => {
    await openHub(withClientId('own'));
    // The test settles this promise itself, which keeps the hand-over open long enough to see the
    // overlay.
    const handOver = Promise.withResolvers<void>();
    mockOpenCamera.mockReturnValue(handOver.promise);
    await pressText('Share to...');
    await pressText('Share on Snapchat');
    await screen.findByTestId('loading-overlay');
    handOver.resolve();
    await waitFor(() => expect(screen.queryByTestId('loading-overlay')).toBeNull());
  });

  test('no sticker is sent without a client id', async () => {
    // `DEFAULT` has to count as no client id, although the flag does hold a string.
    const { toasts } = await openHub(withClientId('DEFAULT'));
    await pressText('Share to...');
    await pressText('Share on Snapchat');
    await waitFor(() => expect(toasts).toMatchObject([{ title: 'Snapchat share failed' }]));
    expect(mockOpenCamera).not.toHaveBeenCalled();
  });
});
