/*
 * Runs the link app settings in the whole editor, against a service that the tests control. A test
 * opens a link by its title, acts as the user would, and then compares what is stored, what was
 * sent and what the panel shows. By holding, refusing and releasing requests it fixes the order in
 * which saves and answers meet, which is what most of the cases are about.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { getDocumentAsync } from 'expo-document-picker';
import { LinkConfig } from '@/modules/links/shared/constants';
import { LinkAppSettingsStore } from '@/modules/links/shared/linkApps/LinkAppSettingsStore';
import { installFormRequests } from '@test/formRequests';
import { reconnect } from '@test/reconnect';
import { goBack } from '@test/renderApp';
import { musician, openEditor, type EditorOptions, type StoredLink } from '@test/renderEditor';
import { returnToApp } from '@test/returnToApp';
import { enter, press } from '@test/userActions';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));

const open = (title: string, options?: Partial<EditorOptions>) =>
  openEditor({ title, user: musician, tab: LinkConfig.extension, ...options });
/**
 * Changes the stored link in place, so it serves as a seed and also, later in a test, as a change
 * from elsewhere. Without a context the fields go into a new object and are lost.
 */
const withContext = (fields: object) => (link: StoredLink) => Object.assign(link.context ?? {}, fields);
/**
 * `data` is a JSON string, and the items of a list are a JSON string within it. That is why `days`
 * is parsed a second time below.
 */
const dataOf = ({ context }: StoredLink) => JSON.parse(String(context?.data));
/**
 * Looks the panel up at each call, since it may have been mounted anew.
 */
const panel = () => within(screen.getByTestId('config-panel'));
const toggle = async (label: string | RegExp, value: boolean) =>
  fireEvent(await screen.findByLabelText(label), 'valueChange', value);
const save = { operation: 'setExtensionLinkContext' };

beforeAll(installFormRequests);
// The store outlives a test, so a definition that one test adds would otherwise be found by the
// next.
beforeEach(() => LinkAppSettingsStore.getState().setAllSettings(new Map()));

test('a member of a collection gets its definition, also after a failure', async () => {
  const request = { operation: 'GET /link-types/document/settings.json' };
  // The list requests it too.
  const { service } = await open('Technical rider', {
    // Enough refusals to outlast the attempts that are made before the button shows.
    prepare: ({ controls }) => controls.refuse({ ...request, times: 10 }),
  });
  const tryAgain = await panel().findByRole('button', { name: /try again/i });
  // The number of attempts isn't fixed here, so the end of the test compares with this count.
  const failed = service.controls.sent(request).length;
  service.controls.clearFaults();
  await fireEvent.press(tryAgain);
  expect(await panel().findByText('Stage plan.pdf')).toBeOnTheScreen();
  // One press makes exactly one more request.
  expect(service.controls.sent(request)).toHaveLength(failed + 1);
  expect(service.controls.sent(save)).toEqual([]);
});

test('a definition with an input that the app lacks shows the placeholder', async () => {
  await open('Win the test pressing');
  expect(await panel().findByText('Access additional link options on web')).toBeOnTheScreen();
});

test('a link app without values gets its defaults when the panel opens', async () => {
  // Null counts as not set, so the default of `hasUrl` has to replace it.
  const { service, stored } = await open('Choose the encore', { seed: withContext({ hasUrl: null }) });
  await waitFor(() => expect(stored.context).toMatchObject({ embedOption: 'LINK_OFF', isValid: true, hasUrl: true }));
  // The defaults go out together, in a single save.
  expect(service.controls.sent(save)).toHaveLength(1);
});

test('choosing a default that was only shown saves it, and values without a field are kept', async () => {
  const { stored } = await open('The listeners’ corner', { seed: withContext({ data: '{"old":1}' }) });
  // The option is checked already, but as a default of a choice it isn't among the form's initial
  // values. Pressing it is therefore a change.
  await fireEvent.press(await panel().findByRole('radio', { name: /^The newest/, checked: true }));
  // `old` belongs to no field and survives because a save only replaces the values it names.
  await waitFor(() => expect(dataOf(stored)).toEqual({ old: 1, sort: 'new', embedOption: 'EMBED_EVERYTHING' }));
});

test('an invalid field says so and holds back its form until it is mended', async () => {
  const { service, stored } = await open('All tour dates');
  await toggle(/^I am this artist/, false);
  // One character is too short. The second alert comes from another field, which is required and
  // empty.
  await enter('Name on Bandsintown', 'T');
  expect(
    panel()
      .getAllByRole('alert')
      .map(({ children }) => children),
  ).toEqual([['Minimum length is 2'], ['Required']]);

  await toggle(/^I am this artist/, true);
  // Types without leaving the field, so the value is valid but not yet due to be saved.
  await fireEvent.changeText(screen.getByLabelText('Name on Bandsintown'), 'Theo');
  expect(panel().queryByRole('alert')).toBeNull();
  expect(service.controls.sent(save)).toEqual([]);

  // Leaving the editor saves what was typed and not yet left.
  await goBack();
  await waitFor(() => expect(dataOf(stored)).toEqual({ artist: 'Theo', count: 5, isOwnArtist: true }));
});

