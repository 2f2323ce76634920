/*
 * Drives the link editor through the rendered app and checks what the screen shows, which requests
 * went out and what the service has stored. openEditor finds a link by its title and returns the
 * service, the toasts and the stored record, which is live and changes as the editor saves. Fields
 * save on blur or when the editor closes, so a test usually enters a text, waits until the loading
 * overlay is gone and then compares.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { localOverrides } from '@/core/flags/localOverrides';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { DeepLinking } from '@/navigation/deepLinks/DeepLinking';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { deleteOnWeb } from '@test/deleteOnWeb';
import { goBack, navigate, renderApp } from '@test/renderApp';
import { musician, openEditor, potter, type EditorOptions } from '@test/renderEditor';
import { press } from '@test/userActions';
import type { Service } from '../../../service/service';

const plain = 'Price list for shops';
const video = 'How a mug is made';

/**
 * Lists the labels in the order of the strip. Without tabs the list is empty rather than an error,
 * which the header and the collection rely on.
 */
const tabs = () =>
  screen.queryAllByRole('tab').map((tab) => String(tab.props['aria-label'] ?? tab.props.accessibilityLabel));
const isSelected = (name: string) => screen.queryByRole('tab', { name, selected: true }) !== null;
const isBusy = () => screen.queryByTestId('loading-overlay') !== null;

/**
 * Leaves the field focused and returns its blur, so that a test can decide when the text is saved,
 * or close the editor without it.
 */
async function type(placeholder: string, text: string) {
  const field = screen.getByPlaceholderText(placeholder);
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, text);
  return { blur: () => fireEvent(field, 'blur') };
}

/**
 * Waiting for the overlay lets the requests that follow a new URL finish before the test compares.
 * If nothing was started, the wait ends at once.
 */
async function enter(placeholder: string, text: string) {
  await (await type(placeholder, text)).blur();
  await waitFor(() => expect(isBusy()).toBe(false));
}

const MUTATIONS = ['updateLink', 'setLinkModifiers', 'changeLinkType', 'UpdateCorvessaBackendLink'];
/**
 * Lookups are left out, so a test can compare the complete list of writes whatever was read in
 * between.
 */
const mutationsOf = ({ controls }: Service) => controls.sent().filter(({ operation }) => MUTATIONS.includes(operation));

/**
 * The order counts, since the lists are compared with toEqual.
 */
const common = ['Thumbnail', 'Redirect', 'Prioritize', 'Schedule', 'Lock', 'Analytics'];
/** Only these are compared, so that a new tab needs no change here. */
const knownTabs = new Set(['YouTube', 'Music', 'Layout', ...common]);

// The last entry names the selected tab; without it the first is expected. A song without a URL
// needs it, as Thumbnail opens there although Music comes first. For a header both sides of that
// comparison are undefined.
test.each<[string, EditorOptions, string[], selected?: string]>([
  ['a plain link', { title: plain }, common],
  ['a member of a collection', { title: 'Give a workshop', tab: 'SCHEDULED_LINK' }, common, 'Schedule'],
  ['a video', { title: video }, ['YouTube', ...common], 'YouTube'],
  ['a video, opened by its bell', { title: video, tab: 'NOTIFY_SUBSCRIBERS' }, ['YouTube', ...common], 'YouTube'],
  ['a song', { title: 'Window Seat', user: musician }, ['Music', ...common], 'Music'],
  [
    'a song without a URL',
    { title: 'Window Seat', user: musician, seed: (link) => (link.url = '') },
    ['Music', ...common],
    'Thumbnail',
  ],
  ['a link of a later page', { title: 'Figures in clay' }, common],
  ['an archived link', { title: 'Summer market', tab: 'THUMBNAIL' }, ['Analytics']],
  ['a header', { title: 'From the studio' }, []],
  ['a collection', { title: 'Workshops in Lisbon' }, []],
])('the tabs of %s', async (_, options, expected, ...[selected]) => {
  // Layout is a known tab and would join these lists if the flag were on.
  await openEditor({ ...options, flags: { enable_visual_link_previews: false } });
  expect(tabs().filter((tab) => knownTabs.has(tab))).toEqual(expected);
  expect(tabs().find(isSelected)).toBe(selected ?? tabs()[0]);
});

