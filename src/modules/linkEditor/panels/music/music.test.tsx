/*
 * Drives the music panel and the reorder screen through the rendered editor, against a test
 * service that records requests and can refuse or hold them. A test opens a link by its title,
 * acts on the screen, and compares the requests sent with the rows shown or the link stored. Many
 * of the checks are that nothing more was sent, so they wait with `settle` before they count.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { LoadingOverlayStore } from '@/modules/common';
import { LinkConfig } from '@/modules/links/shared/constants';
import { goBack } from '@test/renderApp';
import { musician, openEditor, type EditorOptions } from '@test/renderEditor';
import type { Service } from '../../../../../service/service';

const MATCHES = 'GET /music/matches';
/** In a collection. Qobuz has the creator's own URL, and TIDAL is hidden. */
const song = 'Platform Nine';

const open = (title: string, options?: Partial<EditorOptions>) => openEditor({ title, user: musician, ...options });
/**
 * `queryAll` returns an empty array when there are no rows, so a hidden list can be compared with
 * `[]` and `loaded` can poll.
 */
const rows = () => screen.queryAllByTestId('a11y-streamingServicesItem');
/**
 * The default is evaluated on each call, so `names()` reads the rows that are on screen at that
 * moment.
 */
const names = (list = rows()) => list.map(({ props }) => String(props['aria-label']));
const activeNames = () => names(rows().filter(({ props }) => !props['aria-disabled']));
const loaded = () => waitFor(() => expect(rows()).not.toHaveLength(0));
/**
 * The ending matches both `setMusicLinkContext` and `setSpotifyLinkContext`, but not `updateLink`,
 * which saves the URL.
 */
const saves = ({ controls }: Service) => controls.sent().filter(({ operation }) => operation.endsWith('LinkContext'));
/**
 * Real time passes here, so a save that shouldn't happen has 50 ms to show up before a test
 * counts.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

/**
 * Plays the whole focus, change and blur sequence of a field. After the overlay is gone it still
 * settles, as the list may be saved in a request of its own after the URL.
 */
async function enterUrl(url: string) {
  const field = screen.getByPlaceholderText('Enter URL');
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, url);
  await fireEvent(field, 'blur');
  await waitFor(() => expect(LoadingOverlayStore.getState().isVisible).toBe(false));
  await settle();
}

test('a service is active if it is visible and has a match or its own URL; opening saves nothing', async () => {
  const { service, stored } = await open(song);
  await loaded();
  expect(activeNames()).toEqual(expect.arrayContaining(['Deezer', 'Qobuz', 'Yandex Music']));
  expect(names().filter((name) => !activeNames().includes(name))).toEqual(expect.arrayContaining(['TIDAL', 'Audius']));
  // An array in `toMatchObject` must match in length too, so this also proves that there was a
  // single lookup.
  expect(service.controls.sent({ operation: MATCHES })).toMatchObject([
    { query: { url: stored.url, songIfSingle: 'true' } },
  ]);

  await fireEvent.press(screen.getByRole('radio', { name: /^Take visitors/ }));
  expect(rows()).toEqual([]);
  await settle();
  // The one save is that of the option just pressed. It carries no list, and an earlier save on
  // opening would make this fail.
  expect(saves(service).map(({ body }) => body)).toEqual([{ id: stored.id, context: { embedOption: 'LINK_OFF' } }]);
});

test.each([true, false])(
  'a link without a list tries once to store the default one (accepted: %s)',
  async (accepts) => {
    const { service, toasts } = await open('Demos and leftovers', {
      // Only the run with `accepts` false sets up the refusal. It has to be in place before the
      // editor opens, because the save starts without any action of the user.
      prepare: ({ controls }) => accepts || controls.refuse({ operation: 'setMusicLinkContext', message: 'No' }),
    });
    await loaded();
    await settle();
    // The lookup finds nothing for this URL, which is no error.
    expect([names().length, names()[0], activeNames(), toasts.length]).toEqual([17, 'SoundCloud', [], accepts ? 0 : 1]);
    // This holds for both runs: a refused list isn't sent again, though the rows stay on screen.
    expect(saves(service)).toHaveLength(1);
    expect(saves(service)[0]?.body).toHaveProperty('context.options.0', { type: 'soundcloud', visible: true });
  },
);

test('the reorder screen doesn’t repeat a default list that is on its way', async () => {
  const { service } = await open('Demos and leftovers', {
    // Holding the request keeps the panel's save unfinished while the reorder screen opens and
    // runs the same hook.
    prepare: ({ controls }) => controls.hold({ operation: 'setMusicLinkContext' }),
  });
  await loaded();
  await fireEvent.press(screen.getByRole('button', { name: 'Reorder Services' }));
  await screen.findAllByLabelText(/^Drag to reorder: /);
  service.controls.release();
  // The held save has to end before the count, as a repeat could also be triggered by its
  // response.
  await waitFor(() => expect(saves(service)[0]?.status).toBe(200));
  await settle();
  expect(saves(service)).toHaveLength(1);
});

