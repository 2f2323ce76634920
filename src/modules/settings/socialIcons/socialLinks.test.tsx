/*
 * Tests the social links screen in the whole app, against a fake service that can refuse a request
 * or hold it back. A hold gives a test time to look at the screen, or to change it again, between
 * an edit and its response. Both have to be set up before the action they are meant for.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { potter } from '@test/creators';
import { currentRoute, goBack, navigate, renderApp } from '@test/renderApp';
import { enter } from '@test/userActions';

/** The potter has Instagram, TikTok, Pinterest, an e-mail address and, switched off, a website. */
async function openScreen() {
  const { service, toasts } = await renderApp({ user: potter });
  await navigate(RootRoutes.SocialLinks, undefined);
  const { controls } = service;
  return {
    controls,
    toasts,
    // The bodies in the order they were sent, those of refused requests included.
    writes: (operation = 'UpdateSocialLink') => controls.sent({ operation }).map(({ body }) => body),
  };
}

/**
 * Fails on two matches, so it can't be used for a featured platform, which has a field in both
 * groups.
 */
const field = (label: string) => screen.findByLabelText(label);

test('every platform has a field, and a search finds it by name', async () => {
  await openScreen();
  // YouTube is far down the alphabet, beyond the first eight. Once its field is there, so is the
  // deferred rest of the list.
  await field('YouTube URL');
  // The lookahead leaves out the search input, which has the same test id prefix.
  const platforms = () => screen.queryAllByTestId(/^FloatingInput_(?!Search)/).map(({ props }) => props['aria-label']);
  expect(platforms()).toHaveLength(40);
  // Snapchat comes before Airchat, so it is the whole featured group, and Airchat starts the
  // alphabetical list. The 40 fields are thus 39 platforms and a second Snapchat.
  expect(platforms().slice(0, 3)).toEqual(['Snapchat URL', 'Airchat Username', 'Amazon URL']);

  const search = await field('Search social icons');
  // The at sign and the space at the end must not keep the name from being found.
  await fireEvent.changeText(search, '@insta ');
  await waitFor(() => expect(platforms()).toEqual(['Instagram Username']));
  await fireEvent.changeText(search, 'nowhere');
  expect(await screen.findByText('No results found for "nowhere"')).toBeOnTheScreen();
});

test('a field saves what was changed, and says at once or after a refusal what is wrong with it', async () => {
  const { controls, writes } = await openScreen();
  await enter('TikTok Username', 'new');
  expect(screen.getByText('Please enter a valid TikTok username')).toBeOnTheScreen();
  await enter('Instagram Username', '@mayamakes');
  expect(writes()).toEqual([]);

  controls.refuse({ operation: 'UpdateSocialLink', message: 'Nobody has this name' });
  await enter('X (formerly Twitter)', '@maya');
  expect(await screen.findByText('Nobody has this name')).toBeOnTheScreen();
  expect(await field('X (formerly Twitter)')).toHaveDisplayValue('@maya');

  // It was hidden, and an edit shows it.
  await enter('Personal Website URL', 'https://maya.example');
  // An emptied field is a valid change: it is sent with an empty `url` and `active: false`.
  // `slice(1)` below skips the refused write for X.
  await enter('Email', '');
  await waitFor(() =>
    expect(writes().slice(1)).toEqual([
      { updateSocialLink: { type: 'WEBSITE', url: 'https://maya.example', active: true } },
      { updateSocialLink: { type: 'EMAIL_ADDRESS', url: '', active: false } },
    ]),
  );
});

test('both fields of a featured platform show what was saved, but a response never replaces what is being typed', async () => {
  const { controls } = await openScreen();
  await field('YouTube URL');
  // In the order of the screen: the featured group is above the full list.
  const [featured, listed] = screen.getAllByLabelText('Snapchat URL');
  // Also narrows the types, as an element taken from an array may be undefined.
  if (!featured || !listed) throw new Error('Snapchat is not listed twice');
  const url = 'https://snapchat.com/add/maya';
  const release = controls.hold({ operation: 'UpdateSocialLink' });
  await fireEvent.changeText(featured, url);
  await fireEvent(featured, 'blur');
  // Typed while the save of `url` is held, so the response arrives in the middle of an edit. The
  // other field takes over the saved value, and this one keeps what was typed.
  await fireEvent.changeText(featured, `${url}2`);
  release();
  await waitFor(() => expect(listed).toHaveDisplayValue(url));
  expect(featured).toHaveDisplayValue(`${url}2`);
});

test('a screen that opens while the last change is on its way waits for it', async () => {
  const { controls } = await openScreen();
  await field('YouTube URL');
  const release = controls.hold({ operation: 'UpdateSocialLink' });
  // There is no blur: leaving the screen has to be enough to save the edit.
  await fireEvent.changeText(await field('Instagram Username'), '@clay');
  await goBack();
  await navigate(RootRoutes.SocialLinks, undefined);
  // The new visit reads only after the held write, so no field with the old name may show up
  // meanwhile.
  expect(screen.queryByLabelText('Instagram Username')).toBeNull();
  release();
  expect(await field('Instagram Username')).toHaveDisplayValue('@clay');
});

test('the placement shows at once, and returns after a refusal', async () => {
  const { controls, toasts, writes } = await openScreen();
  // Matches the beginning only, as the name of an option may go on after it.
  const option = (name: RegExp) => screen.findByRole('radio', { name });
  const release = controls.hold({ operation: 'UpdateSocialLinksPosition' });
  await fireEvent.press(await option(/^Top/));
  await fireEvent.press(await option(/^Bottom/));
  expect(await option(/^Bottom/)).toBeChecked();
  release();

  controls.refuse({ operation: 'UpdateSocialLinksPosition', status: 422 });
  await fireEvent.press(await option(/^Top/));
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await waitFor(async () => expect(await option(/^Bottom/)).toBeChecked());
  const sent = (socialLinksPosition: string) => ({ updateSocialLinksPosition: { socialLinksPosition } });
  // The first press on Top is missing: Bottom took its place before it was sent. The second Top is
  // there although it was refused.
  expect(writes('UpdateSocialLinksPosition')).toEqual([sent('BOTTOM'), sent('TOP')]);
});

test('the screen closes if the icons fail to load, but not if they fail to refresh', async () => {
  const { controls, toasts } = await openScreen();
  await field('YouTube URL');
  controls.refuse({ operation: 'GetSocialIcons', status: 500 });
  // A pull can't be performed here, so its handler is called directly. Other mounted screens may
  // have a refresh control too, hence the last match.
  const list = screen.container.queryAll(({ props }) => props.refreshControl).at(-1);
  await act(() => list?.props.refreshControl.props.onRefresh());
  await waitFor(() => expect(toasts).toHaveLength(1));
  expect(currentRoute()?.name).toBe(RootRoutes.SocialLinks);

  await goBack();
  controls.refuse({ operation: 'GetSocialIcons', status: 500 });
  await navigate(RootRoutes.SocialLinks, undefined);
  // The toast of the failed refresh is still counted, so the second one belongs to this visit.
  await waitFor(() => expect(toasts).toHaveLength(2));
  expect(currentRoute()?.name).not.toBe(RootRoutes.SocialLinks);
});
