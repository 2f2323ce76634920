/*
 * Runs the thumbnail panel in the whole editor against a controllable service, to test changes
 * that overlap. `startUpload` leaves one upload of slow.jpeg in flight, the test then makes a
 * competing change, and `endUpload` lets the first one finish. The link's stored modifiers show
 * which change won.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LinkConfig } from '@/modules/links/shared/constants';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { choosePicture, upload } from '@test/choosePicture';
import { navigate } from '@test/renderApp';
import { openEditor, potter, type EditorOptions } from '@test/renderEditor';
import { press } from '@test/userActions';

const tab = LinkConfig.thumbnail;

/** Opens a link, and chooses a thumbnail whose upload is held back. */
async function startUpload({ fails = false, seed }: Pick<EditorOptions, 'seed'> & { fails?: boolean } = {}) {
  const { service, stored, toasts } = await openEditor({
    title: 'New from the kiln: the winter glaze',
    tab,
    flags: { 'mobile-link-config-panel-header': true },
    seed,
  });
  // The hold has to be in place before the picture is chosen, or the upload could finish before
  // the competing change starts.
  const release = service.controls.hold(upload);
  if (fails) service.controls.refuse({ ...upload, status: 403 });
  await press(/^(Add a|Change) thumbnail$/);
  await choosePicture('slow.jpeg');
  // Waits until the request is really under way, so that what follows overlaps with it.
  await waitFor(() => expect(service.controls.sent(upload)).toHaveLength(1));
  return {
    service,
    stored,
    toasts,
    async endUpload() {
      release();
      // Most tests then check that something did not happen, which no `waitFor` can detect. The
      // pause gives a late save or toast the time to show up.
      await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
    },
  };
}

test('the last choice wins over a slow upload, also after the panel was reopened', async () => {
  const { stored, endUpload } = await startUpload();
  // The first press opens the sheet and the second confirms in it: the button and the sheet's
  // entry share one label.
  await press('Delete Thumbnail');
  await press('Delete Thumbnail');
  await waitFor(() => expect(stored.modifiers.thumbnailUrl).toBeNull());
  // The replaced upload is still held here, but it must no longer keep the panel busy.
  expect(await screen.findByRole('button', { name: 'Add a thumbnail' })).not.toBeBusy();

  await press('Layout', 'tab');
  await press('Thumbnail', 'tab');
  await press('Add a thumbnail');
  await choosePicture('quick.jpeg');
  await waitFor(() => expect(stored.modifiers.thumbnailUrl).toMatch(/quick\.jpeg$/));
  await endUpload();
  expect(stored.modifiers.thumbnailUrl).toMatch(/quick\.jpeg$/);
});

test('the image of a new URL’s page doesn’t replace a thumbnail that arrived while it was copied', async () => {
  const { service, stored, endUpload } = await startUpload({
    // Starts without a thumbnail, so that the page's image would have a gap to fill.
    seed: ({ modifiers }) => (modifiers.thumbnailUrl = null),
  });
  const copy = { operation: 'UploadFromUrl' };
  const releaseCopy = service.controls.hold(copy);
  const field = screen.getByPlaceholderText('Enter URL');
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, 'https://mayamakes.example.com/new');
  await fireEvent(field, 'blur');
  await waitFor(() => expect(service.controls.sent(copy)).toHaveLength(1));
  // The order matters: the upload is saved while the copy is still held, so the copy finishes last
  // and must still lose.
  await endUpload();
  releaseCopy();
  await waitFor(() => expect(screen.queryByTestId('loading-overlay')).toBeNull());
  expect(stored.modifiers.thumbnailUrl).toMatch(/slow\.jpeg$/);
});

test('uploads for two links both arrive', async () => {
  const { service, stored, endUpload } = await startUpload();
  const other = service.controls.linksOf({ user: potter }).find(({ title }) => title === 'How a mug is made')!;
  // Opens the second link while the first one's upload is held. Turns are counted per link, so
  // neither choice may cancel the other.
  await navigate(RootRoutes.EditLinkDetails, { id: other.id, initialConfig: tab });
  await press(/thumbnail$/);
  await choosePicture('quick.jpeg');
  await waitFor(() => expect(other.modifiers.thumbnailUrl).toMatch(/quick\.jpeg$/));
  await endUpload();
  expect(stored.modifiers.thumbnailUrl).toMatch(/slow\.jpeg$/);
});

test.each([false, true])('an upload that ends after its link was deleted is no error (fails: %s)', async (fails) => {
  const { service, toasts, endUpload } = await startUpload({ fails });
  await press('More');
  await press('Delete', 'menuitem');
  await press('Yes, permanently delete');
  await waitFor(() => expect(toasts).toHaveLength(1));
  await endUpload();
  // The array must match in length too, so an error toast from the late upload would fail the test
  // in both cases.
  expect(toasts).toMatchObject([{ type: 'success', title: 'Link deleted.' }]);
  expect(service.controls.sent({ operation: 'setLinkModifiers' })).toEqual([]);
});
