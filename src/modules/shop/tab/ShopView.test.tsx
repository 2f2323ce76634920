import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { changeLanguage } from '@/i18n/language';
import { renderApp, type AppOptions } from '@test/renderApp';
import { hints } from '../shared/hints';

beforeAll(() => changeLanguage('en'));
afterEach(() => AsyncStorage.removeItem(hints.switchLinksCard.key));

const storefront = 'GetCommerceStoreItemsForAccount';

async function openTab(prepare?: AppOptions['prepare']) {
  const app = await renderApp({ flags: { mobile_store_enabled: true }, prepare });
  await fireEvent.press(screen.getByLabelText('Shop'));
  return app;
}

test('a shop that fails to load is not an empty one, and can be loaded again', async () => {
  await AsyncStorage.setItem(hints.switchLinksCard.key, 'true');
  const { service } = await openTab(({ controls }) => controls.refuse({ operation: storefront, times: 9 }));
  const retry = await screen.findByText('Try Again');
  service.controls.clearFaults();
  await fireEvent.press(retry);
  expect(await screen.findByText('Products')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Add' })).toBeOnTheScreen();
});

const importing = /^Hang tight!/;
const groups = { bannerUserGroups: ['AFFILIATE_LINK_MONETIZATION'] };

test.each([
  ['an empty shop', { items: 'none' }, 'Add a product'],
  ['an empty shop whose products are being imported', { items: 'none', conciergeShopState: 'TYPE_1' }, importing],
  ['a shop with an offer to switch its links', groups, 'Switch Links'],
] as const)('%s', async (_, scenario, text) => {
  await openTab(({ controls }) => controls.setShop({ bannerUserGroups: [], ...scenario }));
  expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('the creator is told once nothing of the shop is visible any more', async () => {
  const { toasts } = await openTab(({ controls }) => controls.setShop({ bannerUserGroups: [], items: 1 }));
  const [toggle] = await screen.findAllByRole('switch');
  await fireEvent(toggle!, 'valueChange', false);
  await waitFor(() => expect(toasts).toMatchObject([{ title: 'There are no visible products on your Shop' }]));
});
