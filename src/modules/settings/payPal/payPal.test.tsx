/*
 * Checks which answers AuthorizationButton accepts when they come back as route params. The button
 * is mounted alone in a small navigator, opened addresses are recorded instead of followed, and
 * each answer is played by navigating to the same route. The steps build on each other, as the
 * call counts of succeed and fail add up.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RootNavigatorUtils } from '@/navigation/RootNavigatorUtils';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Linking } from '@/services/Linking';
import { AuthorizationButton } from './AuthorizationButton';

const { Navigator, Screen } = createNativeStackNavigator();
const succeed = jest.fn();
const fail = jest.fn();
const opened = jest.spyOn(Linking, 'openURL').mockImplementation();

async function openPayPal(): Promise<URL> {
  await fireEvent.press(screen.getByRole('button'));
  return new URL(opened.mock.lastCall?.[0] ?? '');
}

/**
 * The screen is already showing, so this changes its params, as a returning link would.
 */
const comeBack = (answer: { code?: string; error?: string; state?: string }) =>
  act(() => RootNavigatorUtils.navigate(RootRoutes.CommerceIntegrations, answer));

test('only an answer to the last request counts, and a code means success', async () => {
  await render(
    <NavigationContainer ref={RootNavigatorUtils.NavigatorRef}>
      <Navigator>
        <Screen name={RootRoutes.CommerceIntegrations}>
          {() => (
            <AuthorizationButton
              title="Connect"
              baseOauthUrl="https://pay.example"
              authorizeSuccess={succeed}
              authorizeFail={fail}
            />
          )}
        </Screen>
      </Navigator>
    </NavigationContainer>,
  );
  // Nothing has been sent yet, and an answer without a state is ignored.
  await comeBack({ code: 'forged' });

  const first = (await openPayPal()).searchParams.get('state') ?? '';
  // The second press replaces the remembered state, so an answer with the first one is out of
  // date.
  const url = await openPayPal();
  expect(`${url.origin}${url.pathname}`).toBe('https://pay.example/get-referral-url');
  expect(url.search).toContain('redirect_uri=com.corvessa.admin%3A%2F%2Fsettings%2Fcommerce&');
  const state = url.searchParams.get('state') ?? '';
  // 16 random bytes make 32 hex digits.
  expect(state).toMatch(/^[0-9a-f]{32}$/);
  expect(state).not.toBe(first);

  await comeBack({ code: 'late', state: first });
  await comeBack({ error: 'denied' });
  expect([succeed.mock.calls, fail.mock.calls]).toEqual([[], []]);

  // An empty code doesn't count as one, so the error decides.
  await comeBack({ code: '', error: 'denied', state });
  expect([succeed.mock.calls.length, fail.mock.calls.length]).toEqual([0, 1]);
  // With both present the code wins, because it is looked at first.
  await comeBack({ code: 'good', error: 'denied', state });
  expect([succeed.mock.calls.length, fail.mock.calls.length]).toEqual([1, 1]);
});
