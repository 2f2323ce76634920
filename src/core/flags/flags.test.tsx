/*
 * Runs the flag hooks and the two flag projects against a simulated service, whose `controls` set
 * the served values and hold, release or refuse the fetches. `Screen` prints one value of each
 * kind as a single text, so an assertion shows at once which of them are defaults and which were
 * served. The timing tests swap in fake timers and go back to real ones before they end.
 * `mainFlags` and `userFlags` are module-level objects that all the tests share, so each test sets
 * up the user or the values it depends on.
 */
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { touchObserver } from '@/platform/touches';
import { signedInUser, startService } from '@test/service';
import { LocaleProvider } from '../locale';
import { UserStore } from '../user/UserStore';
import { FeatureFlags } from './FeatureFlags';
import { mainFlags, userFlags } from './flagProjects';
import { FlagsProvider, UserFlagsProvider } from './FlagProviders';
import { useConfig, useExperiment, useUserExperiment } from './useConfig';
import { useExperimentFlag, useFlag, useFlagsInitialised } from './useFlag';

/**
 * Both projects fetch with this operation, so a `hold` or `refuse` that should cover one round for
 * both needs a count of at least two.
 */
const FETCH = 'POST /flags/v1/initialize';

/**
 * With defaults the text is "true false control": a gate and a config from the main project, then
 * an experiment from the user project.
 */
function Screen() {
  const hasLongRange = useFlag('analytics_extended_date_range_90_days');
  const { showOutage } = useConfig('mobile_app_config');
  const { variant } = useUserExperiment('mobile_bottom_tab_style');
  return <Text>{`${hasLongRange} ${showOutage} ${variant}`}</Text>;
}

const app = (
  <LocaleProvider>
    <UserFlagsProvider>
      <FlagsProvider>
        <Screen />
      </FlagsProvider>
    </UserFlagsProvider>
  </LocaleProvider>
);

/** Returns a function that simulates the app coming to the foreground. */
function listenToAppState() {
  // Only listeners added after the spy is installed are collected, so call this before rendering.
  // The event type is ignored.
  const listeners: ((state: 'active') => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener);
    // Removing does nothing here: a listener stays in the list and is still called on the next
    // resume.
    return { remove: () => undefined };
  });
  return () => act(async () => listeners.forEach((listener) => listener('active')));
}

test('the first screen shows defaults, then the served values, and follows later changes', async () => {
  const service = startService();
  const resume = listenToAppState();
  // One held request for each project keeps both without an answer while the first screen renders.
  service.controls.hold({ operation: FETCH, times: 2 });
  service.controls.setFlags({ gates: { analytics_extended_date_range_90_days: false } });

  // Needs no provider, because the hook subscribes to `mainFlags` directly. It stays mounted next
  // to the app, so its result follows the same fetch.
  const { result: isInitialised } = await renderHook(useFlagsInitialised);
  await render(app);
  // The gate is served as false, so "true" here can only be the default.
  expect(await screen.findByText('true false control')).toBeOnTheScreen();
  expect(isInitialised.current).toBe(false);
  service.controls.release();
  expect(await screen.findByText('false false control')).toBeOnTheScreen();
  expect(isInitialised.current).toBe(true);

  // Names no gates, yet the gate is still expected to be off afterwards: this call adds to the
  // earlier values.
  service.controls.setFlags({
    configs: { mobile_app_config: { showOutage: true }, mobile_bottom_tab_style: { variant: 'icons_only' } },
  });
  await resume();
  expect(await screen.findByText('false true icons_only')).toBeOnTheScreen();
  // `toEqual` also proves that the default config's other fields aren't merged into the served
  // one.
  expect(FeatureFlags.getConfig('mobile_app_config')).toEqual({ showOutage: true });

  // At three attempts for each project, one resume uses up six refusals, so nine leave none of its
  // requests to succeed.
  service.controls.refuse({ operation: FETCH, network: true, times: 9 });
  await resume();
  await waitFor(() => expect(screen.getByText('false true icons_only')).toBeOnTheScreen());
});

test('a new user keeps the former one’s values for five seconds at most, and each project gets its own kind of user id', async () => {
  const service = startService();
  const user = await signedInUser(service);
  const { uuid, selectedAccount } = user;
  service.controls.setFlags({ configs: { mobile_app_config: { showOutage: true } } });
  await render(app);
  expect(await screen.findByText('true true control')).toBeOnTheScreen();

  // These values are for this user alone, so `icons_only` can appear only after a fetch made for
  // them.
  service.controls.setFlags({
    user: user.email ?? '',
    configs: { mobile_bottom_tab_style: { variant: 'icons_only' } },
  });
  service.controls.setFlags({ gates: { analytics_extended_date_range_90_days: false } });
  service.controls.hold({ operation: FETCH, times: 2 });
  // Must come before `setUser`, so that the five-second limit runs on the fake clock.
  jest.useFakeTimers();
  await act(() => UserStore.getState().setUser(user));
  await act(() => jest.advanceTimersByTimeAsync(4999));
  // One millisecond before the limit, the former user's `showOutage` is still on. At 5000 ms the
  // text falls back to the defaults, as both fetches are still held.
  expect(screen.getByText('true true control')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(screen.getByText('true false control')).toBeOnTheScreen();
  jest.useRealTimers();
  service.controls.release();
  expect(await screen.findByText('false true icons_only')).toBeOnTheScreen();

  // The last two requests are the ones for the new user. They can go out in either order, hence
  // `arrayContaining`.
  const requests = service.controls.sent({ operation: FETCH }).slice(-2);
  expect(requests.map(({ body }) => body)).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ user: expect.objectContaining({ userID: selectedAccount?.uuid }) }),
      expect.objectContaining({ user: expect.objectContaining({ userID: uuid, locale: 'en-US' }) }),
    ]),
  );
});

