/*
 * Checks that an account switch removes an open cropper and settles the pending crop without a
 * result.
 */
import { act, render, screen } from '@testing-library/react-native';
import { cropPicture } from '@/core/handles/pictureCropper';
import { accountChanged } from '@/core/session/events';
import { PictureCropperProvider } from './PictureCropperProvider';

test('the cropper closes at an account switch, and the picture counts as cancelled', async () => {
  await render(<PictureCropperProvider />);
  const onCropped = jest.fn();
  // The promise settles only when the cropper finishes, so `void` keeps `act` from waiting for it.
  await act(() => void cropPicture({ path: 'mug.jpg', width: 600, height: 900, aspectRatio: 1 }).then(onCropped));
  // The cropper is loaded lazily, so it has to be awaited.
  expect(await screen.findByTestId('picture-cropper')).toBeOnTheScreen();
  await act(() => accountChanged.emit());
  expect(screen.queryByTestId('picture-cropper')).toBeNull();
  // Exactly one call, with undefined as its argument.
  expect(onCropped.mock.calls).toEqual([[undefined]]);
});
