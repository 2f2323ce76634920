/*
 * Exercises picking, checking and uploading pictures and documents against a test service, with
 * the Expo modules mocked. Before each test a new service is started and signed in, and recorders
 * replace the toast layer and the dialog presenter, so a test can read what the user would have
 * seen. `allow` and `choose` set what the mocked library returns; after that a test calls `Media`
 * directly or goes through `useImageSelection`. The tests of the hook also hold a callback or an
 * upload open, to look at the state in between.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { getPermissionsAsync } from 'expo-media-library';
import { registerDialogPresenter, type DialogRequest } from '@/core/handles/dialog';
import { registerPictureCropper } from '@/core/handles/pictureCropper';
import { registerToastLayer, type ToastOptions } from '@/core/handles/toast';
import { UserStore } from '@/core/user/UserStore';
import { musician } from '@test/creators';
import { installFormRequests } from '@test/formRequests';
import { renderSignedIn } from '@test/renderSignedIn';
import { signIn, startService } from '@test/service';
import { switchAccount } from '@test/switchAccount';
import { Media } from './Media';
import { useImageSelection } from './useImageSelection';

// Jest lifts these calls above the imports, so `Media` already gets the mocks when it loads.
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-media-library', () => ({ getPermissionsAsync: jest.fn() }));
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: { JPEG: 'jpeg' },
}));

const picture = 'http://127.0.0.1:4300/ip';

let service: ReturnType<typeof startService>;
let toasts: (string | undefined)[];
let dialogs: DialogRequest[];

beforeAll(installFormRequests);

beforeEach(async () => {
  service = startService();
  await signIn(service);
  toasts = [];
  dialogs = [];
  // The recorders look up `toasts` and `dialogs` when they are called, so the new arrays of each
  // test receive its entries and none from the test before.
  registerToastLayer({ show: ({ title }: ToastOptions) => toasts.push(title), hide: () => undefined });
  registerDialogPresenter((dialog) => dialogs.push(dialog));
});

/**
 * With `canAskAgain: false` a refusal is final. The permission check then ends at the settings
 * dialog instead of prompting again.
 */
const allow = (granted: boolean) =>
  jest.mocked(getPermissionsAsync).mockResolvedValue({ granted, canAskAgain: false } as never);

/** Mocks the picker's asset and its decoded size. Without a size, decoding fails. */
function choose(asset: object | null, size?: { width: number; height: number }) {
  const context = {
    crop: jest.fn(),
    resize: jest.fn(),
    // A missing size makes the rendering reject, not `manipulate`, so the code under test gets a
    // context first and meets the failure only when it awaits the picture.
    renderAsync: async () => {
      if (!size) throw new Error('unknown format');
      // `crop` and `resize` are bare mocks, so the size reported here stays the one passed in.
      // Tests therefore check the arguments of those calls, not the size of the result.
      return { ...size, saveAsync: async () => ({ uri: picture }) };
    },
  };
  // A null asset gives `assets: null`, which is how the picker reports that the user cancelled.
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets: asset && [asset] } as never);
  jest.mocked(ImageManipulator.manipulate).mockReturnValue(context as never);
  return context;
}

test('stores the chosen picture, cropped and within the limits', async () => {
  allow(true);
  const { crop, resize } = choose(
    { uri: picture, mimeType: 'image/heic', fileName: 'me.HEIC' },
    { width: 4000, height: 3000 },
  );
  const onSelectImage = jest.fn();
  const selection = await Media.pickImage({ width: 600, height: 600, onSelectImage });
  // The picture is sent as a JPEG, so the extension has to change too: "HEIC" doesn't fit
  // image/jpeg and is replaced, which turns "me.HEIC" into "me.jpeg".
  expect(selection).toEqual({ result: 'success', url: expect.stringMatching(/me\.jpeg$/) });
  expect(launchImageLibraryAsync).toHaveBeenCalledWith({ mediaTypes: ['images'] });
  // No cropper is registered in this test, so the frame is the whole picture.
  expect(crop).toHaveBeenCalledWith({ originX: 0, originY: 0, width: 4000, height: 3000 });
  // The tighter side decides the scale: 600 / 4000 is 0.15 and 600 / 3000 is 0.2, so 0.15 applies
  // to both sides and gives 600 by 450.
  expect(resize).toHaveBeenCalledWith({ width: 600, height: 450 });
  expect(onSelectImage).toHaveBeenCalledTimes(1);
  expect(toasts).toEqual([]);
});

test('a frame at the edge of a picture stays within it, however it rounds', async () => {
  allow(true);
  const { crop } = choose({ uri: picture, mimeType: 'image/png' }, { width: 1001, height: 1001 });
  // The cropper answers in fractions of the picture, here its lower right quarter.
  const unregister = registerPictureCropper(({ onFinish }) => onFinish({ x: 0.5, y: 0.5, width: 0.5, height: 0.5 }));
  await Media.pickImage();
  // Comes before the assertion, so that a failed expectation doesn't leave this cropper registered
  // for the tests that follow.
  unregister();
  // Half of 1001 is 500.5. Rounding both origin and size up would end at 501 + 501 = 1002, one
  // pixel outside; 500 + 501 ends exactly at the edge.
  expect(crop).toHaveBeenCalledWith({ originX: 500, originY: 500, width: 501, height: 501 });
});

