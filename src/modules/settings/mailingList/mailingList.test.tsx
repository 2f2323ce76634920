/*
 * Runs the mailing list screen inside the rendered app, against a service whose answers each test
 * can hold, refuse or lose. The tests act through labels and test IDs as a user would, then
 * compare what the screen shows with the requests that were sent. A shared helper opens the screen
 * and limits its lookups to the e-mail block. Several tests check that something does not happen,
 * and for that they first let pending work finish.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { reconnect } from '@test/reconnect';
import { navigate, renderApp } from '@test/renderApp';
import { switchAccount } from '@test/switchAccount';
import { DEFAULT_ORIGIN } from '../../../../service/settings';

/** Opens the screen of a creator with an e-mail sign-up that Mailchimp stores, and none for SMS. */
async function openMailingList(user?: string) {
  const { service, toasts } = await renderApp({ user });
  await navigate(RootRoutes.MailingList, undefined);
  const block = within(await screen.findByTestId('mail-item-EMAIL'));
  const { controls } = service;
  // The lookups are bound to the e-mail block, so equal labels in the SMS block can't match.
  return {
    controls,
    toasts,
    find: (label: string | RegExp) => block.findByLabelText(label),
    findText: block.findByText,
    query: block.queryByText,
    press: async (testID: string) => userEvent.press(await block.findByTestId(testID)),
    // Typing alone is not the end of an edit; the blur is. Tests that need unfinished text fire
    // changeText themselves and leave out the blur.
    async enter(label: string, text: string) {
      await fireEvent.changeText(await block.findByLabelText(label), text);
      await fireEvent(await block.findByLabelText(label), 'blur');
    },
    // Reads the requests anew at each call, oldest first, so a test can call it inside waitFor.
    // Object() turns a missing body into an empty object, which gives undefined instead of
    // throwing.
    saves: () =>
      controls.sent({ operation: 'updateMailingListIntegration' }).map(({ body }) => Object(body).integration),
  };
}

test('overlapping changes build on each other, and a refused text stays in its field', async () => {
  const { controls, toasts, find, enter, saves } = await openMailingList();
  // Holds the answers, so that the second and third change are made while the first is still
  // unconfirmed.
  controls.hold({ operation: 'updateMailingListIntegration' });
  await enter('Button Text', 'Letters');
  await fireEvent.press(await find(/^Top/));
  await enter('Success Message', 'Thanks!');
  controls.release();
  await waitFor(() => expect(saves()).toHaveLength(3));
  // The last request has to carry the two earlier changes besides its own. Built from the
  // confirmed record alone, it would bring back the old title and position.
  expect(saves()[2].context).toMatchObject({ title: 'Letters', position: 'TOP', message: 'Thanks!' });
  // The service keeps the API key, so it isn't sent around.
  expect(saves()[2].context).not.toHaveProperty('accessToken');

  controls.refuse({ operation: 'updateMailingListIntegration' });
  await enter('Button Text', 'Refused');
  await waitFor(() => expect(toasts).toHaveLength(1));
  expect(await find('Button Text')).toHaveDisplayValue('Refused');
  expect(toasts).toMatchObject([{ type: 'error' }]);
});

test('a change whose response is lost counts as saved, also next to the token of Google Sheets', async () => {
  const { controls, toasts, press, enter, find } = await openMailingList();
  await press('google-sheets-check-box');
  await press('google-sheets-button');
  await find('Google Sheets URL');
  const key = 'a-spreadsheet-that-opens';
  // Set only now, after the storage was chosen and the sign-in done, so that it is the save of the
  // sheet that gets no response.
  controls.loseResponse({ operation: 'updateMailingListIntegration' });
  await enter('Google Sheets URL', `https://docs.google.com/spreadsheets/d/${key}/edit`);
  await waitFor(() => expect(controls.sent({ operation: 'getCanAccessGoogleSheets' })).toHaveLength(1));
  // The field shows the key instead of the typed URL, which tells that the save counted as done.
  expect(await find('Google Sheets URL')).toHaveDisplayValue(key);
  expect(toasts).toEqual([]);
});

test('a Google Sheets URL whose save gets no answer stays, and is sent again', async () => {
  const { controls, press, enter, find, findText, query, saves } = await openMailingList();
  await press('google-sheets-check-box');
  await press('google-sheets-button');
  await find('Google Sheets URL');
  // Choosing the storage has already caused saves, so the counts below are relative to this one.
  const sent = saves().length;
  controls.refuse({ operation: 'updateMailingListIntegration', status: 503 });
  const key = 'a-spreadsheet-that-opens';
  const url = `https://docs.google.com/spreadsheets/d/${key}/edit`;
  await enter('Google Sheets URL', url);
  await findText('Your changes haven’t been saved.');
  expect(await find('Google Sheets URL')).toHaveDisplayValue(url);
  await reconnect();
  // Two more than before: the save that got status 503, and the same one sent again after
  // reconnecting.
  await waitFor(() => expect(saves()).toHaveLength(sent + 2));
  await waitFor(async () => expect(await find('Google Sheets URL')).toHaveDisplayValue(key));
  await waitFor(() => expect(query('Please enter a valid Google Sheets URL')).toBeNull());

  controls.refuse({ operation: 'updateMailingListIntegration', status: 503 });
  await enter('Google Sheets URL', url.replace(key, 'another-spreadsheet'));
  await findText('Your changes haven’t been saved.');
  await enter('Google Sheets URL', key);
  // Two further saves: the refused one for "another-spreadsheet" and the one for the first key.
  // That key was already stored, yet it is sent, so that the unanswered save doesn't have the last
  // word.
  await waitFor(() => expect(saves()).toHaveLength(sent + 4));
  expect(saves().at(-1)).toMatchObject({ context: { storageKey: key } });
});

