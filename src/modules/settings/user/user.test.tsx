/*
 * Runs the password reset, the user's own information and the deletion of the user in the rendered
 * app against a simulated service. Each test sets a fault, acts as a user would, and then compares
 * the requests sent, the toasts and the user in the store. Cases where nothing may be sent come
 * before those that send, as the log of requests keeps growing within a test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { UserStore } from '@/core/user/UserStore';
import { DeepLinking } from '@/navigation/deepLinks/DeepLinking';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { goBack, navigate, renderApp } from '@test/renderApp';
import { switchAccount } from '@test/switchAccount';
import { enter, press } from '@test/userActions';

/**
 * A function, so that each call reads the store as it is by then.
 */
const user = () => UserStore.getState().user;

describe('the password reset', () => {
  // Serves both as the name of the operation and as the key of the result in the response body.
  const operation = 'requestPasswordReset';

  test('is asked for only if the user confirms it, and says how it went', async () => {
    const { service, toasts } = await renderApp();
    await navigate(HomeTabRoutes.Settings, undefined);
    // Waits until the sheet has gone, so the next round can't find the old one still on the
    // screen.
    const ask = async (answer: string) => {
      await press('Reset Password');
      await screen.findByText('Reset Password?');
      await press(answer);
      await waitFor(() => expect(screen.queryByText('Reset Password?')).toBeNull());
    };
    await ask('Cancel');
    expect(service.controls.sent({ operation })).toEqual([]);

    const generic = { type: 'error', title: expect.stringMatching(/^Something went wrong resetting/) };
    const noPassword = { message: 'No password', code: 'OTP_USER_CANT_RESET_PASSWORD_REQUEST' };
    // The rounds are a success, a 200 response whose result is 'ERROR', the error code of a phone
    // sign-up, and a lost connection. The second and the last share the generic toast.
    for (const [fault, toast] of [
      [undefined, { type: 'success', title: 'Password reset email sent' }],
      [{ status: 200, body: { data: { [operation]: { result: 'ERROR' } } } }, generic],
      [noPassword, { type: 'info', title: expect.stringMatching(/created using a phone number$/) }],
      [{ network: true }, generic],
    ] as const) {
      // Emptied in place because the app goes on adding to this same array. Each round can then
      // expect exactly one toast.
      toasts.length = 0;
      if (fault) service.controls.refuse({ operation, ...fault });
      await ask('Reset Password');
      await waitFor(() => expect(toasts).toMatchObject([toast]));
    }
  });
});