test('music that can’t be matched has neither a lookup nor a spinner', async () => {
  const { service } = await open('A tape from 2009');
  await settle();
  // Limited to the panel, so that a loading label elsewhere in the editor doesn't count.
  expect(within(screen.getByTestId('config-panel')).queryByLabelText(/^Loading/)).toBeNull();
  expect([service.controls.sent({ operation: MATCHES }), saves(service)]).toEqual([[], []]);
});

describe('a new URL', () => {
  const otherSong = 'https://www.deezer.com/track/last-call';

  test.each([
    ['of the same type', [otherSong], 'setMusicLinkContext', LinkConfig.musicLink],
    ['after none', ['', otherSong], 'setMusicLinkContext', LinkConfig.musicLink],
    ['entered on another tab', [otherSong], 'setMusicLinkContext', LinkConfig.thumbnail],
    [
      'of another music type',
      ['https://open.spotify.com/album/last-call'],
      'setSpotifyLinkContext',
      LinkConfig.musicLink,
    ],
  ])('%s stores the list without the creator’s own URLs', async (_, urls, operation, tab) => {
    const { service, stored, toasts } = await open(song, { tab });
    // The case with two URLs enters them one after the other, and still expects a single save of
    // the list.
    for (const url of urls) await enterUrl(url);
    // One matcher repeated 17 times checks the length and every service in the list, including
    // Qobuz, which had the creator's own URL.
    await waitFor(() => expect(stored.context?.options).toEqual(Array(17).fill(expect.objectContaining({ url: '' }))));
    // The Spotify album changes the link's type, so its list must go out through the Spotify
    // mutation, and only once.
    expect([saves(service).map((save) => save.operation), toasts]).toEqual([[operation], []]);
  });

  test.each([
    ['is refused', otherSong, true],
    ['is no music', 'https://example.com/tour', false],
  ])('that %s leaves the list alone', async (_, url, isRefused) => {
    const { service } = await open(song);
    await loaded();
    // Refused only after the list has loaded, so the failure hits the entered URL and nothing
    // before it.
    if (isRefused) service.controls.refuse({ operation: 'updateLink', message: 'No' });
    await enterUrl(url);
    expect(saves(service)).toEqual([]);
  });

  test('that was set elsewhere leaves the list alone, which may have been set with it', async () => {
    const { service, stored } = await open(song);
    await loaded();
    // Changes the service's record directly, which the editor can't know of until the refresh
    // below.
    stored.url = otherSong;
    await act(() => screen.getByTestId('link-editor').props.refreshControl.props.onRefresh());
    // The second lookup shows that the new URL has reached the editor. Without this wait the check
    // for no saves could pass too early.
    await waitFor(() => expect(service.controls.sent({ operation: MATCHES })).toHaveLength(2));
    await settle();
    expect(saves(service)).toEqual([]);
  });
});

test('a moved service is saved with the whole list, and returns if that is refused', async () => {
  const { service, stored, toasts } = await open('Slow Trains (the new record)');
  await loaded();
  const [first, second, ...others] = names();
  await fireEvent.press(screen.getByRole('button', { name: 'Reorder Services' }));
  // Moves a service through the grip's accessibility action, so no drag gesture has to be
  // simulated. The grip whose value text is 1 is the first in the list, and `increment` takes it
  // one place down.
  const moveFirstDown = async () => {
    const list = within(await screen.findByTestId('music-services-screen'));
    const grips = await list.findAllByLabelText(/^Drag to reorder: /);
    const grip = grips.find(({ props }) => props['aria-valuetext'] === '1');
    if (grip) await fireEvent(grip, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  };

  await moveFirstDown();
  await waitFor(() => expect(stored.context?.options).toHaveLength(17));
  // The first move is the only save so far, and it sends the embed option along with the list.
  expect(saves(service)).toMatchObject([
    { operation: 'setSpotifyLinkContext', body: { context: { embedOption: 'EMBED_EVERYTHING' } } },
  ]);

  service.controls.refuse({ operation: 'setSpotifyLinkContext', message: 'No' });
  await moveFirstDown();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await goBack();
  // The first move turned A, B, C into B, A, C and was stored. The refused second one would have
  // restored A, B, C, so the list must fall back to B, A, C and not to the order it opened with.
  await waitFor(() => expect(names()).toEqual([second, first, ...others]));
});
