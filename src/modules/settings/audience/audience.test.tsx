/*
 * Runs the subscription and affiliate token screens inside the whole app against a controllable
 * service. The tests change data behind the app's back, refuse operations or lose their responses,
 * then check the screen, the toasts and the requests sent. Within a test the steps build on each
 * other, so their order matters.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, goBack, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { returnToApp } from '@test/returnToApp';
import { enter, press } from '@test/userActions';

describe('visitor subscriptions', () => {
  const permission = () => screen.findByLabelText('Let visitors subscribe');
  // Fires the switch's own event with the wanted value, so a test states the outcome and doesn't
  // depend on the current position.
  const turn = async (isOn: boolean) => fireEvent(await permission(), 'valueChange', isOn);
  const chartNotice = 'Enable subscriptions';

  test('the link and the analytics follow a change, also if the settings then fail to load', async () => {
    const { service, toasts } = await renderApp({
      prepare: ({ controls }) => controls.setAudience({ subscribers: 'off' }),
    });
    await navigate(HomeTabRoutes.Analytics, { activeChart: 'subscribers' });
    await press(chartNotice, 'link');
    await permission();
    expect(screen.queryByText('Subscribe link')).toBeNull();

    // Refuses the query and not the change: `GetNotificationsSettings` reads,
    // `setNotificationsSettings` writes. The high count leaves repeated reads no success either,
    // so the link can appear solely through the value that the change itself writes to the cache.
    service.controls.refuse({ operation: 'GetNotificationsSettings', status: 500, times: 9 });
    await turn(true);
    expect(await screen.findByText('Subscribe link')).toBeOnTheScreen();
    expect(screen.getByText(/\?subscribe$/)).toBeOnTheScreen();
    await goBack();
    // The analytics screen was opened before the change and is still in the stack. Its notice goes
    // away only if the change also reaches the data that this screen reads.
    await waitFor(() => expect(screen.queryByText(chartNotice)).toBeNull());
    // The change succeeded, so the failed read after it must not be reported to the user.
    expect(toasts).toEqual([]);
  });

  test('a refused change is reported, and the switch returns; one whose response was lost stays', async () => {
    const { service, toasts } = await renderApp();
    await navigate(RootRoutes.SubscribeSettings, undefined);
    expect(await screen.findByText(/will not affect your current subscriber count/)).toBeOnTheScreen();
    // Refused outright: the service keeps the old value, so the switch has to go back to on and
    // one error toast appears.
    service.controls.refuse({ operation: 'setNotificationsSettings' });
    await turn(false);
    await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
    expect(await permission()).toBeChecked();
    // Here the change arrives but its answer doesn't. The app has to read the setting again, find
    // it off and treat the change as saved.
    service.controls.loseResponse({ operation: 'setNotificationsSettings' });
    // The followers can't be read meanwhile. Recovering the lost response must depend on the
    // settings query alone.
    service.controls.refuse({ operation: 'getFollowers', status: 500, times: 9 });
    await turn(false);
    await waitFor(() => expect(screen.queryByText('Subscribe link')).toBeNull());
    // Still the one toast of the refused change above; the recovered one adds none.
    expect(toasts).toHaveLength(1);
    await fireEvent.press(screen.getByText('See Stats'));
    expect(await screen.findByText(chartNotice)).toBeOnTheScreen();
    expect(currentRoute()).toMatchObject({ name: HomeTabRoutes.Analytics });
  });

  test('the switch follows the web, whether it shows already or another screen has read the setting', async () => {
    const { service } = await renderApp();
    await navigate(HomeTabRoutes.Analytics, { activeChart: 'subscribers' });
    // Waits until the analytics screen has read the setting, so that the cache holds "on" before
    // the web switches it off. Otherwise the next screen would read fresh data anyway and the test
    // would prove nothing.
    await waitFor(() => expect(service.controls.sent({ operation: 'GetNotificationsSettings' })).toHaveLength(1));
    service.controls.setAudience({ subscribers: 'off' });
    await returnToApp();
    await navigate(RootRoutes.SubscribeSettings, undefined);
    await waitFor(async () => expect(await permission()).not.toBeChecked());
    // Now the screen is already open, so coming back to the app has to be enough to update the
    // switch.
    service.controls.setAudience({ subscribers: 'seeded' });
    await returnToApp();
    await waitFor(async () => expect(await permission()).toBeChecked());
  });
});

describe('the affiliate token', () => {
  const field = () => screen.findByLabelText('Affiliate token ID');
  const enterToken = (text: string) => enter('Affiliate token ID', text);
  async function openTokens(prepare?: AppOptions['prepare']) {
    const app = await renderApp({ prepare });
    await navigate(RootRoutes.AffiliateProgramSettings, undefined);
    // A function and not a list, so that it looks at the requests sent up to the moment of the
    // call. Reads of the token are filtered out.
    const changes = () =>
      app.service.controls.sent().filter(({ operation }) => /^(create|update|delete)AffiliateToken$/.test(operation));
    return { ...app, changes };
  }

  test('is created, updated and deleted; unchanged text is not sent, and a refused one stays in its field', async () => {
    const { service, toasts, changes } = await openTokens();
    // No token is stored yet, so empty text is no change. The list of operations below starts with
    // a creation, which shows that no deletion was sent.
    await enterToken('');
    // The creation is carried out but its answer is lost, so its success toast depends on reading
    // the token back. The next token is entered without waiting for that, and must still go out as
    // an update.
    service.controls.loseResponse({ operation: 'createAffiliateToken' });
    await enterToken('11lmaya');
    await enterToken('11lpots');
    await waitFor(() => expect(toasts).toHaveLength(2));
    // The same text as the stored token, which must not cause a request.
    await enterToken('11lpots');
    service.controls.refuse({ operation: 'updateAffiliateToken' });
    await enterToken('11lwrong');
    await waitFor(() => expect(toasts).toHaveLength(3));
    expect(await field()).toHaveDisplayValue('11lwrong');
    // The field still shows the refused text, but the service holds "11lpots", so clearing the
    // field is a real deletion.
    await enterToken('');
    await waitFor(() => expect(toasts).toHaveLength(4));

    expect(toasts).toMatchObject([
      { title: 'Affiliate token created successfully' },
      { title: 'Affiliate token updated successfully' },
      { type: 'error' },
      { title: 'Affiliate token deleted successfully' },
    ]);
    // Six entries lead to four requests: the first empty text and the repeated "11lpots" send
    // nothing, while the refused update counts.
    expect(changes().map(({ operation }) => operation)).toEqual([
      'createAffiliateToken',
      'updateAffiliateToken',
      'updateAffiliateToken',
      'deleteAffiliateToken',
    ]);
  });

  test('is no empty field after a failed load', async () => {
    // Refused often enough to outlast repeated attempts, so that the screen ends up in its error
    // state.
    await openTokens(({ controls }) => controls.refuse({ operation: 'getAffiliateTokens', times: 9 }));
    expect(await screen.findByText('Try Again')).toBeOnTheScreen();
    expect(screen.queryByLabelText('Affiliate token ID')).toBeNull();
  });
});
