/*
 * Checks the social icons of the Profile tab in the running app: switching, ordering, adding,
 * editing and removing them. Each test opens the section for a user with five icons, holds or
 * refuses certain requests, and then compares the list on screen with the requests, toasts and
 * events. Besides the editor itself, the tests count how often the live page is told to reload,
 * which should follow accepted changes.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { potter } from '@test/creators';
import { navigate, renderApp, type AppOptions } from '@test/renderApp';
import { trackedEvents } from '@test/trackedEvents';
import { enter, press } from '@test/userActions';
import { usePageChangedAt } from '../../shared/pageChanges';
import { openEditor } from '../AppearanceEditorStore';

const flags = { mobile_app_profile_builder_social_icons: true };

/** The potter has Instagram, TikTok, Pinterest, an e-mail address and, switched off, a website. */
async function openSection(prepare?: AppOptions['prepare']) {
  // A set, so that rendering the hook again with an unchanged value doesn't count as another
  // reload.
  const pageChanges = new Set<number>();
  const { service, toasts } = await renderApp({
    user: potter,
    flags,
    async prepare(started) {
      await renderHook(() => pageChanges.add(usePageChangedAt()));
      // Rendering the hook has already added its initial value, which is no reload.
      pageChanges.clear();
      await prepare?.(started);
    },
  });
  await navigate(HomeTabRoutes.Profile, undefined);
  await act(() => openEditor('Profile'));
  await screen.findByText('Show visitors where to follow you');
  const { controls } = service;
  return {
    controls,
    toasts,
    /** Waits until the live page has been told to load again that many times. */
    expectReloads: (count: number) => waitFor(() => expect(pageChanges.size).toBe(count)),
    // Gives the request bodies in the order in which they were sent, including those that were
    // refused.
    writes: (operation = 'UpdateSocialLink') => controls.sent({ operation }).map(({ body }) => body),
    // The app tracks other things too; the events about icons are recognised by their link.
    events: () => trackedEvents(service).filter((event) => 'link' in event),
  };
}

const switchOf = (name: string) => screen.getByRole('switch', { name });
/**
 * Reads the order of the rows from their switches. The pattern leaves out names that begin with
 * 'Hide', as the switch for the logo is on the same stage.
 */
const order = () => screen.getAllByRole('switch', { name: /^(?!Hide)/ }).map(({ props }) => props.accessibilityLabel);
/**
 * Moves a row one place down through the grip's accessibility action, which needs no simulated
 * drag.
 */
const moveDown = (name: string) =>
  fireEvent(screen.getByLabelText(`Drag to reorder: ${name}`), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });

test('a switch and the position change at once, reload the page once accepted, and return after a refusal', async () => {
  const { controls, toasts, expectReloads, writes } = await openSection();
  const instagram = { type: 'INSTAGRAM', url: '@mayamakes' };
  await waitFor(() => expect(switchOf('Instagram')).toBeChecked());

  // As long as the response is held, the change on screen can't come from the service.
  const release = controls.hold({ operation: 'UpdateSocialLink' });
  await press('Instagram', 'switch');
  expect(switchOf('Instagram')).not.toBeChecked();
  release();
  await expectReloads(1);
  controls.refuse({ operation: 'UpdateSocialLink', status: 422 });
  await press('Instagram', 'switch');
  await waitFor(() => expect(toasts).toHaveLength(1));
  // The refused press tried to switch the icon on, so off is the state to return to.
  await waitFor(() => expect(switchOf('Instagram')).not.toBeChecked());
  expect(writes()).toEqual([
    { updateSocialLink: { ...instagram, active: false } },
    { updateSocialLink: { ...instagram, active: true } },
  ]);

  const bottom = () => screen.getByRole('radio', { name: /^Bottom/ });
  // Top is the position already stored: this press sends nothing, and the first request listed
  // below is for the bottom.
  await press(/^Top/, 'radio');
  await fireEvent.press(bottom());
  expect(bottom()).toBeChecked();
  // The second reload belongs to the position. The refused switch before it has added none.
  await expectReloads(2);
  controls.refuse({ operation: 'UpdateSocialLinksPosition', status: 422 });
  await press(/^Top/, 'radio');
  await waitFor(() => expect(toasts).toHaveLength(2));
  await waitFor(() => expect(bottom()).toBeChecked());
  expect(writes('UpdateSocialLinksPosition')).toMatchObject([
    { updateSocialLinksPosition: { socialLinksPosition: 'BOTTOM' } },
    { updateSocialLinksPosition: { socialLinksPosition: 'TOP' } },
  ]);
});

