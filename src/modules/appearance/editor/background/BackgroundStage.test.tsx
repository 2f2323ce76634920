/*
 * Runs the background page inside the whole app against a simulated service, and compares what the
 * page shows with the account updates that were sent and the events that were tracked. `openStage`
 * starts each test and returns handles on that service. Many tests hold an update or an upload,
 * make another choice meanwhile and then release it, which fixes the order of requests that
 * overlap. Because a store or a toast changes some time after the release, those checks wait.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { Media } from '@/services/media/Media';
import { choosePicture, upload } from '@test/choosePicture';
import { potter } from '@test/creators';
import { navigate, renderApp } from '@test/renderApp';
import { selectedAccount } from '@test/switchAccount';
import { trackedEvents } from '@test/trackedEvents';
import { enter, press } from '@test/userActions';
import { AppearanceStore } from '../../shared/useAppearanceStore';
import { openEditor, selectTab } from '../AppearanceEditorStore';

/**
 * Has to come first in a test: it renders the app, opens the editor on its Background tab and
 * builds the handles for the selected account.
 */
async function openStage(keepsTheme = false) {
  const { service, toasts } = await renderApp({
    user: potter,
    flags: { feature_complementary_custom_theme_properties: keepsTheme },
  });
  await navigate(HomeTabRoutes.Profile, undefined);
  await act(() => openEditor('Background'));
  // The tiles appear once their options have loaded. After this wait the tests can look for them
  // directly.
  await screen.findByRole('radio', { name: 'Flat color' });
  const { controls } = service;
  // Read after the app has rendered, since the path has the id of the account that is selected by
  // then.
  const update = `PUT /rest/account/${selectedAccount()?.id}`;
  return {
    controls,
    toasts,
    refuseUpdate: (status = 422, times = 1) => controls.refuse({ operation: update, status, times }),
    holdUpdate: () => controls.hold({ operation: update }),
    loseUpdate: () => controls.loseResponse({ operation: update }),
    // The bodies in the order they were sent. Refused updates are included, so a colour that is
    // sent again counts twice.
    writes: () => controls.sent({ operation: update }).map(({ body }) => body),
    events: (eventType: string) =>
      trackedEvents(service).filter((event) => 'eventType' in event && event.eventType === eventType),
  };
}

const style = (name: string) => screen.getByRole('radio', { name });
const color = () => screen.getByLabelText('Color');
const openPicker = () => press('Color: Select colour');
/**
 * Moves the hue by one step, about 7 degrees going by the colours expected below: '#00AA00'
 * becomes '#00AA14'.
 */
const changeHue = () =>
  fireEvent(screen.getByLabelText('Hue'), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });

/**
 * Leaves the field in the middle of an edit, so nothing is saved yet, whereas `enterColor`
 * completes the entry.
 */
async function type(text: string) {
  await fireEvent(color(), 'focus');
  await fireEvent.changeText(color(), text);
}
const enterColor = (text: string) => enter('Color', text);

test('the colour field saves a valid colour that is new, and keeps a refused one', async () => {
  const { toasts, refuseUpdate, writes, events } = await openStage();
  await enterColor('#12345G');
  expect(screen.getByText('Value must be a valid HEX color: eg. #000000')).toBeOnTheScreen();
  // Valid without its hash and in lower case: the field shows it, and the update sends it, as
  // '#FF0000'.
  await enterColor('ff0000');
  await waitFor(() => expect(color()).toHaveDisplayValue('#FF0000'));
  expect(screen.queryByText('Value must be a valid HEX color: eg. #000000')).toBeNull();
  // The same colour once the space and the case are evened out, so it adds no update to the two
  // expected below.
  await enterColor(' #ff0000');
  await waitFor(() => expect(color()).toHaveDisplayValue('#FF0000'));

  refuseUpdate();
  await enterColor('#0F0');
  expect(await screen.findByText('Your changes haven’t been saved.')).toBeOnTheScreen();
  // The refused text stays in the field for another try instead of giving way to the stored
  // '#FF0000'.
  expect(color()).toHaveDisplayValue('#0F0');
  expect(toasts).toMatchObject([{ type: 'error' }]);
  expect(writes()).toMatchObject([
    { account: { background_color: '#FF0000' } },
    { account: { background_color: '#0F0' } },
  ]);
  // The list must match in length too, so this also proves that the refused '#0F0' wasn't tracked.
  // This event has the colour without its hash, the next one with it.
  await waitFor(() =>
    expect(events('ProfileThemeCustomised')).toMatchObject([
      { elementTypeCutomised: 'Background Color', elementValuePicked: 'FF0000' },
    ]),
  );
  expect(events('AppearanceUpdatedMobile')).toMatchObject([{ appearanceAttributeSecondary: '#FF0000' }]);
});