// The three rows are a name that is no tab, a tab that this link doesn't have, and a link without
// any tabs.
test.each([
  ['NONSENSE', plain],
  ['FORM_LINK', plain],
  ['THUMBNAIL', 'Workshops in Lisbon'],
])('a deep link to the tab %s of "%s", which has none, opens the first panel', async (tab, title) => {
  const { stored } = await openEditor({ title });
  // The editor is already open here, so the new tab reaches it through the route's params.
  await act(() => DeepLinking.navigate(`corvessa://links/${stored.id}?initialConfig=${tab}`));
  expect(await screen.findByTestId('config-panel')).toBeOnTheScreen();
  expect(tabs().find(isSelected)).toBe(tabs()[0]);
  // A collection has no strip to look at, so its panel is recognised by the text "Carousel", which
  // must be absent where there are tabs.
  expect(screen.queryAllByText('Carousel')).toHaveLength(tabs().length > 0 ? 0 : 1);
});

test('a tab that comes with a late feature flag opens if it is the first, or was asked for, and nobody has chosen one', async () => {
  // The editor is mounted while the flag changes, and act lets its new render finish before the
  // next check.
  const setFlag = (isOn: boolean) => act(() => localOverrides.setState({ enable_visual_link_previews: isOn }));
  const flags = { enable_visual_link_previews: false };
  await openEditor({ title: plain, flags });
  expect(isSelected('Thumbnail')).toBe(true);
  await setFlag(true);
  // Nobody has pressed a tab yet, so the selection moves to Layout, which now comes first. After
  // the press on Thumbnail below, the same change must leave it alone.
  expect(isSelected('Layout')).toBe(true);
  await setFlag(false);
  await fireEvent.press(screen.getByRole('tab', { name: 'Thumbnail' }));
  await setFlag(true);
  expect(isSelected('Thumbnail')).toBe(true);

  // A fresh editor forgets the choice made above. For a video YouTube stays first, so here Layout
  // opens because it was asked for and not because of its position.
  await screen.unmount();
  await openEditor({ title: video, tab: 'LAYOUT', flags });
  expect(isSelected('YouTube')).toBe(true);
  await setFlag(true);
  expect(isSelected('Layout')).toBe(true);
});

test('a video whose platform isn’t known asks for its URL', async () => {
  await openEditor({ title: 'On local TV', user: musician });
  expect(within(screen.getByTestId('config-panel')).getByText(/^First enter the URL/)).toBeOnTheScreen();
});

test('a failed refresh is reported, and the link stays', async () => {
  const { service, toasts } = await openEditor({ title: plain });
  service.controls.refuse({ operation: 'getLinks' });
  // Calls the handler of the refresh control directly, in place of a pull gesture.
  await act(() => screen.getByTestId('link-editor').props.refreshControl.props.onRefresh());
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  expect(screen.getByDisplayValue(plain)).toBeOnTheScreen();
});

