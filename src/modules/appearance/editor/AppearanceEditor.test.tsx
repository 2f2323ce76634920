/*
 * Drives the Profile tab and its editor through the whole app, against a test service that can be
 * told to refuse requests. `openProfile` starts the app and goes to the tab. `openEditor` comes
 * after it, since the preview has to report that it has loaded before the edit button is pressed.
 * The tests then compare what shows on the screen with the requests and events that the service
 * received.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { BottomTabStyleVariants } from '@/core/flags/variants';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { currentRoute, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { trackedEvents } from '@test/trackedEvents';

const UPDATE = 'PUT /rest/account/';

async function openProfile(options: AppOptions = {}, params?: { action: string }) {
  const app = await renderApp(options);
  await navigate(HomeTabRoutes.Profile, params);
  // A function, because it has to read the requests sent up to the moment of the call.
  const updates = () =>
    app.service.controls
      .sent()
      .filter(({ operation }) => operation.startsWith(UPDATE))
      .map(({ body }) => body);
  return { ...app, updates };
}

const page = () => screen.container.queryAll(({ type }) => type === 'WebView')[0];
const button = (name: string) => screen.findByRole('button', { name });
/**
 * Gives null while the editor is closed. Hidden elements are included, so a sheet that is hidden
 * from accessibility still counts as open.
 */
const editor = () => screen.queryByLabelText('Edit Profile', { includeHiddenElements: true });

async function openEditor() {
  await waitFor(() => expect(page()).toBeDefined());
  const webView = page();
  // The test fires the load event itself, in place of a real page.
  if (webView) await fireEvent(webView, 'load');
  await fireEvent.press(await button('Edit Profile'));
}

const theme = (name: string) => screen.findByRole('radio', { name });

it('changes the theme once the service has accepted it, and says so when it refuses', async () => {
  const { service, toasts, updates } = await openProfile();
  await openEditor();
  await fireEvent.press(await screen.findByRole('tab', { name: 'Themes' }));

  await fireEvent.press(await theme('Mint'));
  // The radio is looked up again on each attempt, as it becomes checked only after the service has
  // answered.
  await waitFor(async () => expect(await theme('Mint')).toBeChecked());
  expect(updates()).toEqual([{ account: { colourway: 'mint' } }]);
  await waitFor(() =>
    expect(trackedEvents(service)).toContainEqual(
      expect.objectContaining({ eventType: 'ProfileThemeChanged', themeType: 'Preset', themeTitle: 'Mint' }),
    ),
  );

  // From here on the service refuses, so Mint has to stay checked and no event may name Leaf.
  service.controls.refuse({ operation: '*', status: 422 });
  await fireEvent.press(await theme('Leaf'));
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  expect(await theme('Mint')).toBeChecked();
  expect(trackedEvents(service)).not.toContainEqual(expect.objectContaining({ themeTitle: 'Leaf' }));
});

it('offers to edit the page only while it shows', async () => {
  await openProfile();
  await waitFor(() => expect(page()).toBeDefined());
  const report = async (...events: string[]) => {
    // Looked up at each report, because the web view may be a new one after an error and a retry.
    const webView = page();
    for (const event of events) if (webView) await fireEvent(webView, event);
  };
  await report('load', 'loadEnd');
  expect(await button('Edit Profile')).toBeOnTheScreen();
  // A web view reports `loadEnd` after a failure too, so that event alone must not bring the edit
  // button back.
  await report('error', 'loadEnd');
  expect(screen.queryByRole('button', { name: 'Edit Profile' })).toBeNull();
  await fireEvent.press(await button('Try Again'));
  await report('load', 'loadEnd');
  expect(await button('Edit Profile')).toBeOnTheScreen();
});

it('offers to load the settings again instead of empty fields', async () => {
  await openProfile({
    // The refusals stop after two, so the press on "Try Again" can succeed.
    prepare: ({ controls }) => controls.refuse({ operation: 'AppearanceSettings', message: 'Out of order', times: 2 }),
  });
  await openEditor();
  // Limits the search to the sheet, so that a button of the same name on the page can't be pressed
  // by mistake.
  const sheet = within(await screen.findByLabelText('Edit Profile'));
  expect(sheet.queryByLabelText('Profile title')).toBeNull();
  await fireEvent.press(await sheet.findByRole('button', { name: 'Try Again' }));
  expect(await screen.findByLabelText('Profile title')).toHaveDisplayValue('Maya Okafor');
});

it.each([
  ['without a picture', 'ines@example.com', true],
  ['with a picture', 'maya@example.com', false],
])('a link to the profile picture is followed once, for a page %s', async (_, user, opens) => {
  await openProfile({ user }, { action: 'profilePicture' });
  // The action is cleared once it has been handled. Waiting for that first makes a missing editor
  // a real result and not just an early look.
  await waitFor(() => expect(currentRoute()?.params).toMatchObject({ action: undefined }));
  expect(editor() !== null).toBe(opens);
});

it('opens over the page in the compact layout too', async () => {
  // This layout is tested without going to the Profile tab: its "Theme" button opens the editor
  // directly.
  await renderApp({ flags: { mobile_bottom_tab_style: { variant: BottomTabStyleVariants.ICON_AND_TEXT } } });
  await fireEvent.press(await button('Theme'));
  expect(await theme('Mint')).toBeOnTheScreen();
  await fireEvent.press(await button('Done'));
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
});
