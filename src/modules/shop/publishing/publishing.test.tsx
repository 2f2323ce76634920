import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { changeLanguage } from '@/i18n/language';
import { Authentication } from '@/services/authentication/Authentication';
import { SignedIn, startSignedIn } from '@test/renderSignedIn';
import { switchAccount } from '@test/switchAccount';
import { PublishShopToggle } from './PublishShopToggle';

beforeAll(() => changeLanguage('en'));
afterEach(() => jest.useRealTimers());

const operation = 'SetIsStoreEnabled';
const offer = () => screen.findByLabelText('Publish your Shop');

async function showBanner() {
  const app = await startSignedIn('theo@example.com');
  await render(<PublishShopToggle />, { wrapper: SignedIn });
  const requests = () => app.service.controls.sent({ operation });
  return { ...app, requests };
}

/** Flips the switch, and lets the banner's three seconds pass. */
async function publish(meanwhile?: () => unknown) {
  const toggle = await offer();
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  await fireEvent(toggle, 'valueChange', true);
  expect(screen.getByLabelText('Your Shop is live!')).toBeDisabled();
  await meanwhile?.();
  await act(async () => {
    jest.advanceTimersByTime(3000);
    jest.useRealTimers();
  });
}

test('the banner publishes the shop, also if its tab is left, and then is gone', async () => {
  const { requests } = await showBanner();
  await publish(() => screen.unmount());
  await waitFor(() => expect(requests()).toHaveLength(1));
  await render(<PublishShopToggle />, { wrapper: SignedIn });
  await waitFor(() => expect(screen.queryByRole('switch')).toBeNull());
});

test('a refused publication brings the offer back', async () => {
  const { service, toasts } = await showBanner();
  service.controls.refuse({ operation });
  await publish();
  expect(await offer()).toBeEnabled();
  expect(toasts).toMatchObject([{ type: 'error' }]);
});

test.each([
  ['an account switch', switchAccount],
  ['a sign-out', () => act(() => Authentication.logout())],
])('%s drops the publication', async (_, leave) => {
  const { requests } = await showBanner();
  await publish(leave);
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(requests()).toEqual([]);
});