test('a picture that the device cannot decode is refused at once, whatever its type says', async () => {
  allow(true);
  // PNG is an accepted type, so only the missing size, and with it the failed decoding, can cause
  // the refusal.
  choose({ uri: picture, mimeType: 'image/png' });
  expect(await Media.pickImage({ mediaType: 'any' })).toEqual({ result: 'error', key: 'image_not_supported' });
  expect(launchImageLibraryAsync).toHaveBeenLastCalledWith({ mediaTypes: ['images', 'videos'] });
  expect(toasts).toEqual(['Image Format Unsupported']);
  // Nothing was sent, so the refusal came before the upload.
  expect(service.controls.sent()).toEqual([]);
});

test('a refused permission offers to open the settings, and a cancelled picker shows nothing', async () => {
  allow(false);
  expect(await Media.pickImage()).toEqual({ result: 'error', key: 'invalid_permissions' });
  expect([dialogs.length, toasts]).toEqual([1, ['Image Selection Failed']]);
  allow(true);
  choose(null);
  expect(await Media.pickImage()).toEqual({ result: 'cancelled' });
  // The one toast is still that of the refused permission: cancelling added none.
  expect(toasts).toHaveLength(1);
});

// The PDF is exactly as large as the limit for documents, which is already too large. The CSV is
// tiny, so its type alone gets it refused.
test.each([
  [{ size: 50_000_000, mimeType: 'application/pdf' }, 'document_too_large', 'Document Too Large'],
  [{ size: 10, mimeType: 'text/csv' }, 'document_not_supported', 'Document Format Unsupported'],
])('a refused document shows why: %o', async (asset, key, title) => {
  jest.mocked(getDocumentAsync).mockResolvedValue({ assets: [{ uri: picture, name: 'a', ...asset }] } as never);
  expect(await Media.linkAppSelector()).toEqual({ result: 'error', key });
  expect(toasts).toEqual([title]);
});

test('a failed upload shows a toast, and a document without a type counts as a PDF', async () => {
  jest.mocked(getDocumentAsync).mockResolvedValue({ assets: [{ uri: picture, name: 'scan' }] } as never);
  // The refusal covers a single request: the second `selectPdf` below succeeds without any reset.
  service.controls.refuse({ operation: 'POST /storage/forms', status: 403 });
  expect(await Media.selectPdf()).toEqual({ result: 'error', key: 'document_upload_failed' });
  expect(toasts).toEqual(['Document Upload Failed']);
  // "scan" has no extension, so the one for application/pdf is appended.
  expect(await Media.selectPdf()).toEqual({ result: 'success', url: expect.stringMatching(/scan\.pdf$/) });
});

test('external pictures are copied by the service, from https URLs only', async () => {
  const copy = (path: string) => Media.uploadImage({ path, source: 'external' });
  expect(await copy('https://example.com/a.png')).toContain('/storage/files/');
  expect(await copy('http://example.com/?https://')).toBeUndefined();
});

test('useImageSelection is loading until the latest success callback has finished, even if it fails', async () => {
  allow(true);
  choose({ uri: picture, mimeType: 'image/jpeg', fileName: 'me.jpeg' }, { width: 100, height: 100 });
  const saving = Promise.withResolvers<void>();
  const [stale, latest] = [jest.fn(), jest.fn(() => saving.promise)];
  const { result, rerender } = await renderHook(useImageSelection, { initialProps: { onSuccess: stale } });
  // Taken from the first render on purpose: this old handler must still call the callback of the
  // latest props.
  const { handleImageSelection } = result.current;
  await rerender({ onSuccess: latest });

  // The promise is dropped with `void` because it stays pending until `saving` settles further
  // down. Awaiting it here would block the test forever.
  await act(async () => void handleImageSelection());
  await waitFor(() => expect(latest).toHaveBeenCalledWith(expect.stringMatching(/me\.jpeg$/), expect.any(Number)));
  expect(result.current.isImageSelectionLoading).toBe(true);
  // `start` catches the rejection and removes the choice in its `finally`, so a callback that
  // fails can't leave the hook loading.
  await act(async () => saving.reject(new Error('Not saved')));
  expect(result.current.isImageSelectionLoading).toBe(false);
  expect(stale).not.toHaveBeenCalled();
});

test.each(['succeeds', 'fails'])('an upload that %s after an account switch is not reported', async (outcome) => {
  allow(true);
  choose({ uri: picture, mimeType: 'image/jpeg' }, { width: 100, height: 100 });
  const report = jest.fn();
  // One mock serves as both callbacks, so a single check covers either outcome. `signedIn` brings
  // its own service and toasts, which are used below in place of those from `beforeEach`.
  const signedIn = await renderSignedIn(() => useImageSelection({ onSuccess: report, onError: report }), musician);
  await waitFor(() => expect(UserStore.getState().isAccountAvailable).toBe(true));
  const { controls } = signedIn.service;
  const operation = 'POST /storage/forms';
  const release = controls.hold({ operation });
  if (outcome === 'fails') controls.refuse({ operation, status: 403 });
  await act(async () => void signedIn.result.current.handleImageSelection());
  // The request must have arrived before the account is switched. Otherwise the switch could come
  // before the upload, and the test would miss the case it is about.
  await waitFor(() => expect(controls.sent({ operation })).toHaveLength(1));

  await switchAccount();
  release();
  // The result is dropped, but the loading state must still end.
  await waitFor(() => expect(signedIn.result.current.isImageSelectionLoading).toBe(false));
  expect([report.mock.calls, signedIn.toasts]).toEqual([[], []]);
});
