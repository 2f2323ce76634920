/*
 * Opens the QR code screen through the share stack and saves the code against a mocked photo
 * library. The mocked file system keeps the written bytes in `mockFiles`, so a test can take the
 * URI that the library was given, look up its bytes and scan the image. `openQrCode` sets the
 * permission that the app finds at first, and the tests change the answers from there.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import * as MediaLibrary from 'expo-media-library';
import { Linking } from 'react-native';
import { localOverrides } from '@/core/flags/localOverrides';
import { UserStore } from '@/core/user/UserStore';
import { DialogProvider } from '@/modules/common';
import { platform } from '@/platform/device';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { scanQrCode } from '@test/scanQrCode';
import ShareStackNavigator from '../ShareStackNavigator';

/**
 * Isn't cleared between tests; they look up only the URIs of their own saves.
 */
const mockFiles = new Map<string, Uint8Array>();

// `require` stands inside the factory, because `jest.mock` is hoisted above the imports.
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: require('node:crypto').randomUUID,
}));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  // A plain function, since an arrow can't be called with `new`. The object it returns becomes the
  // result of `new`.
  File: function File(folder: string, name: string) {
    const uri = `${folder}/${name}`;
    return { uri, write: async (bytes: Uint8Array) => void mockFiles.set(uri, bytes) };
  },
}));
jest.mock('expo-media-library', () => ({
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
  Asset: { create: jest.fn() },
}));

const library = jest.mocked(MediaLibrary);
const response = (granted: boolean) => ({ granted, canAskAgain: true }) as MediaLibrary.PermissionResponse;
/**
 * Lists the URIs handed to the library in the order of the saves, including one whose `create`
 * fails.
 */
const savedFiles = () => library.Asset.create.mock.calls.map(([uri]) => uri);
const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save to Photos' }));

async function openQrCode({ canHideLogo = false, isGranted = false }) {
  library.getPermissionsAsync.mockReset().mockResolvedValue(response(isGranted));
  // Has no answer after the reset, so a test that gets as far as the request sets one first.
  library.requestPermissionsAsync.mockReset();
  library.Asset.create.mockReset();
  // Decides whether the switch for hiding the logo is on the screen.
  localOverrides.setState({ qr_code_logo_toggle_1: canHideLogo });
  const started = await startSignedIn();
  await render(
    <DialogProvider>
      <NavigationContainer>
        <ShareStackNavigator />
      </NavigationContainer>
    </DialogProvider>,
    { wrapper: SignedIn },
  );
  // The code holds the account's uuid and the file name its username, so the account must be there
  // before the screen opens.
  await waitFor(() => expect(UserStore.getState().isAccountAvailable).toBe(true));
  await fireEvent.press(screen.getByText('Share QR code'));
  return started;
}

test('the press that gets the permission saves the code as it is shown', async () => {
  const { toasts } = await openQrCode({ canHideLogo: true });
  const { uuid, username } = UserStore.getState().user?.selectedAccount ?? {};
  expect(screen.getByText(`corvessa.com/${username}`)).toBeOnTheScreen();

  // `getPermissionsAsync` still answers no, so this press has to ask and then go on to save by
  // itself.
  library.requestPermissionsAsync.mockResolvedValue(response(true));
  await save();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'success', title: 'QR code saved' }]));
  // `true` asks for write-only access.
  expect(library.requestPermissionsAsync).toHaveBeenCalledWith(true, ['photo']);

  // The permission now exists, so the second save needs no request.
  library.getPermissionsAsync.mockResolvedValue(response(true));
  await fireEvent(screen.getByRole('switch', { name: 'Hide the corvessa logo' }), 'valueChange', true);
  expect(screen.queryByTestId('qr-code-logo')).toBeNull();
  await save();
  await waitFor(() => expect(toasts).toHaveLength(2));

  const text = `https://corvessa.com/qr/${uuid}`;
  expect(savedFiles()[0]).toMatch(new RegExp(`^cache/${username}-.+\\.png$`));
  // Scans the written images, because the switch must change the saved file as well as the screen.
  expect(savedFiles().map((uri) => scanQrCode(mockFiles.get(uri) ?? new Uint8Array()))).toEqual([
    { text, hasLogo: true },
    { text, hasLogo: false },
  ]);
});

test('after a refusal, the next press leads to the settings instead of asking again', async () => {
  const { toasts } = await openQrCode({});
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  expect(screen.queryByRole('switch', { name: 'Hide the corvessa logo' })).toBeNull();

  // `canAskAgain` stays true in this answer, so that field can't be what sends the next press to
  // the settings.
  library.requestPermissionsAsync.mockResolvedValue(response(false));
  await save();
  await waitFor(() => expect(library.requestPermissionsAsync).toHaveBeenCalled());
  // The refusal itself brings up no dialog; that is left to the next press.
  expect(screen.queryByText('Permission Required')).toBeNull();

  await save();
  await screen.findByText(platform === 'ios' ? /privacy settings/ : /permissions settings/);
  await fireEvent.press(screen.getByRole('button', { name: 'Settings' }));
  expect(openSettings).toHaveBeenCalled();
  expect(screen.getByText('Share Your Corvessa')).toBeOnTheScreen();
  expect(library.requestPermissionsAsync).toHaveBeenCalledTimes(1);
  // Neither press may save anything or show a toast.
  expect([savedFiles(), toasts]).toEqual([[], []]);
});

test('a save that fails says so', async () => {
  // With the permission granted from the start, the only thing to fail is the library's `create`.
  const { toasts } = await openQrCode({ isGranted: true });
  library.Asset.create.mockRejectedValue(new Error('No space left'));
  await save();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error', title: 'Failed to save the QR code' }]));
});