test('a new sign-up opens once it exists, and one that was created but not read can be loaded again', async () => {
  const { controls } = await openMailingList();
  const sms = within(screen.getByTestId('mail-item-PHONE'));
  // The list has been read once by now, so this refuses the reading that follows the creation, not
  // the creation itself.
  controls.refuse({ operation: 'GetMailingListIntegrations', status: 500 });
  await fireEvent(sms.getByRole('switch'), 'valueChange', true);
  await userEvent.press(await screen.findByText('Try Again'));
  const created = within(await screen.findByTestId('mail-item-PHONE'));
  expect(await created.findByText('Storage')).toBeOnTheScreen();
  // "Try Again" may only read the list again. A second creation would show up here as a second
  // request.
  expect(controls.sent({ operation: 'SetMailingListIntegration' })).toHaveLength(1);
});

test('the Mailchimp lists are read anew for each key', async () => {
  const { controls, enter, query, find } = await openMailingList();
  await find(/^List/);
  await enter('API Key', '00000000000000000000000000000000-us1');
  await waitFor(() => expect(query('Please enter a valid Mailchimp API Key')).toBeOnTheScreen());
  await enter('API Key', 'abcdefabcdefabcdefabcdefabcdefab-us1');
  await find(/^List/);
  // Lists kept from the previous key would hide this refusal. "Try Again" appears only if the new
  // key leads to a request of its own.
  controls.refuse({ operation: 'getMailChimpLists', status: 500 });
  await enter('API Key', '0123456789abcdef0123456789abcdef-us1');
  await waitFor(() => expect(query('Try Again')).toBeOnTheScreen());
});

test('only a webhook that answers is saved, and its URL reaches nobody else', async () => {
  const { controls, toasts, enter, query, press, find, saves } = await openMailingList();
  const message = 'Please enter a valid Zapier Webhook URL';
  const label = 'Custom Webhook URL';
  // Webhook calls have no GraphQL operation to filter by, so they are found by their path.
  const calls = () => controls.sent().filter(({ path }) => path.startsWith('/hooks/'));
  const apiKey = await find('API Key');
  // Leaves unfinished text in the Mailchimp field. Its blur comes after the switch to Zapier, when
  // that text must be neither saved nor reported.
  await fireEvent.changeText(apiKey, 'left behind');
  await press('zapier-check-box');
  await fireEvent(apiKey, 'blur');
  // Lets promise callbacks that are already waiting run first. Without this, the check for no
  // toasts could pass simply by being too early.
  await act(() => new Promise(setImmediate));
  expect(toasts).toEqual([]);

  await enter(label, 'https://example.com/hooks/200');
  expect(query(message)).toBeOnTheScreen();
  expect(calls()).toEqual([]);
  // The host is right, so the webhook is called, but its status of 201 is not the required 200.
  await enter(label, `${DEFAULT_ORIGIN}/hooks/201`);
  await waitFor(() => expect(calls()).toHaveLength(1));
  await waitFor(() => expect(query(message)).toBeOnTheScreen());
  // The only save so far is the choice of Zapier with emptied credentials. Neither the rejected
  // URLs nor "left behind" led to one.
  expect(saves()).toMatchObject([{ service: 'ZAPIER', context: { accessToken: '', storageKey: '' } }]);

  // Offline, nobody knows whether it answers.
  const webhookUrl = `${DEFAULT_ORIGIN}/hooks/200`;
  controls.refuse({ operation: 'GET /hooks/200', network: true });
  await enter(label, webhookUrl);
  await waitFor(() => expect(query('Your changes haven’t been saved.')).toBeOnTheScreen());
  await reconnect();
  await waitFor(() => expect(saves()).toHaveLength(2));
  expect(saves()[1]).toMatchObject({ service: 'ZAPIER', context: { webhookUrl } });
  expect(query(message)).toBeNull();
  // Each webhook URL in this test contains "/hooks/", so searching the reports for that text
  // covers them all.
  const reports = controls.sent().filter(({ path }) => path.startsWith('/sink/'));
  expect(JSON.stringify(reports)).not.toContain('/hooks/');
});