test('changes in two forms build on each other before the first is answered', async () => {
  const { service, stored } = await open('The listeners’ corner');
  // Keeps the first save unanswered while the second choice is made.
  service.controls.hold(save);
  await fireEvent.press(await panel().findByRole('radio', { name: /^The best/ }));
  await fireEvent.press(panel().getByRole('radio', { name: /^Link off/ }));
  // The second choice shows in the panel although no save has been answered.
  await waitFor(() => expect(panel().queryByText('Posts to show')).toBeNull());
  await act(async () => service.controls.release());
  // Both values are stored: the second save didn't start from the state before the first.
  await waitFor(() => expect(dataOf(stored)).toEqual({ sort: 'top', embedOption: 'LINK_OFF' }));
});

test('a refused change is not carried along by those that wait behind it, in its form or in another', async () => {
  const { service, stored, toasts } = await open('Technical rider');
  await panel().findByText('Stage plan.pdf');
  service.controls.hold(save);
  // Meets the first of the held saves, which is the switch. The deleted file and the two choices
  // come after it.
  service.controls.refuse({ ...save, message: 'Not today' });
  await toggle('Visitors may download it', false);
  await press('Delete File Stage plan.pdf');
  await press('Delete File');
  // The embed option has a form of its own, so these two changes wait behind a failure in another
  // form.
  await fireEvent.press(await panel().findByRole('radio', { name: /^Open the document/ }));
  await fireEvent.press(panel().getByRole('radio', { name: /^Show the first page/ }));
  await act(async () => service.controls.release());

  // Four changes, four requests: the refused one isn't repeated.
  await waitFor(() => expect(service.controls.sent(save)).toHaveLength(4));
  // `allowDownload` is still true, so none of the three later saves brought the refused value with
  // it.
  await waitFor(() =>
    expect(dataOf(stored)).toEqual({ file: '', allowDownload: true, embedOption: 'EMBED_EVERYTHING' }),
  );
  // The switch returns to what is stored instead of showing the refused value.
  expect(await panel().findByLabelText('Visitors may download it')).toBeChecked();
  expect(toasts).toHaveLength(1);
});

// The last column counts the saves up to the reconnection: two texts, plus a repeat if there was
// no answer. A refusal is an answer, so it isn't repeated.
test.each([
  ['got no answer', { status: 503 }, 3],
  ['was refused', { message: 'Not today' }, 2],
])(
  'a text whose save %s while the next one was being saved stays, without taking that one along',
  async (_, fault, sent) => {
    const { service, stored } = await open('How the record was made');
    service.controls.hold(save);
    service.controls.refuse({ ...save, ...fault });
    await enter('A few words on top', 'Ten songs');
    await enter('What you want to say', 'Recorded at night');
    await act(async () => service.controls.release());
    // The second text is stored while the headline still has its old value.
    await waitFor(() =>
      expect(dataOf(stored)).toMatchObject({ headline: 'Nine songs, one attic', text: 'Recorded at night' }),
    );
    // Unlike a refused switch, a typed text stays in its field with a message, so that the user's
    // words aren't lost.
    expect(await panel().findByText('Your changes haven’t been saved.')).toBeOnTheScreen();
    expect(panel().getByLabelText('A few words on top')).toHaveDisplayValue('Ten songs');
    await reconnect();
    // Leaves time for a repeat that shouldn't happen, which no visible change would announce.
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
    expect(service.controls.sent(save)).toHaveLength(sent);
    // Entering the same text again saves it, also after a refusal, where nothing else would.
    await enter('A few words on top', 'Ten songs');
    await waitFor(() => expect(dataOf(stored)).toMatchObject({ headline: 'Ten songs', text: 'Recorded at night' }));
  },
);

test('what failed after its panel had closed is not sent over what was entered since', async () => {
  const { service, stored, toasts } = await open('How the record was made');
  // The first save stays open until its panel has closed and a newer text has been entered.
  service.controls.hold(save);
  service.controls.refuse({ ...save, status: 503 });
  await enter('A few words on top', 'Ten songs');
  // Changing tabs unmounts the panel, and coming back mounts a new one with a new form.
  await press('Layout', 'tab');
  await press(/^(Text|Settings)$/, 'tab');
  await enter('A few words on top', 'Eleven songs');
  await act(async () => service.controls.release());
  await waitFor(() => expect(service.controls.sent(save)).toHaveLength(2));
  // Gives a wrong repeat the time to show up in the count.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  // Two saves are the failed one and the newer one. A third would put "Ten songs" over "Eleven
  // songs".
  expect([dataOf(stored).headline, service.controls.sent(save).length]).toEqual(['Eleven songs', 2]);
  // The closed form can't show a message any more, so a toast reports the failure.
  expect(toasts).toHaveLength(1);
});

