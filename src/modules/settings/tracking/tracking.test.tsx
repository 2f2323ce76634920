/*
 * Runs the tracking settings in the rendered app against a simulated service, and checks the
 * request bodies, the toasts and what is on the screen. `start` renders the app and returns
 * shortcuts for account updates, and the tests then navigate, type and press as a user would.
 * Faults are set through `controls` just before the step they are meant for, so the order of the
 * lines matters.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { currentRoute, goBack, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { selectedAccount } from '@test/switchAccount';
import { enter, press } from '@test/userActions';

// Replaces the clipboard with mock functions, so that a test decides what the next paste returns.
jest.mock('expo-clipboard');

/**
 * Kept in a constant because the first test searches requests and the cache for exactly this text.
 */
const TOKEN = 'EAAB-secret';

/**
 * `operation` is built for the account selected once the app has rendered. `sent` reads the log
 * anew at each call and returns the bodies in the order of the requests.
 */
async function start(prepare?: AppOptions['prepare']) {
  const app = await renderApp({ prepare });
  const { controls } = app.service;
  const operation = `PUT /rest/account/${selectedAccount()?.id}`;
  const sent = () => controls.sent({ operation }).map(({ body }) => body);
  return { ...app, controls, operation, sent };
}

describe('the Facebook pixel', () => {
  async function openPixel() {
    const app = await start();
    await navigate(RootRoutes.AnalyticsSettings, undefined);
    await press(/Facebook Pixel ID/);
    return app;
  }

  const verify = () => press('Verify');

  test('a token that works closes the form, shows in the list, and is kept nowhere in the app', async () => {
    const { controls, sent, toasts } = await openPixel();
    // On phones a press doesn't blur the field.
    await fireEvent.changeText(await screen.findByLabelText('Pixel ID'), '42');
    await enter('Access Token', TOKEN);
    await verify();
    expect(await screen.findByText('Connected')).toBeOnTheScreen();
    expect(currentRoute()).toMatchObject({ name: RootRoutes.AnalyticsSettings });
    expect(toasts).toMatchObject([{ type: 'success', title: 'Successfully connected to Facebook' }]);
    // The ID is saved by itself first and then goes along with the token. `toEqual` also fixes the
    // order and the number of requests.
    expect(sent()).toEqual([
      { account: { facebook_pixel_id: '42' } },
      { account: { facebook_pixel_id: '42' }, facebook_pixel_token: TOKEN },
    ]);
    // Account updates are left out because one of them has to carry the token. What is searched is
    // the other requests and the Apollo cache, where `true` includes optimistic data.
    const elsewhere = controls.sent().filter(({ operation }) => !operation.startsWith('PUT /rest/account'));
    expect(JSON.stringify([elsewhere, ApolloClientInstance.extract(true)])).not.toContain(TOKEN);
  });

  test('a token whose response was lost is shown to work, though the form reports a failure', async () => {
    const { controls, operation, toasts } = await openPixel();
    await enter('Pixel ID', '42');
    // Waits for the check of the new ID. Otherwise the lost response set up below could hit the
    // save of the ID instead of the token's.
    await waitFor(() =>
      expect(controls.sent({ operation: 'CheckFacebookPixelId' }).at(-1)?.body).toEqual({ pixelId: '42' }),
    );
    await enter('Access Token', TOKEN);
    controls.loseResponse({ operation });
    await verify();
    await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
    await goBack();
    // The update had reached the service although its response was lost, so the list shows the
    // connection.
    expect(await screen.findByText('Connected')).toBeOnTheScreen();
  });

  test('a token that does not work, a refusal and a failed check leave the form open, and say so', async () => {
    const { controls, operation, sent, toasts } = await openPixel();
    await enter('Pixel ID', '42');
    await enter('Access Token', 'expired');
    await verify();
    expect(await screen.findByText(/^Provide a valid Facebook Conversions API Access Token/)).toBeOnTheScreen();
    // The message is on the form already, so there must be no toast as well.
    expect(toasts).toEqual([]);

    await enter('Access Token', TOKEN);
    controls.refuse({ operation, status: 400 });
    await verify();
    await waitFor(() => expect(toasts).toMatchObject([{ type: 'error', message: /couldn't be updated/ }]));

    controls.refuse({ operation: 'CheckFacebookPixelId', status: 500 });
    await verify();
    // The toasts pile up: `{}` matches the one left by the refusal, and the second entry is the
    // one from the failed check.
    await waitFor(() => expect(toasts).toMatchObject([{}, { type: 'error', message: /^Oops! Something went wrong/ }]));

    // Earlier steps have sent updates, so the test compares with the count so far.
    const count = sent().length;
    // The space is in the middle, where trimming couldn't remove it, so the pattern has to reject
    // the text.
    await fireEvent.changeText(screen.getByLabelText('Pixel ID'), '4 2');
    await verify();
    expect(await screen.findByText('Invalid Facebook ID')).toBeOnTheScreen();
    expect(sent()).toHaveLength(count);
    expect(currentRoute()).toMatchObject({ name: RootRoutes.FacebookPixelIntegrationModal });
  });
});

test('a pixel check that failed can be repeated, and does not hide the other service', async () => {
  // Set before the app renders, so the first check fails too. Several refusals keep it failing
  // until `clearFaults` drops the rest.
  const { controls } = await start((service) =>
    service.controls.refuse({ operation: 'CheckFacebookPixelId', status: 500, times: 9 }),
  );
  await navigate(RootRoutes.AnalyticsSettings, undefined);
  const retry = await screen.findByText('Try Again');
  expect(screen.getByText('Google Analytics ID')).toBeOnTheScreen();
  controls.clearFaults();
  await fireEvent.press(retry);
  await waitFor(() => expect(screen.queryByText('Try Again')).toBeNull());
  expect(await screen.findByText('Google Analytics ID')).toBeOnTheScreen();
});

test('the Google Analytics id is saved if it is valid, and removed by emptying the field but not by an empty clipboard', async () => {
  const { sent, toasts } = await start();
  const paste = async (text: string) => {
    // Holds for one read only, so each paste sets its text right before the press.
    jest.mocked(Clipboard.getStringAsync).mockResolvedValueOnce(text);
    await fireEvent.press(screen.getByText('Paste from clipboard'));
  };
  await navigate(RootRoutes.GoogleAnalyticsIntegrationModal, undefined);
  await enter('Google Analytics ID', 'G-1234567');
  expect(await screen.findByText('Invalid Google Analytics ID')).toBeOnTheScreen();
  // The pattern doesn't accept a line break at the end, so this is saved only because the pasted
  // text is trimmed first.
  await paste('UA-1234-1\n');
  await waitFor(() => expect(toasts).toMatchObject([{ title: 'Successfully updated Google Analytics ID' }]));
  // Sends nothing: the requests listed at the end are the paste before it and the emptied field
  // after it.
  await paste('');
  expect(screen.getByLabelText('Google Analytics ID')).toHaveDisplayValue('UA-1234-1');
  await enter('Google Analytics ID', '');
  await waitFor(() => expect(toasts).toHaveLength(2));
  expect(sent()).toEqual([{ account: { google_analytics_id: 'UA-1234-1' } }, { account: { google_analytics_id: '' } }]);
});

test('a change of one UTM field carries the others as they are stored by then', async () => {
  const { controls, operation, sent, toasts } = await start();
  await navigate(RootRoutes.GoogleAnalyticsIntegrationModal, undefined);
  const turn = async (isOn: boolean) => fireEvent(await screen.findByLabelText('UTM Parameters'), 'valueChange', isOn);
  await turn(true);
  await enter('Medium', '');
  expect(await screen.findByText('UTM Medium cannot be empty')).toBeOnTheScreen();

  // Holds the account updates so that the source is changed while the medium's save is still open.
  // The source's request must nevertheless carry 'video'.
  const release = controls.hold({ operation });
  await enter('Medium', 'video');
  await enter('Source', 'clay');
  release();
  // The switch, 'video' and 'clay' make three. The emptied medium was stopped by the validation
  // and doesn't count.
  await waitFor(() => expect(sent()).toHaveLength(3));
  // The refused medium must not leak into the next request: 'glaze' goes out with 'video', the
  // last medium that was accepted.
  controls.refuse({ operation, status: 400 });
  await enter('Medium', 'refused');
  await enter('Source', 'glaze');
  await waitFor(() => expect(sent()).toHaveLength(5));
  expect(toasts).toMatchObject([{ type: 'error' }]);
  await turn(false);
  await waitFor(() => expect(sent()).toHaveLength(6));

  // One row for each request in the order sent, as active, medium and source. Each differs from
  // what was stored before it in a single value.
  const stored = [
    [true, '', ''],
    [true, 'video', ''],
    [true, 'video', 'clay'],
    [true, 'refused', 'clay'],
    [true, 'video', 'glaze'],
    [false, 'video', 'glaze'],
  ];
  expect(sent()).toEqual(
    stored.map(([utm_active, utm_medium, utm_source]) => ({ account: { utm_active, utm_medium, utm_source } })),
  );
});