test('a webhook that answers after an account switch is saved for neither account', async () => {
  const { controls, enter, press, saves } = await openMailingList('theo@example.com');
  await press('zapier-check-box');
  await waitFor(() => expect(saves()).toHaveLength(1));
  // Keeps the webhook's answer back until the account has been switched. The returned function
  // lets it through.
  const answer = controls.hold({ operation: 'GET /hooks/200' });
  await enter('Custom Webhook URL', `${DEFAULT_ORIGIN}/hooks/200`);
  await switchAccount();
  answer();
  const check = () => controls.sent({ operation: 'GET /hooks/200' })[0];
  // The check did succeed with 200, so the missing save below is due to the switch and not to a
  // failed check.
  await waitFor(() => expect(check()).toMatchObject({ status: 200 }));
  await act(() => new Promise(setImmediate));
  expect(saves()).toHaveLength(1);
});

test('Google Sheets: a cancelled or failed sign-in keeps the button; a sheet is checked each time', async () => {
  const { controls, toasts, enter, query, press, find, findText, saves } = await openMailingList();
  const signIn = jest.mocked(GoogleSignin.signIn);
  const message = 'Please enter a valid Google Sheets URL';
  await press('google-sheets-check-box');
  // Each of these mocks holds for one sign-in: the first press is cancelled, the second fails, and
  // the third gets the usual result.
  signIn.mockResolvedValueOnce({ type: 'cancelled', data: null });
  await press('google-sheets-button');
  expect(toasts).toEqual([]);
  signIn.mockRejectedValueOnce(new Error('No network'));
  await press('google-sheets-button');
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await press('google-sheets-button');

  // This URL has a well-formed key, "short", so the form of the text alone doesn't decide that the
  // sheet is invalid.
  await enter('Google Sheets URL', 'https://docs.google.com/spreadsheets/d/short/edit');
  await waitFor(() => expect(query(message)).toBeOnTheScreen());
  const key = 'a-spreadsheet-that-opens';
  await enter('Google Sheets URL', `https://docs.google.com/spreadsheets/d/${key}/edit#gid=0`);
  await waitFor(() => expect(query(message)).toBeNull());
  expect(await find('Google Sheets URL')).toHaveDisplayValue(key);
  // Without "/spreadsheets/d/" there is no key to extract. The message appears at once, and the
  // last save still has the earlier key.
  await enter('Google Sheets URL', 'my sheet');
  expect(query(message)).toBeOnTheScreen();
  expect(saves().at(-1)).toMatchObject({ service: 'GOOGLE_SHEETS', context: { storageKey: key } });
  await waitFor(() => expect(controls.sent({ operation: 'getCanAccessGoogleSheets' })).toHaveLength(3));

  await fireEvent.press(await findText('Sign out of google'));
  await waitFor(() => expect(controls.sent({ operation: 'deleteGoogleAuthToken' })).toHaveLength(1));
  expect(saves().at(-1)).toMatchObject({ context: { storageKey: '', accessToken: '' } });
  await press('google-sheets-button');
  // Empties the array in place, as it is the one that the app's toasts are collected in. It still
  // holds the error of the failed sign-in.
  toasts.length = 0;
  await enter('Google Sheets URL', 'my sheet');
  await press('google-sheets-check-box');
  await waitFor(() =>
    expect(saves().at(-1)).toMatchObject({ service: '', context: { storageKey: '', accessToken: '' } }),
  );
  await waitFor(() => expect(query('Google Sheets URL')).toBeNull());
  expect(toasts).toEqual([]);
});

test('after signing out of Google, or leaving its storage, nothing arrives late', async () => {
  const { controls, toasts, press, find, findText, saves } = await openMailingList();
  // Fetches a regular sign-in result in advance, to be handed out late further down.
  const granted = await GoogleSignin.signIn();
  await press('google-sheets-check-box');
  await press('google-sheets-button');
  const url = await find('Google Sheets URL');
  await fireEvent.changeText(url, 'https://docs.google.com/spreadsheets/d/a-spreadsheet-that-opens/edit');
  await fireEvent.press(await findText('Sign out of google'));
  // The blur comes after signing out, so the typed URL would be saved now if the field still
  // accepted it.
  await fireEvent(url, 'blur');
  await waitFor(() => expect(controls.sent({ operation: 'deleteGoogleAuthToken' })).toHaveLength(1));
  await act(() => new Promise(setImmediate));
  expect(saves().at(-1)).toMatchObject({ context: { storageKey: '', accessToken: '' } });

  // The promise stays open until grant is called, which places the end of the sign-in after the
  // storage has been left.
  let grant = () => {};
  const signIn = new Promise<typeof granted>((resolve) => (grant = () => resolve(granted)));
  jest.mocked(GoogleSignin.signIn).mockReturnValueOnce(signIn);
  await press('google-sheets-button');
  await press('google-sheets-check-box');
  await act(async () => grant());
  await waitFor(() => expect(saves().at(-1)).toMatchObject({ service: '' }));
  await act(() => new Promise(setImmediate));
  // The one request belongs to the first sign-in. The late one must not send its token.
  expect(controls.sent({ operation: 'SetGoogleAuthToken' })).toHaveLength(1);
  expect(toasts).toEqual([]);
});