describe('a new URL', () => {
  const page = 'https://example.com/new-page';
  const survey = 'https://maya.typeform.com/to/glazes';
  const youtube = 'https://www.youtube.com/watch?v=new';
  // toMatchObject checks just the properties that are named, so a title is listed here only where
  // a case is about it.
  const update = (url: string, title?: string) => ({
    operation: 'updateLink',
    body: { input: { url, ...(title && { title }) } },
  });
  const thumbnail = { operation: 'setLinkModifiers' };
  const retype = (to: string, linkTypeId?: string) => ({
    operation: 'changeLinkType',
    body: { type: to, ...(linkTypeId && { linkTypeId }) },
  });

  // Each list gives the writes in order: the URL first, then the thumbnail, then the type.
  // toMatchObject also compares the length of an array, so one write too many fails the case.
  test.each<[string, string, string, object[]]>([
    ['brings the page’s title and image', plain, page, [update(page, 'New page'), thumbnail]],
    ['keeps a thumbnail, and a type that fits', video, youtube, [update(youtube)]],
    ['makes a video link', plain, youtube, [update(youtube), thumbnail, retype('YOUTUBE_VIDEO')]],
    ['makes a plain link', video, page, [update(page), retype('CLASSIC')]],
    ['makes a link app', video, survey, [update(survey), retype('EXTENSION', 'typeform')]],
    ['that is empty leaves the type and its settings', video, '', [update('')]],
  ])('%s', async (_, title, url, expected) => {
    const { service, toasts } = await openEditor({ title });
    await enter('Enter URL', url);
    expect(mutationsOf(service)).toMatchObject(expected);
    expect(toasts).toEqual([]);
  });

  test.each([
    ['type', 'GET /link-info/types', video, page],
    ['link app', `GET /insights/v1/${encodeURIComponent(survey)}`, video, survey],
  ])('whose %s can’t be looked up leaves the type and its settings, until it is entered again', async (...row) => {
    const [, operation, title, url] = row;
    const { service, stored, toasts } = await openEditor({ title });
    // The record changes with each save, so the old type and settings have to be copied before the
    // URL is entered.
    const { type: oldType, context } = structuredClone(stored);
    // One refusal for each round of the loop. The third attempt, made by leaving the screen, gets
    // its answer.
    service.controls.refuse({ operation, network: true, times: 2 });
    // The second round enters a URL that is already saved. It must still try the lookup again,
    // which the count of toasts shows by going from 1 to 2.
    for (const count of [1, 2]) {
      await enter('Enter URL', url);
      expect(stored).toMatchObject({ url, type: oldType, context });
      expect(toasts.filter(({ message }) => message?.startsWith('We saved your URL'))).toHaveLength(count);
    }
    // Leaving the screen doesn't blur the field.
    await type('Enter URL', url);
    await goBack();
    await waitFor(() => expect(stored.type).toBe(url === survey ? 'EXTENSION' : 'CLASSIC'));
    // The URL was entered three times but saved once; the later attempts owe nothing but the type.
    expect(mutationsOf(service).map(({ operation: sent }) => sent)).toEqual(['updateLink', 'changeLinkType']);
  });

  test('that the link had before finds its type, settings and title again, without a lookup', async () => {
    const { service, stored } = await openEditor({ title: 'On local TV', user: musician });
    const before = structuredClone(stored);
    const { url } = before;
    // The field is emptied without a blur, so the service never hears of it, and coming back to
    // the old URL leaves nothing to save.
    await type('Enter URL', '');
    await enter('Enter URL', url);
    expect(mutationsOf(service)).toEqual([]);

    await enter('Enter URL', '');
    expect(stored).toEqual({ ...before, url: '' });
    // Reopening the link shows that its former type, settings and title are remembered beyond the
    // life of one editor.
    await goBack();
    await navigate(RootRoutes.EditLinkDetails, { id: stored.id });
    await enter('Enter URL', url);
    expect(stored).toEqual(before);
    expect(service.controls.sent({ operation: 'GET /link-info/types' })).toEqual([]);

    // With this lookup refused, the link holds the new page's URL together with its old type.
    // Going back to the old URL has to end with a matching pair all the same.
    service.controls.refuse({ operation: 'GET /link-info/types', network: true });
    await enter('Enter URL', page);
    await enter('Enter URL', url);
    expect(stored).toMatchObject({ url, type: before.type, context: before.context });
  });

  test('that had no answer when its link was added is looked up when it is entered again', async () => {
    const { service } = await renderApp();
    // The refusal comes while the link is being added, so it is stored without the answer about
    // its type.
    service.controls.refuse({ operation: 'GET /link-info/types', network: true });
    await navigate(RootRoutes.AddNewLink, undefined);
    await fireEvent.changeText(await screen.findByLabelText('URL or App'), youtube);
    await press('Add Link');
    await waitFor(() => expect(isBusy()).toBe(false));
    const added = service.controls.linksOf({ user: potter }).find(({ url }) => url === youtube);
    // If the link wasn't added, the id 0 opens no editor and the wait below fails.
    await navigate(RootRoutes.EditLinkDetails, { id: added?.id ?? 0 });
    await screen.findByTestId('link-editor');
    // The text equals the stored URL, yet the blur has to trigger the lookup that is still owed.
    await enter('Enter URL', youtube);
    expect(added?.type).toBe('YOUTUBE_VIDEO');
  });

  test('of another link app replaces the link app', async () => {
    const { stored } = await openEditor({ title: 'Choose the encore', user: musician });
    await enter('Enter URL', 'https://www.cameo.com/theolind');
    // The type alone wouldn't tell one link app from another; linkTypeId does.
    expect(stored).toMatchObject({ type: 'EXTENSION', context: { linkTypeId: 'cameo' } });
  });

  test('whose page can’t be read keeps the link’s title, and one that was entered meanwhile stays', async () => {
    const { service, stored } = await openEditor({ title: plain });
    service.controls.refuse({ operation: 'GET /link-info/metadata', status: 500 });
    await enter('Enter URL', page);
    expect(mutationsOf(service)).toMatchObject([update(page)]);
    expect(stored.title).toBe(plain);

    service.controls.refuse({ operation: 'GET /link-info/metadata', status: 500 });
    // Holding the lookup keeps the URL's chain of requests open, so that the title can be saved in
    // the middle of it.
    const release = service.controls.hold({ operation: 'GET /link-info/types' });
    const title = await type('Enter title', 'Wholesale');
    // The URL is blurred before the title, so its save starts first and the title's has to get
    // through while the lookup waits.
    await (await type('Enter URL', `${page}/2`)).blur();
    await title.blur();
    await waitFor(() => expect(stored.title).toBe('Wholesale'));
    await act(async () => release());
    await waitFor(() => expect(isBusy()).toBe(false));
    expect(stored).toMatchObject({ title: 'Wholesale', url: `${page}/2` });
  });

  test('switches to the new type’s tab, and to the lock when the link is marked as sensitive', async () => {
    await openEditor({ title: plain });
    await enter('Enter URL', youtube);
    expect(isSelected('YouTube')).toBe(true);
    // An ordinary page comes in between to show that a new URL alone doesn't open the lock.
    await enter('Enter URL', page);
    expect(isSelected('Lock')).toBe(false);
    await enter('Enter URL', 'https://gallery.sensitive.example/new');
    expect(isSelected('Lock')).toBe(true);
  });

  test('that is refused ends there, and stays in its field', async () => {
    const { service, toasts, stored } = await openEditor({ title: plain });
    service.controls.refuse({ operation: 'updateLink', message: 'No' });
    await enter('Enter URL', youtube);
    // This URL would otherwise bring a thumbnail and a new type as well. One write and one toast
    // show that the chain stopped at the refusal.
    expect([mutationsOf(service).length, toasts.length]).toEqual([1, 1]);
    expect(screen.getByPlaceholderText('Enter URL')).toHaveDisplayValue(youtube);
    expect(stored.url).not.toBe(youtube);
  });

  test.each([true, false])('is saved once when the editor closes (blurred first: %s)', async (blurs) => {
    const { service, stored } = await openEditor({ title: video });
    const field = await type('Enter URL', youtube);
    if (blurs) await field.blur();
    // After a blur the save may still be running when the editor closes, and closing must not
    // repeat it. Without a blur, closing is what saves.
    await goBack();
    await waitFor(() => expect([stored.url, isBusy()]).toEqual([youtube, false]));
    expect(mutationsOf(service)).toHaveLength(1);
  });
});