test('the picker opens on the stored colour instead of an unfinished one, and only its button saves', async () => {
  const { writes, events } = await openStage();
  const stored = AppearanceStore.getState().state.backgroundColor;
  await type('#FF00');
  // The field holds '#FF00' now. Saving without touching the picker writes the stored colour,
  // which shows where the picker started.
  await openPicker();
  await press('Save');
  await openPicker();
  await changeHue();
  // Leaves without saving, so the changed hue is dropped. Of the three visits to the picker, the
  // two that end with its button make the two updates below.
  await press('Back');
  await openPicker();
  await changeHue();
  await press('Save');

  await waitFor(() => expect(color()).not.toHaveDisplayValue(stored));
  // The first save sends the stored colour although it is no change. The second can be any full
  // colour in capitals except the stored one.
  const colors = [stored, expect.stringMatching(/^#[\dA-F]{6}$/)];
  expect(writes()).toMatchObject(colors.map((background_color) => ({ account: { background_color } })));
  await waitFor(() =>
    expect(events('AppearanceUpdatedMobile')).toMatchObject(
      colors.map((appearanceAttributeSecondary) => ({ appearanceAttributeSecondary })),
    ),
  );
  // A colour from the picker is tracked as an update alone, whereas one from the text field gives
  // both events.
  expect(events('ProfileThemeCustomised')).toEqual([]);
});

test('the colour that was entered last wins, and an unfinished one isn’t lost without a word', async () => {
  const { toasts, holdUpdate, writes } = await openStage();
  // Keeps the first update waiting while two more colours are chosen.
  const release = holdUpdate();
  await enterColor('#AA0000');
  await enterColor('#00AA00');
  await openPicker();
  await changeHue();
  await press('Save');
  // The step starts from '#00AA00', which isn't stored yet, so the picker builds on the latest
  // entry. The field shows the result before any of the saves has finished.
  expect(color()).toHaveDisplayValue('#00AA14');
  release();
  await waitFor(() => expect(AppearanceStore.getState().state.backgroundColor).toBe('#00AA14'));
  // No colour is skipped: all three are sent, in the order they were entered, so the last one is
  // what stays stored.
  expect(writes()).toMatchObject(
    ['#AA0000', '#00AA00', '#00AA14'].map((background_color) => ({ account: { background_color } })),
  );

  // An unfinished colour causes no message while its field is still there. Leaving the tab is what
  // brings the message up.
  await type('#12');
  expect(toasts).toEqual([]);
  await act(() => selectTab('Fonts'));
  expect(toasts).toMatchObject([{ message: 'Value must be a valid HEX color: eg. #000000' }]);
});

test('a colour whose save fails once its field is gone is sent again, and reported as lost if that fails too', async () => {
  const { toasts, refuseUpdate, holdUpdate, writes } = await openStage();
  // Leaves the tab while the update is held, so the failure arrives after the field has gone.
  // `failures` says how many sends are refused: after 1 the second send succeeds, after 2 it fails
  // as well.
  async function enterAndLeave(text: string, failures: number) {
    const release = holdUpdate();
    refuseUpdate(503, failures);
    await enterColor(text);
    await act(() => selectTab('Fonts'));
    release();
  }
  await enterAndLeave('#AA5500', 1);
  await waitFor(() => expect(AppearanceStore.getState().state.backgroundColor).toBe('#AA5500'));
  // The second send succeeded, so the creator hears nothing of the first failure.
  expect(toasts).toEqual([]);

  await act(() => selectTab('Background'));
  await enterAndLeave('#00AA00', 2);
  await waitFor(() => expect(toasts).toMatchObject([{ title: 'Your changes haven’t been saved.' }]));
  // Two colours, each sent twice.
  expect(writes()).toHaveLength(4);
});

test('a colour that is sent again gives way to the colour and the theme that were chosen after it', async () => {
  const { toasts, refuseUpdate, holdUpdate, writes } = await openStage();
  const stored = () => AppearanceStore.getState().state.backgroundColor;
  // Lets '#AA5500' fail after `choose` has made a later choice, which must then be the one that
  // stays.
  async function failDuring(choose: () => Promise<unknown>) {
    const release = holdUpdate();
    refuseUpdate(503);
    await enterColor('#AA5500');
    await choose();
    release();
  }
  await failDuring(async () => {
    await openPicker();
    await changeHue();
    await press('Save');
  });
  // One hue step from '#AA5500'. Green rises from 85 to 105, hex 69, so the picker started from
  // the colour that was still being saved.
  await waitFor(() => expect(stored()).toBe('#AA6900'));

  await failDuring(async () => {
    await act(() => selectTab('Themes'));
    await press('Iris', 'radio');
  });
  // The background colour that is stored once the Iris theme is chosen.
  await waitFor(() => expect(stored()).toBe('#502274'));
  // Two rounds with two updates each: the refused colour and the choice made after it. Sending
  // '#AA5500' again would make the count higher.
  expect(writes()).toHaveLength(4);
  await waitFor(() => expect(toasts).toHaveLength(2));
});

test('a colour isn’t lost without a word if the one before it turns out to be stored', async () => {
  const { controls, toasts, refuseUpdate, holdUpdate, loseUpdate, writes } = await openStage();
  // The first update is held and its response is then lost: '#AA5500' reaches the account, but no
  // answer says so.
  const release = holdUpdate();
  loseUpdate();
  await enterColor('#AA5500');
  // The first update must be under way before the refusal is set up, or the refusal could hit that
  // one instead of the second.
  await waitFor(() => expect(writes()).toHaveLength(1));
  refuseUpdate(503);
  controls.refuse({ operation: 'AppearanceSettings', status: 503, times: 2 });
  await enterColor('#00AA00');
  await act(() => selectTab('Fonts'));
  release();
  // '#00AA00' was refused, so the store ends on the colour before it, and the toast tells the
  // creator that the newer one is gone.
  await waitFor(() => expect(AppearanceStore.getState().state.backgroundColor).toBe('#AA5500'));
  await waitFor(() => expect(toasts).toMatchObject([{ title: 'Your changes haven’t been saved.' }]));
});

test('a colour that is sent again doesn’t call off the picture that was chosen after it', async () => {
  const { controls, refuseUpdate, holdUpdate, writes } = await openStage();
  const releaseUpdate = holdUpdate();
  refuseUpdate(503);
  await enterColor('#AA5500');
  const releaseUpload = controls.hold(upload);
  await press('Image', 'radio');
  await choosePicture('slow.jpeg');
  await act(() => selectTab('Fonts'));
  releaseUpdate();
  // The second update is '#AA5500' being sent again. It has to happen while the upload is still
  // held, or the test wouldn't show that the two can overlap.
  await waitFor(() => expect(writes()).toHaveLength(2));
  releaseUpload();
  await waitFor(() => expect(AppearanceStore.getState().state.backgroundImage).toMatch(/slow\.jpeg$/));
});

test('the stored colour can be entered again while another one is being saved', async () => {
  const { holdUpdate, writes } = await openStage();
  const stored = AppearanceStore.getState().state.backgroundColor;
  const release = holdUpdate();
  await enterColor('#AA5500');
  // Equal to what is stored, but different from '#AA5500', which is on its way. It has to be sent,
  // or the account would end up with '#AA5500'.
  await enterColor(stored);
  release();
  await waitFor(() => expect(writes()).toHaveLength(2));
  await waitFor(() => expect(AppearanceStore.getState().state.backgroundColor).toBe(stored));
});

test.each([
  ['becomes the theme of the creator’s own', false, { colourway: 'custom' }],
  ['leaves the theme alone, whose own background has no colour field', true, {}],
])('a style %s', async (_, keepsTheme, theme) => {
  const { writes, events } = await openStage(keepsTheme);
  // The flag hides the colour field for the theme's own background, which is the style at this
  // point. Choosing a gradient brings the field in, as checked further down.
  expect(screen.queryByLabelText('Color') === null).toBe(keepsTheme);
  await fireEvent.press(style('Gradient'));
  await waitFor(() => expect(style('Gradient')).toBeChecked());
  await fireEvent.press(style('Gradient Down'));
  await waitFor(() => expect(AppearanceStore.getState().state.background).toBe('colordown'));
  // 'Gradient' is the style's tile and 'Gradient Down' is a direction. The tile stays checked for
  // both directions.
  expect(style('Gradient')).toBeChecked();
  expect(style('Gradient Down')).toBeChecked();
  expect(color()).toBeOnTheScreen();
  // An exact comparison, so no other field may be sent. The colourway goes along with the first
  // change at most, never with the direction.
  expect(writes()).toEqual([
    { account: { ...theme, background_style: 'colorup' } },
    { account: { background_style: 'colordown' } },
  ]);
  // Just the style is tracked here; the change of direction adds no event of this type.
  await waitFor(() =>
    expect(events('ProfileThemeCustomised')).toMatchObject([
      { elementTypeCutomised: 'Background Style', elementValuePicked: 'Gradient' },
    ]),
  );
});

test('an uploaded picture becomes the background, and a cancelled picker brings it back', async () => {
  const { writes, events } = await openStage();
  const url = 'https://pictures.test/kiln.jpeg';
  const pick = jest.spyOn(Media, 'pickImage').mockResolvedValue({ result: 'cancelled' });
  const pickImage = async () => fireEvent.press(await screen.findByText('Choose from Library'));
  await fireEvent.press(style('Image'));
  await pickImage();
  // No picture has been uploaded yet, so cancelling has nothing to bring back and sends nothing.
  expect(writes()).toEqual([]);

  pick.mockResolvedValueOnce({ result: 'success', url });
  await pickImage();
  await waitFor(() => expect(AppearanceStore.getState().state.backgroundImage).toBe(url));
  // The success was mocked for one call, so this one is cancelled again. Now a picture is stored,
  // and cancelling saves it a second time with the same fields.
  await pickImage();
  await waitFor(() => expect(writes()).toHaveLength(2));
  const account = { colourway: 'custom', background_style: 'custom', background_image: url, luminance: 'dark' };
  expect(writes()).toMatchObject([{ account }, { account }]);
  // One event for two updates: it is tracked when the cancelled picker has saved the stored
  // picture.
  await waitFor(() =>
    expect(events('ProfileThemeCustomised')).toMatchObject([
      { elementTypeCutomised: 'Background Style', elementValuePicked: 'Image' },
    ]),
  );
});

test.each([
  ['a style', () => press('Gradient', 'radio'), { background_style: 'colorup' }],
  ['a colour', () => enterColor('#AA0000'), { background_color: '#AA0000' }],
])('a picture gives way to %s that was chosen during its upload', async (_, choose, account) => {
  const { controls, writes } = await openStage();
  const release = controls.hold(upload);
  await press('Image', 'radio');
  await choosePicture('slow.jpeg');
  await waitFor(() => expect(style('Image')).toBeBusy());
  await choose();
  // The later choice calls the upload off at once: the tile stops being busy before the upload is
  // released.
  await waitFor(() => expect(style('Image')).not.toBeBusy());
  release();
  // An update that must not happen can't be waited for, so this gives the released upload 300 ms
  // to cause one.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(writes()).toMatchObject([{ account }]);
});

test('a picture brings its colours along, except for those that were chosen during its upload', async () => {
  const { controls, writes } = await openStage();
  const release = controls.hold(upload);
  await press('Image', 'radio');
  await choosePicture('slow.jpeg');
  await act(() => selectTab('Buttons'));
  // On the Buttons tab the same label belongs to the button's colour, so this sets `button_color`.
  await enterColor('#AA0000');
  release();
  await waitFor(() => expect(writes()).toHaveLength(2));
  const fields = { background_style: 'custom', shadow_color: expect.any(String) };
  expect(writes()[1]).toEqual({ account: expect.objectContaining(fields) });
  // The picture still sends its other colours, such as the shadow's, but leaves out the one that
  // was chosen while it was uploading.
  expect(writes()[1]).not.toHaveProperty('account.button_color');
});

test('a cancelled picker doesn’t call off the picture that is still being uploaded', async () => {
  const { controls, writes } = await openStage();
  // Cancelling saves a picture only if one is stored, so the test needs one before it opens the
  // picker.
  await act(() => AppearanceStore.getState().update({ backgroundImage: 'https://pictures.test/kiln.jpeg' }));
  const release = controls.hold(upload);
  await press('Image', 'radio');
  await choosePicture('slow.jpeg');
  jest.spyOn(Media, 'pickImage').mockResolvedValueOnce({ result: 'cancelled' });
  await press('Image', 'radio');
  await fireEvent.press(await screen.findByText('Choose from Library'));
  await waitFor(() => expect(writes()).toHaveLength(1));
  release();
  // The upload that was started earlier still wins over the picture the cancelled picker went back
  // to.
  await waitFor(() => expect(AppearanceStore.getState().state.backgroundImage).toMatch(/slow\.jpeg$/));
});