test('a row whose save got no answer stays, is marked and is sent again', async () => {
  // Starts without any days, so the added row is the only one.
  const { service, stored } = await open('Visit the studio', { seed: withContext({ data: '{}' }) });
  service.controls.refuse({ ...save, status: 503 });
  await press('Add a day');
  await enter('One day or several', 'Monday');
  await enter('From and until', '9 to 5');
  await press('Save');
  expect(await panel().findByText('Your changes haven’t been saved.')).toBeOnTheScreen();
  // The row stays visible although the service doesn't have it yet.
  expect(panel().getByText('Monday, 9 to 5')).toBeOnTheScreen();
  await reconnect();
  await waitFor(() => expect(JSON.parse(dataOf(stored).days)).toMatchObject([{ day: 'Monday', hours: '9 to 5' }]));
  // The mark goes only once the repeated save has succeeded.
  await waitFor(() => expect(panel().queryByText('Your changes haven’t been saved.')).toBeNull());
});

test('deleting a file needs a confirmation, and a required one leaves the link invalid and says so', async () => {
  const { service, stored } = await open('Technical rider');
  await press('Delete File Stage plan.pdf');
  await screen.findByText('Delete this file?');
  // Going back closes the confirmation without deleting, so nothing may be sent.
  await goBack();
  expect(service.controls.sent(save)).toEqual([]);

  await press('Delete File Stage plan.pdf');
  await press('Delete File');
  // An empty required file is saved all the same, unlike a text that is too short. The link is
  // then marked as invalid.
  await waitFor(() => expect([dataOf(stored).file, stored.context?.isValid]).toEqual(['', false]));
  expect(panel().getByRole('button', { name: 'Add File' })).toBeOnTheScreen();
  expect(panel().getByRole('alert')).toHaveTextContent('Required');
});

test('of two equal list items only the chosen one changes', async () => {
  // The three items are equal, so only their position tells them apart. `note` has no field and
  // must be kept.
  const item = { day: 'Monday', hours: '9 to 5', note: 'not shown', isActive: true };
  const seed = withContext({ data: JSON.stringify({ days: JSON.stringify([item, item, item]) }) });
  const { stored } = await open('Visit the studio', { seed });
  await toggle('Display item 3', false);
  // Index 1 is the second item, between two that look the same.
  await fireEvent.press(screen.getAllByRole('button', { name: /^Edit item/ })[1]!);
  // The day is required, so the first "Save" only shows the alert and the item stays open.
  await enter('One day or several', '');
  await press('Save');
  expect(screen.getByRole('alert')).toHaveTextContent('Required');
  await enter('One day or several', 'Tuesday');
  await press('Save');
  // Saving through the item's form also fills in the default of `admission`. The third item was
  // only switched off in the list, so it gets no default.
  await waitFor(() =>
    expect(JSON.parse(dataOf(stored).days)).toEqual([
      item,
      { ...item, day: 'Tuesday', admission: 'anyone' },
      { ...item, isActive: false },
    ]),
  );
});

test('an item can’t be saved before its upload has ended, and keeps its text behind a confirmation', async () => {
  const fields = [
    { id: 'name', inputType: 'text', label: 'Name' },
    { id: 'plan', inputType: 'file' },
  ];
  // Replaces the definition of this link type by one whose items have a file, before the editor
  // opens and looks it up.
  const definition = { elements: [{ id: 'days', inputType: 'array', array_elements: fields }] };
  LinkAppSettingsStore.getState().addNewSettings(new Map([['opening-hours', definition]]));
  const assets = [{ uri: 'http://127.0.0.1:4300/ip', name: 'plan.pdf', lastModified: 0 }];
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets });
  const { service, stored } = await open('Visit the studio', { seed: withContext({ data: '{}' }) });

  await press('Add item');
  await enter('Name', 'Attic');
  // Keeps the upload running while "Save" is pressed.
  service.controls.hold({ operation: 'POST /storage/forms' });
  await press('Add File');
  // This press must have no effect. Had it closed the item, the file's delete button below
  // wouldn't be found.
  await press('Save');
  await act(async () => service.controls.release());
  // Opens the confirmation over the item and cancels it. The name that was typed before must still
  // be there.
  await press('Delete File plan.pdf');
  await press('Cancel');
  await press('Save');
  // The stored file name has something before `_plan.pdf` that differs from run to run.
  const item = { name: 'Attic', plan: expect.stringMatching(/_plan\.pdf$/), isActive: true };
  await waitFor(() => expect(JSON.parse(dataOf(stored).days)).toEqual([item]));
});