test('a new order is sent whole and tracked once it is accepted; a refused one is undone', async () => {
  const { controls, toasts, expectReloads, writes, events } = await openSection();
  await screen.findByText('TikTok');
  // Applies to the first move; the second one below is accepted.
  controls.refuse({ operation: 'ReorderSocialLinks', status: 422 });
  await moveDown('TikTok');
  await waitFor(() => expect(toasts).toHaveLength(1));
  await waitFor(() => expect(order()).toEqual(['Instagram', 'TikTok', 'Pinterest', 'Email', 'Website']));
  expect(events()).toEqual([]);

  // Email is the fourth of five and changes places with Website.
  await moveDown('Email');
  await expectReloads(1);
  expect(order()).toEqual(['Instagram', 'TikTok', 'Pinterest', 'Website', 'Email']);
  const types = ['INSTAGRAM', 'TIKTOK', 'PINTEREST', 'WEBSITE', 'EMAIL_ADDRESS'];
  // Positions count from 0, so Instagram gets 0 and Email, now last, gets 4.
  const socialLinks = types.map((type, position) => ({ type, position }));
  // The request at index 0 is the refused move of TikTok.
  expect(writes('ReorderSocialLinks')[1]).toEqual({ reorderSocialLinks: { socialLinks } });
  // One event for each of the five icons, in the new order. The last two are checked below because
  // they cover a hidden icon and an address that must be left out.
  await waitFor(() => expect(events()).toHaveLength(5));
  expect(events().slice(3)).toMatchObject([
    { linkSetting: 'Visibility', link: { platform: 'WEBSITE', visibility: 'Hidden' } },
    // An event never carries an e-mail address.
    { linkSetting: 'Visibility', link: { platform: 'EMAIL_ADDRESS', visibility: 'Visible', title: 'Email', url: '' } },
  ]);
});

test('icons that failed to load can be loaded again, and never look like none', async () => {
  await openSection(({ controls }) => controls.refuse({ operation: 'GetSocialIcons', status: 500 }));
  await screen.findByText('Error: Retrieving Social Icons');
  // The button for adding would suggest that the user has no icons, when they merely couldn't be
  // loaded.
  expect(screen.queryByText('Add social icon')).toBeNull();
  await press('Try Again');
  expect(await screen.findByText('TikTok')).toBeOnTheScreen();
});

test('a new icon is checked, sent once even if the button also blurs the field, and shows once it is accepted', async () => {
  const { controls, writes, events } = await openSection();
  await press('Add social icon');
  // Misspelt and with a space at the end, yet it still has to find Snapchat.
  await fireEvent.changeText(await screen.findByLabelText('Search'), 'snpchat ');
  await fireEvent.press(await screen.findByText('Snapchat'));
  const field = await screen.findByLabelText('Snapchat');
  const save = screen.getByRole('button', { name: 'Save' });
  expect(save).toBeDisabled();

  // A well-formed address, but of another site, so it is rejected without a request.
  await enter('Snapchat', 'https://example.com/maya');
  expect(screen.getByText('Please enter a valid Snapchat URL')).toBeOnTheScreen();
  const url = 'https://snapchat.com/add/maya';
  await fireEvent.changeText(field, url);
  // The text is valid this time and is turned down by the service, whose own message has to appear
  // with the text left in place.
  controls.refuse({ operation: 'UpdateSocialLink', message: 'Nobody has this name' });
  await fireEvent.press(save);
  expect(await screen.findByText('Nobody has this name')).toBeOnTheScreen();
  expect(field).toHaveDisplayValue(url);

  // The service makes this change, but its response gets lost.
  controls.loseResponse({ operation: 'UpdateSocialLink' });
  // The same text can be sent again after a refusal, without having to be changed first.
  expect(save).toBeEnabled();
  // On a device, pressing the button can take the focus from the field first. Both would save, and
  // together they must send one request.
  await fireEvent(field, 'blur');
  await fireEvent.press(save);
  // The new icon comes last, and it shows although the response that confirmed it was lost.
  await waitFor(() => expect(order()).toEqual(['Instagram', 'TikTok', 'Pinterest', 'Email', 'Website', 'Snapchat']));
  const sent = { updateSocialLink: { type: 'SNAPCHAT', url, active: true } };
  // One is the refused attempt, the other the blur and the press together.
  expect(writes()).toEqual([sent, sent]);
  await waitFor(() => expect(events()).toHaveLength(1));
  expect(events()).toMatchObject([
    {
      screen: { screenTitle: 'Profile Appearance' },
      link: { title: 'Add Snapchat', url, urlDomain: 'www.snapchat.com' },
    },
  ]);
});

