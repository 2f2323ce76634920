/*
 * Starts the whole app against a local service and drives its navigation from tests. Overrides,
 * stored values, sign-in and `prepare` all come before the first render, so the app starts with
 * them in place. The navigation helpers share one global ref, so call them only after `renderApp`
 * has resolved.
 */
import '@shopify/flash-list/jestSetup';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { App } from '@/App/App';
import { localOverrides } from '@/core/flags/localOverrides';
import { Toast, type ToastOptions } from '@/core/handles/toast';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { RootNavigatorUtils } from '@/navigation/RootNavigatorUtils';
import type { AppParameters } from '@/navigation/routes/RootParameters';
import type { Service } from '../../service/service';
import { startSignedIn } from './renderSignedIn';

export type AppOptions = {
  user?: string;
  /** Gates, configs and experiments, by name. */
  flags?: ReturnType<typeof localOverrides.getState>;
  /** Runs before the app starts: for seeds and faults. */
  prepare?: (service: Service) => unknown;
};

/** Renders the whole app for a signed-in creator of a fresh service, and waits for the tabs. */
export async function renderApp({ user, flags = {}, prepare }: AppOptions = {}) {
  // `true` replaces the whole state, so overrides from an earlier call don't linger.
  localOverrides.setState(flags, true);
  await AsyncStorage.setItem(AsyncStorageKeys.PushNotificationPermissionRequested, 'true');
  await AsyncStorage.setItem(AsyncStorageKeys.ATTPermissionRequested, 'true');
  await AsyncStorage.setItem(AsyncStorageKeys.EarningsUpsellTooltipShown, 'true');
  const { service } = await startSignedIn(user);
  const toasts: ToastOptions[] = [];
  // Toasts land in this array instead of reaching the real `show`. It is the one returned, not the
  // array that `startSignedIn` makes.
  jest.spyOn(Toast, 'show').mockImplementation((toast) => void toasts.push(toast));
  await prepare?.(service);
  await render(<App />);
  await screen.findAllByTestId('tab-bar-button');
  // Tabs on screen don't prove that the ref can navigate yet, and `navigate` relies on it.
  await waitFor(() => expect(RootNavigatorUtils.NavigatorRef.isReady()).toBe(true));
  return { service, toasts };
}

/**
 * Await it, so that the updates it causes are done before the next query.
 */
export const navigate = <Name extends keyof AppParameters>(name: Name, params: AppParameters[Name]) =>
  act(() => RootNavigatorUtils.NavigatorRef.navigate<string>(name, params));

export const goBack = () => act(() => RootNavigatorUtils.NavigatorRef.goBack());

export const currentRoute = () => RootNavigatorUtils.NavigatorRef.getCurrentRoute();