/**
 * Matches an uploaded file by the end of its stored name.
 */
const pdf = (name: string) => expect.stringMatching(new RegExp(`_${name}\\.pdf$`));

// With a list, the slow file joins the quick one, and the old file that was deleted meanwhile
// doesn't return. With a single file, the quick one is the newer choice and stays.
test.each([
  ['is added to the files that its list has by then', true, [pdf('quick'), pdf('slow')]],
  ['gives way to a single file that was added since', false, pdf('quick')],
])('an upload that ends after its panel was reopened %s', async (_, multiple, expected) => {
  const files = { id: 'files', inputType: 'file', multiple, validation: { max: 5 } };
  LinkAppSettingsStore.getState().addNewSettings(new Map([['opening-hours', { elements: [files] }]]));
  // A field for several files holds an array, one for a single file holds a string.
  const data = JSON.stringify({ files: multiple ? ['http://127.0.0.1:4300/1_old.pdf'] : '' });
  const { service, stored } = await open('Visit the studio', { seed: withContext({ data }) });
  const upload = { operation: 'POST /storage/forms' };
  const add = async (name: string) => {
    const assets = [{ uri: 'http://127.0.0.1:4300/ip', name, lastModified: 0 }];
    jest.mocked(getDocumentAsync).mockResolvedValueOnce({ canceled: false, assets });
    await press('Add File');
  };
  service.controls.hold(upload);
  await add('slow.pdf');
  // The slow upload has to be under way before the panel closes, or there would be nothing left to
  // end later.
  await waitFor(() => expect(service.controls.sent(upload)).toHaveLength(1));
  // Closes the form that started the upload, so its result can't go through that form.
  await press('Layout', 'tab');
  await press('Settings', 'tab');
  if (multiple) {
    await press('Delete File old.pdf');
    await press('Delete File');
  }
  await add('quick.pdf');
  // The quick file has to be in place first, since the test is about what the slow one finds when
  // it ends.
  await panel().findByText('quick.pdf');
  await act(async () => service.controls.release());
  // In the single case nothing visible changes, so there is only time to wait for.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(dataOf(stored).files).toEqual(expected);
});

test('an item that is removed on the web while it is edited is added again by "Save"', async () => {
  const days = JSON.stringify([{ day: 'Monday', hours: '9 to 5', isActive: true }]);
  const { stored } = await open('Visit the studio', { seed: withContext({ data: JSON.stringify({ days }) }) });
  await press(/^Edit item/);
  // Changes the stored link directly, as an edit on the web would, while the item is open in the
  // app.
  withContext({ data: '{}' })(stored);
  await returnToApp();
  // The open item may hide the list from queries, so hidden elements are included. Without this
  // wait "Save" could run before the app knows of the removal.
  await waitFor(() => expect(screen.queryByText('Monday, 9 to 5', { includeHiddenElements: true })).toBeNull());
  await enter('From and until', '9 to 6');
  await press('Save');
  // The day wasn't typed again, so the whole item is added and not just the changed hours.
  await waitFor(() => expect(JSON.parse(dataOf(stored).days)).toMatchObject([{ day: 'Monday', hours: '9 to 6' }]));
});

describe('the text link app', () => {
  // This app's text is saved by another operation than the settings above.
  const write = { operation: 'UpdateCorvessaBackendLink' };

  test('counts a save whose response was lost as saved', async () => {
    const { service, toasts } = await open('A word from the road');
    // The service handles the write, but the app never hears of it.
    service.controls.loseResponse(write);
    await enter('What you want to say', 'First');
    await enter('What you want to say', 'Second');
    // The second text makes one more write, so the lost response neither blocks it nor causes an
    // extra one.
    await waitFor(() => expect(service.controls.sent(write)).toHaveLength(2));
    expect(toasts).toEqual([]);
  });

  test('shows the new text when it is reopened before the response', async () => {
    const { service } = await open('A word from the road');
    // With the response held, the text can only come from what the app itself remembers.
    service.controls.hold(write);
    await enter('What you want to say', 'On its way');
    await fireEvent.press(screen.getByText('Layout'));
    await fireEvent.press(screen.getByText('Note'));
    expect(await panel().findByDisplayValue('On its way')).toBeOnTheScreen();
    // Lets the write end, so that no request is left open after the test.
    await act(async () => service.controls.release());
  });

  test('says that it can’t be saved without its key in the older backend', async () => {
    // Without this key the write can't be made. The user gets an error and keeps the text.
    const { toasts } = await open('A word from the road', { seed: (link) => (link.corvessaBackendForeignKey = null) });
    await enter('What you want to say', 'Unsaved');
    await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
    expect(panel().getByDisplayValue('Unsaved')).toBeOnTheScreen();
  });
});