test('an unchanged icon stays hidden; a removal that fails says so, and one that is accepted leaves nothing', async () => {
  const { controls, toasts, writes, events } = await openSection();
  // Website is the icon that is switched off, so a needless write here could make it visible.
  await fireEvent.press(await screen.findByText('Website'));
  await press('Save');
  await screen.findByText('TikTok');
  expect(writes()).toEqual([]);

  await fireEvent.press(screen.getByText('Email'));
  const field = await screen.findByLabelText('Email');
  expect(field).toHaveDisplayValue('hello@mayamakes.example');
  // The second press confirms the question that the first one opens.
  const remove = async () => {
    await press('Remove icon');
    await press('Yes, remove');
  };
  controls.refuse({ operation: 'UpdateSocialLink', status: 500 });
  await remove();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  // The failed removal isn't tracked; the one event expected at the end belongs to the second
  // attempt.
  expect(events()).toEqual([]);
  await remove();
  await waitFor(() => expect(order()).toEqual(['Instagram', 'TikTok', 'Pinterest', 'Website']));
  // There is no separate request for removal: an empty address together with inactive stands for
  // it.
  const sent = { updateSocialLink: { type: 'EMAIL_ADDRESS', url: '', active: false } };
  expect(writes()).toEqual([sent, sent]);
  await waitFor(() =>
    expect(events()).toMatchObject([{ removeAction: 'Deleted', link: { title: 'Edit Email', url: '' } }]),
  );
});

test('an icon is removed without a word about its new name, which could not be saved', async () => {
  const { controls, toasts, writes } = await openSection();
  await fireEvent.press(await screen.findByText('TikTok'));
  // The field is left with an unsaved name when the removal begins.
  await fireEvent.changeText(await screen.findByLabelText('TikTok'), '@new');
  controls.refuse({ operation: 'UpdateSocialLink', status: 422 });
  await press('Remove icon');
  await press('Yes, remove');
  await waitFor(() => expect(order()).toEqual(['Instagram', 'Pinterest', 'Email', 'Website']));
  // The two requests are the refused name and the removal. No toast may mention the name, as the
  // icon it was meant for is gone.
  expect([writes().length, toasts]).toEqual([2, []]);
});

test('an edit shows at once after the page is left, and survives a switch of its icon; an invalid one is reported', async () => {
  const { controls, toasts, writes } = await openSection();
  // Leaves with Back and not with Save, so that the edit is saved by leaving.
  const enter = async (text: string) => {
    await fireEvent.press(await screen.findByText('TikTok'));
    await fireEvent.changeText(await screen.findByLabelText('TikTok'), text);
    await press('Back');
  };
  const release = controls.hold({ operation: 'UpdateSocialLink' });
  await enter('@new ');
  // The response is still held, so the list shows the edit before it is accepted, and without the
  // space that was typed after it.
  expect(await screen.findByText('@new')).toBeOnTheScreen();
  await press('TikTok', 'switch');
  release();
  const icon = { type: 'TIKTOK', url: '@new' };
  const sent = [{ updateSocialLink: { ...icon, active: true } }, { updateSocialLink: { ...icon, active: false } }];
  await waitFor(() => expect(writes()).toEqual(sent));

  // Lacks the @ and is therefore invalid. The field has closed by then, so a toast has to say it,
  // and no third request is sent.
  await enter('new');
  await waitFor(() => expect(toasts).toMatchObject([{ message: 'Please enter a valid TikTok username' }]));
  expect(writes()).toEqual(sent);
});
