/*
 * Checks how the Profile tab of the appearance editor saves its texts, image style, picture and
 * logo switch, using a service that can hold or refuse chosen requests. A test usually sets up
 * such an answer first, then acts as the user does, and finally compares the requests, toasts and
 * tracked events with the expected lists. Those lists are compared in full length, so an extra
 * request or toast fails the test as well as a lacking one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { choosePicture, upload } from '@test/choosePicture';
import { openStage } from '@test/openStage';
import type { AppOptions } from '@test/renderApp';
import { selectedAccount } from '@test/switchAccount';
import { enter, press } from '@test/userActions';
import { selectTab } from '../AppearanceEditorStore';

const COLOUR = 'GetDominantColorFromImageUrl';

/**
 * Waits for the title field, so that a test starts with the stage on screen. One argument sets
 * both flags, because the image styles and the social icons are tested as present or absent
 * together.
 */
async function openProfileStage(prepare?: AppOptions['prepare'], hasNewSections = true) {
  const stage = await openStage('Profile', {
    prepare,
    flags: {
      'improve_profile_-_hero_avatar': hasNewSections,
      mobile_app_profile_builder_social_icons: hasNewSections,
    },
  });
  await screen.findByLabelText('Profile title');
  return stage;
}

/**
 * These are functions because a tab switch or a new render can replace the elements, so each call
 * has to look them up again.
 */
const title = () => screen.getByLabelText('Profile title');
const bio = () => screen.getByLabelText('Bio');
const logo = () => screen.getByLabelText('Hide the Corvessa logo');
const style = (name: string) => screen.getByRole('radio', { name });
/**
 * Uses a query that gives null, since one test expects this tab to go away and a getter would
 * throw then.
 */
const themesTab = () => screen.queryByRole('tab', { name: 'Themes' });

test('title and bio are saved one by one, and only if they are changed and valid', async () => {
  const { controls, toasts, update, writes, events } = await openProfileStage();
  // Exactly at the title's limit of 30, so it has to be accepted; the bio below has 81 characters,
  // one more than its limit.
  const longest = 'x'.repeat(30);
  const tooLong = 'x'.repeat(81);
  await enter('Profile title', 'Maya Okafor');
  await enter('Bio', tooLong);
  expect(screen.getByText('Your bio cannot be longer than 80 characters')).toBeOnTheScreen();
  expect(screen.getByText('81/80')).toBeOnTheScreen();

  await enter('Profile title', longest);
  await waitFor(() => expect(selectedAccount()?.pageTitle).toBe(longest));
  // Saving the title must not reset the other field, even though its text was rejected and is
  // stored nowhere.
  expect(bio()).toHaveDisplayValue(tooLong);
  // The user's record, which was read again, has the social icons too, but not all of their fields.
  expect(controls.sent({ operation: 'GetSocialIcons' })).toHaveLength(1);

  // Set up after the first save has been accepted, so that it hits the second title.
  controls.refuse({ operation: update, status: 422 });
  await enter('Profile title', 'Refused');
  expect(await screen.findByText('Your changes haven’t been saved.')).toBeOnTheScreen();
  expect(title()).toHaveDisplayValue('Refused');
  expect(toasts).toMatchObject([{ type: 'error' }]);
  // Neither request contains the bio: the invalid text stayed in its field. The event list below
  // is shorter by one, because a refused title isn't tracked.
  expect(writes()).toEqual([{ account: { page_title: longest } }, { account: { page_title: 'Refused' } }]);
  expect(events('bioDetailChanged')).toMatchObject([{ bioDetailChanged: ['Profile Title'] }]);
});