test('after a log-out the former user’s values are gone at once, even if none are cached for the device', async () => {
  const service = startService();
  service.controls.setFlags({ configs: { mobile_bottom_tab_style: { variant: 'icons_only' } } });
  const layout = () => userFlags.config('mobile_bottom_tab_style', { recordsExposure: false });
  await userFlags.setUser({ userID: 'former' });
  await userFlags.refresh();
  expect(layout()).toEqual({ variant: 'icons_only' });

  // With the fetch held, nothing newly served can replace the former values, so the read below
  // shows what `setUser` itself does.
  service.controls.hold({ operation: FETCH });
  await userFlags.setUser({ customIDs: { stableID: 'without cached values' } });
  // Undefined rather than the default, because the project is read directly: the fallback is
  // applied in `readFlag.ts`.
  expect(layout()).toBeUndefined();
});

test('only the reads for an experiment log an exposure', async () => {
  // The spies call through, so the hooks still return real values while the options of each read
  // are recorded.
  const [gate, config] = [jest.spyOn(mainFlags, 'gate'), jest.spyOn(mainFlags, 'config')];
  const { result } = await renderHook(() => [
    useFlag('qr_code_logo_toggle_1'),
    useExperimentFlag('black_button_primary'),
    useExperiment('mobile_app_brazil').variant,
  ]);
  expect(result.current).toEqual([true, false, 'control']);
  expect(gate).toHaveBeenCalledWith('qr_code_logo_toggle_1', { recordsExposure: false });
  expect(gate).toHaveBeenCalledWith('black_button_primary', { recordsExposure: true });
  expect(config).toHaveBeenCalledWith('mobile_app_brazil', { recordsExposure: true });
});

test('a field of the wrong type is dropped, and the rest of its config applies', async () => {
  const profilePicture = { width: 300, height: 300, quality: 1 };
  // A field is dropped whole: one bad `width` removes `linkThumbnail`. In the second and fourth
  // configs the only field is mistyped, which leaves nothing, so their defaults apply.
  startService().controls.setFlags({
    configs: {
      mobile_app_config: { minimumVersion: 2, showOutage: true },
      mobile_bottom_tab_style: { variant: null },
      mobile_app_image_settings: { profilePicture, profileBackground: null, linkThumbnail: { width: 'wide' } },
      appearance_selection_onboarding_themes_list: { appearanceThemeKeys: { noir: true } },
    },
  });
  UserStore.setState({ user: null });
  await render(app);
  // Both projects are needed: the tab style comes from the user project, the other configs from
  // the main one.
  await act(() => Promise.all([mainFlags.refresh(), userFlags.refresh()]));

  // The pattern skips the gate, for which this test serves no value.
  expect(screen.getByText(/ true control$/)).toBeOnTheScreen();
  expect(FeatureFlags.getConfig('mobile_app_config')).toEqual({ showOutage: true });
  expect(FeatureFlags.getConfig('mobile_app_image_settings')).toEqual({ profilePicture });
  expect(FeatureFlags.getConfig('appearance_selection_onboarding_themes_list').appearanceThemeKeys).toContain('spray');
});

test('late values apply when they come, after a failure too, but not under a finger', async () => {
  const service = startService();
  await render(app);
  // Loads a round without the outage first, so that the later change to true is visible.
  await act(() => mainFlags.refresh());

  jest.useFakeTimers();
  service.controls.setFlags({ configs: { mobile_app_config: { showOutage: true } } });
  // The flag service's SDK makes three attempts by itself.
  service.controls.refuse({ operation: FETCH, network: true, times: 3 });
  // Not awaited, since the attempts need the fake clock to be advanced below.
  void mainFlags.refresh();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  // The three refusals are used up by now, so this catches the later retry and lets the test
  // choose when its answer arrives.
  service.controls.hold({ operation: FETCH });
  await act(() => jest.advanceTimersByTimeAsync(12_000));
  service.controls.release();
  // The touch comes just as the values do. They are still withheld 500 ms later, and applied by
  // 1500 ms.
  touchObserver.onTouchMove();
  await act(() => jest.advanceTimersByTimeAsync(500));
  // The spaces on both sides single out the middle value, `showOutage`.
  expect(screen.getByText(/ false /)).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText(/ true /)).toBeOnTheScreen();
  jest.useRealTimers();
});