test('an unchanged header isn’t saved, and a response doesn’t replace the text that is being typed', async () => {
  const { service, stored } = await openEditor({ title: 'From the studio' });
  // The blur alone must not cause a write when the text is the same as before.
  await enter('Enter header', 'From the studio');
  expect(mutationsOf(service)).toEqual([]);

  const release = service.controls.hold({ operation: 'updateLink' });
  // This returns although the request is held, so saving a header shows no loading overlay.
  await enter('Enter header', 'From the kiln');
  await type('Enter header', 'From the kiln, still warm');
  await act(async () => release());
  await waitFor(() => expect(stored.title).toBe('From the kiln'));
  expect(screen.getByPlaceholderText('Enter header')).toHaveDisplayValue('From the kiln, still warm');
  // "From the kiln" has 13 characters and ", still warm" adds 12, so the counter follows the typed
  // text and not the saved one.
  expect(screen.getByLabelText('Number of header characters 25')).toBeOnTheScreen();
});

test('a link of the older backend is retitled there, with its settings', async () => {
  const { service, stored } = await openEditor({ title: 'How I pack and send' });
  // The settings are read before the change, to show that the write carries them along with the
  // new title.
  const { data } = stored.context ?? { data: undefined };
  await enter('Enter title', 'Shipping');
  expect(mutationsOf(service)).toMatchObject([
    { operation: 'UpdateCorvessaBackendLink', body: { input: { title: 'Shipping', context: { data } } } },
  ]);
  expect(stored.title).toBe('Shipping');
});

// Both kinds of change lead to the not-found screen, but just the choice is also answered with a
// toast.
test.each([
  ['a text', () => enter('Enter title', 'New'), []],
  ['a choice', () => press(/^Link off to YouTube/, 'radio'), ['This link no longer exists.']],
])('after %s for a link that was deleted on the web, the screen says that it is gone', async (_, change, told) => {
  const { stored, toasts } = await openEditor({ title: video });
  await deleteOnWeb(stored.id);
  await change();
  await screen.findByText('No Link Found');
  expect(screen.queryByTestId('link-editor')).toBeNull();
  expect(toasts.map(({ title }) => title)).toEqual(told);
});

test('an unknown link says so, and is reported once', async () => {
  await renderApp();
  // The spy is in place before the navigation, since the report is made as soon as the link turns
  // out to be unknown.
  const report = jest.spyOn(CrashReporting, 'captureError');
  await navigate(RootRoutes.EditLinkDetails, { id: 'none' });
  await screen.findByText('No Link Found');
  // Comparing the whole list of calls proves that there was exactly one. The id "none" isn't a
  // number and is reported as -1.
  expect(report.mock.calls).toEqual([[expect.any(Error), expect.objectContaining({ linkId: -1 })]]);
});