describe('my information', () => {
  const updates = 'UpdateUser';
  const updated = { type: 'success', message: 'Your information has been updated' };

  test('an accepted change counts even if the user then fails to load; the same value is not sent again', async () => {
    const { service, toasts } = await renderApp();
    await navigate(RootRoutes.MyInformation, undefined);
    // Fails the reading of the user but not the update, so the success toast has to rest on the
    // response to the update.
    service.controls.refuse({ operation: 'GetUser', status: 500, times: 9 });
    await enter('Name', 'Maya O.');
    await waitFor(() => expect(toasts).toMatchObject([updated]));
    await enter('Name', 'Maya O.');
    // With the space trimmed this is the stored address, so neither this nor the repeated name
    // adds to the one update sent.
    await enter('Email', 'maya@example.com ');
    expect(service.controls.sent({ operation: updates })).toHaveLength(1);
    expect(user()?.realName).toBe('Maya O.');

    service.controls.clearFaults();
    await enter('Email', 'maya@pots.example');
    // The optimistic update doesn't touch `isEmailVerified`, so this waits for the user as the
    // service returns it.
    await waitFor(() => expect(user()).toMatchObject({ email: 'maya@pots.example', isEmailVerified: false }));
  });

  test('a refusal keeps the text, and shows its reason if it has one', async () => {
    const { service, toasts } = await renderApp();
    await navigate(RootRoutes.MyInformation, undefined);
    await enter('Name', '  ');
    expect(await screen.findByText('Please enter your name')).toBeOnTheScreen();
    await enter('Email', 'maya@');
    expect(await screen.findByText('Please enter a valid email address')).toBeOnTheScreen();
    // The blank name was stopped in the app and the malformed address by the check, so no update
    // went out.
    expect(service.controls.sent({ operation: updates })).toEqual([]);
    await enter('Email', 'theo@example.com');
    expect(await screen.findByText('This email address is taken')).toBeOnTheScreen();
    // The field keeps the refused text for correction, while the store still has the old address.
    expect(screen.getByLabelText('Email')).toHaveDisplayValue('theo@example.com');
    expect(user()?.email).toBe('maya@example.com');

    // The request itself succeeds with status 200, and only `success: false` tells that nothing
    // was changed.
    const body = { data: { updateUser: { success: false } } };
    service.controls.refuse({ operation: updates, status: 200, body });
    await enter('Name', 'Nobody');
    await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
    expect(screen.getByLabelText('Name')).toHaveDisplayValue('Nobody');
    expect(screen.getByText('Your changes haven’t been saved.')).toBeOnTheScreen();

    // The field has gone before the check has ended.
    toasts.length = 0;
    // Only changes the text, so it is leaving the screen that saves it. With the field gone, the
    // reason has to appear in a toast.
    await fireEvent.changeText(screen.getByLabelText('Email'), 'maya');
    await goBack();
    const invalid = expect.objectContaining({ message: 'Please enter a valid email address' });
    await waitFor(() => expect(toasts).toContainEqual(invalid));
  });

  test('an address that came from another company is not editable', async () => {
    await renderApp({ user: 'lena@example.com' });
    await navigate(RootRoutes.MyInformation, undefined);
    expect(await screen.findByText(/signed up using your Google account/)).toBeOnTheScreen();
    expect(screen.getByLabelText('Email')).toBeDisabled();
  });
});

describe('deleting the user', () => {
  // Presses the button even when the text leaves it disabled, so a wrong sentence shows that the
  // press has no effect.
  async function confirm(text = 'Delete my account') {
    await fireEvent.changeText(await screen.findByLabelText('Confirmation'), text);
    await press('Yes, Delete My Account');
  }

  test('names the primary account, needs the exact sentence, and is not done until the service says so', async () => {
    const { service, toasts } = await renderApp({ user: 'theo@example.com' });
    await switchAccount();
    await navigate(RootRoutes.DeleteAccount, undefined);
    expect(await screen.findByText(/@theolind/)).toBeOnTheScreen();
    // Differs from the sentence in its first letter only, and the next one only by a space at the
    // end.
    await confirm('delete my account');
    await confirm('Delete my account ');
    expect(service.controls.sent({ operation: 'deleteUser' })).toEqual([]);

    const body = { data: { deleteUser: { success: false } } };
    service.controls.refuse({ operation: 'deleteUser', status: 200, body });
    await confirm();
    await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
    // The user is still in the store, so the refused deletion didn't log them out.
    expect(user()?.username).toBe('theolind');
  });

  test('is refused to those who aren’t the owner, also by a link', async () => {
    await renderApp({ user: 'lena@example.com' });
    // Opens the link outside the test library's own events, so `act` is needed to let the
    // resulting updates render.
    await act(() => DeepLinking.navigate('corvessa://mobile-redirect?app_dest=DeleteAccount'));
    expect(await screen.findByText('Only the owner can delete this account.')).toBeOnTheScreen();
    expect(screen.queryByLabelText('Confirmation')).toBeNull();
  });

  test('ends the session also if the response is lost', async () => {
    const { service, toasts } = await renderApp();
    await navigate(RootRoutes.DeleteAccount, undefined);
    // The deletion takes effect but the app isn't told. It has to find out by reading the user
    // again, which ends the session.
    service.controls.loseResponse({ operation: 'deleteUser' });
    await confirm();
    expect(await screen.findByTestId('login-button')).toBeOnTheScreen();
    // The lost response must not appear as an error, since the deletion did succeed.
    expect(toasts).toEqual([]);
  });
});