test('an image style takes the colour of the picture, also when it is pressed before that is known', async () => {
  // The colour request starts with the stage, so it has to be held before the stage opens.
  const { controls, writes, events } = await openProfileStage((service) =>
    service.controls.hold({ operation: COLOUR }),
  );
  expect(themesTab()).toBeOnTheScreen();
  await fireEvent.press(style('Hero'));
  expect(style('Hero')).toBeBusy();
  // The style waits for the colour instead of writing a provisional one, which would need a second
  // request to correct.
  expect(writes()).toEqual([]);
  // The tabs don't depend on the user's record, which is read again.
  controls.refuse({ operation: 'GetUser', status: 500 });
  controls.release();

  await waitFor(() => expect(themesTab()).toBeNull());
  expect(style('Hero')).toBeChecked();
  // Pressing the style that is already chosen writes it again, which is why two equal requests and
  // two events are expected below.
  await fireEvent.press(style('Hero'));
  await waitFor(() => expect(style('Hero')).not.toBeBusy());

  // Six upper-case digits rule out the fallback '#fff', so a match proves that the colour came
  // from the picture.
  const colour = expect.stringMatching(/^#[\dA-F]{6}$/);
  const account = expect.objectContaining({
    avatar_mode: 'HERO',
    background_style: 'flat',
    background_color: colour,
    background_hero_color: colour,
  });
  expect(writes()).toEqual([{ account }, { account }]);
  const event = { themeTitle: 'Avatar Hero' };
  await waitFor(() => expect(events('themeTitle')).toMatchObject([event, event]));
});

test('an image style writes white if the colour can’t be found out, and once the picture is removed', async () => {
  const { toasts, writes } = await openProfileStage(({ controls }) =>
    controls.refuse({ operation: COLOUR, status: 500 }),
  );
  // The failure is reported when the stage opens, before any style is pressed. Waiting for it here
  // means that the press below meets a settled fallback.
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await fireEvent.press(style('Hero'));
  await waitFor(() => expect(style('Hero')).toBeChecked());

  await press('Remove');
  await fireEvent.press(await screen.findByText('Delete this Image'));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Remove' })).toBeNull());
  // Without a picture there is no colour to request, so this press adds no second error toast.
  await fireEvent.press(style('Classic'));
  await waitFor(() => expect(style('Classic')).toBeChecked());

  // Shared by both style requests: first the colour request failed, later there was no picture.
  const white = { background_color: '#fff', luminance: 'light' };
  expect(writes()).toMatchObject([
    { account: { ...white, avatar_mode: 'HERO', background_hero_color: '#fff' } },
    { account: { custom_avatar: '' } },
    { account: { ...white, avatar_mode: 'CIRCLE_SMALL' } },
  ]);
  expect(toasts).toMatchObject([{ type: 'error' }, { type: 'success', title: 'Thumbnail deleted' }]);
});

test('a picture that is removed during the upload of another stays removed, whether that ends or fails', async () => {
  const { controls, toasts, writes } = await openProfileStage();
  // Both uploads are held, so that they are still running when the picture is removed; one of them
  // is refused once it is released.
  const release = controls.hold({ ...upload, times: 2 });
  controls.refuse({ ...upload, status: 403 });
  for (const name of ['refused.jpeg', 'slow.jpeg']) {
    await press('Add Image');
    await choosePicture(name);
  }
  // Removing earlier would miss the case, as an upload that hasn't been sent can't end late.
  await waitFor(() => expect(controls.sent(upload)).toHaveLength(2));
  await press('Remove');
  await fireEvent.press(await screen.findByText('Delete this Image'));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Remove' })).toBeNull());
  release();
  // Nothing visible is expected to happen, so there is no condition to wait for. The pause gives a
  // late write or toast the time to appear.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  // The removal is the one write: the upload that succeeds doesn't put its picture back, and the
  // refused one shows no error.
  expect(writes()).toEqual([{ account: { custom_avatar: '' } }]);
  expect(toasts).toMatchObject([{ type: 'success' }]);
});

test('a refused logo switch returns, and nothing shows that the flags turn off', async () => {
  const { controls, update, writes } = await openProfileStage(undefined, false);
  expect(screen.queryByText('Image Style')).toBeNull();
  expect(screen.queryByText('Show visitors where to follow you')).toBeNull();
  expect(logo()).toBeChecked();

  // Holding the refusal makes the moment visible in which the switch already shows the new choice.
  const release = controls.hold({ operation: update });
  controls.refuse({ operation: update, status: 422 });
  await fireEvent(logo(), 'valueChange', false);
  expect(logo()).not.toBeChecked();
  release();
  await waitFor(() => expect(logo()).toBeChecked());
  // Switching off is sent as the number 0, not as false.
  expect(writes()).toEqual([{ account: { white_label: 0 } }]);
});

test('what is still being saved shows when the tab is opened again; once it is refused, the stored values return', async () => {
  const { controls, update, toasts } = await openProfileStage();
  const release = controls.hold({ operation: update });
  // Two refusals, because the title and the switch are sent as separate requests.
  controls.refuse({ operation: update, status: 422, times: 2 });
  await enter('Profile title', 'On its way');
  await fireEvent(logo(), 'valueChange', false);
  // Leaving the tab and coming back builds the fields anew, so what they show next can't come from
  // their own earlier state.
  await act(() => selectTab('Fonts'));
  await act(() => selectTab('Profile'));
  expect(title()).toHaveDisplayValue('On its way');
  expect(logo()).not.toBeChecked();
  release();
  await waitFor(() => expect(logo()).toBeChecked());
  // The title falls back to the stored one here, unlike in the first test, where the field stayed
  // open and kept the refused text.
  await waitFor(() => expect(title()).toHaveDisplayValue(selectedAccount()?.pageTitle ?? ''));
  // One for the title, and one for the switch.
  expect(toasts).toMatchObject([{ title: 'Your changes haven’t been saved.' }, { title: 'WARNING' }]);
});
