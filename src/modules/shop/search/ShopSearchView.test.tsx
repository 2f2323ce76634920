/*
 * Runs the catalogue search in the rendered app against a test service whose answers can be held
 * back or refused. The helpers type into the field, open the search screen and read the filters
 * that were sent. The tests then follow what the user sees, and look into the stores where the
 * screen doesn't show enough.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as v from 'valibot';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { currentRoute, goBack, navigate, renderApp } from '@test/renderApp';
import { press } from '@test/userActions';
import type { Service } from '../../../../service/service';
import { sampleShopProduct } from '../cards/sampleRecords';
import { ShopSearchFilterStore } from './ShopSearchFilterStore';
import { ShopSearchHistoryStore } from './ShopSearchHistoryStore';

// The history store outlives a test, so entries from one would otherwise show up as suggestions in
// the next.
beforeEach(() => ShopSearchHistoryStore.getState().resetAllSearchHistory());

const field = () => screen.findByRole('searchbox', { name: 'Search millions of products' });

/**
 * Typing alone isn't enough for these tests: the text is also submitted, as with the keyboard's
 * search key.
 */
async function search(text: string) {
  await fireEvent.changeText(await field(), text);
  await fireEvent(await field(), 'submitEditing');
}

async function openSearch(prepare?: (service: Service) => unknown) {
  const app = await renderApp({ prepare });
  await navigate(RootRoutes.ShopSearchScreen, undefined);
  return app;
}

/**
 * Valibot's object schema drops keys that aren't listed, so comparisons see just these four
 * filters. A nullable price may be null but must be present.
 */
const Search = v.object({
  input: v.object({
    filters: v.object({
      query: v.string(),
      vendors: v.array(v.string()),
      minPrice: v.nullable(v.number()),
      maxPrice: v.nullable(v.number()),
    }),
  }),
});
const sentFilters = ({ controls }: Service) =>
  controls.sent({ operation: 'SearchCommerceProducts' }).map(({ body }) => v.parse(Search, body).input.filters);

test('the results are those of the newest text, and a past search repeats, even the last one', async () => {
  const { service } = await openSearch();
  // Holds back the answer for mug while bowl is searched and shown. Once released, it arrives too
  // late and must not replace newer results.
  const release = service.controls.hold({ operation: 'SearchCommerceProducts' });
  await search('mug');
  await search('bowl');
  await screen.findAllByText('Speckled Bowl');
  release();
  await search('vase');
  await screen.findAllByText('Speckled Vase');
  expect(screen.queryByText('Speckled Mug')).toBeNull();

  await fireEvent.changeText(await field(), '');
  // The second round asks for the same text as the first. It works only if the screen clears the
  // requested text from its params after using it.
  for (const _ of ['once', 'again']) {
    await press('See all, Recent searches', 'link');
    await press('mug');
    await screen.findAllByText('Speckled Mug');
    expect(currentRoute()?.name).toBe(RootRoutes.ShopSearchScreen);
    await fireEvent.changeText(await field(), '');
  }
  // Mug was searched first but repeated last, so it moves to the front and is still listed once.
  expect(ShopSearchHistoryStore.getState().recentSearches).toEqual(['mug', 'vase', 'bowl']);
});

test('the filters narrow the results until the search is left', async () => {
  const { service } = await openSearch();
  await search('mug');
  await press('Retailers');
  await press(/^Botanist/, 'checkbox');
  await press(/^Amazon/, 'checkbox');
  await press('Confirm');
  await press('Price');
  const minimum = await screen.findByTestId('FloatingInput_Minimum_TextInput');
  // The unfinished "12," has to stay as typed, or the decimals could never be entered.
  await fireEvent.changeText(minimum, '12,');
  expect(minimum).toHaveProp('value', '$12,');
  await fireEvent.changeText(minimum, '12,5');
  await press('Confirm');
  expect(await screen.findByText('$12.5+')).toBeOnTheScreen();
  expect(screen.getByText('Retailers (2)')).toBeOnTheScreen();
  // The comma counts as a decimal point here: 12,5 is 12.5 dollars, sent as 1250 hundredths. The
  // untouched maximum goes out as null.
  await waitFor(() =>
    expect(sentFilters(service).at(-1)).toEqual({
      query: 'mug',
      vendors: ['botanist', 'amazon'],
      minPrice: 1250,
      maxPrice: null,
    }),
  );
  await goBack();
  // In the store, 0 stands for a price without a limit, while the service is sent null.
  await waitFor(() => expect(ShopSearchFilterStore.getState().filters).toMatchObject({ vendors: [], minPrice: 0 }));
});

test('all retailers can be chosen, and a page that fails says so', async () => {
  const { service } = await renderApp();
  const operation = 'CommerceVendors';
  const release = service.controls.hold({ operation });
  await navigate(RootRoutes.ShopFilterByRetailer, undefined);
  // The request has to be waiting before the refusal is set up, so that the order of the two is
  // fixed.
  await waitFor(() => expect(service.controls.sent({ operation })).toHaveLength(1));
  service.controls.refuse({ operation });
  release();
  await press('Try Again');
  expect(await screen.findByRole('checkbox', { name: /^Amazon/ })).toBeOnTheScreen();
  // Three requests in all, counting the one that failed and its retry.
  expect(service.controls.sent({ operation })).toHaveLength(3);
});

test('a suggestion counts as sent only once it is accepted', async () => {
  const { service, toasts } = await openSearch();
  const operation = 'SubmitCommerceProductNotFoundFeedback';
  service.controls.refuse({ operation });
  await search('unobtainium');
  await press('Share');
  // toMatchObject also compares the length of an array, so there must be exactly one toast. The
  // Share button has to remain usable for the second try.
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  await press('Share');
  expect(await screen.findByText('Shared!')).toBeOnTheScreen();
  expect(service.controls.sent({ operation }).at(-1)?.body).toMatchObject({ input: { feedbackText: 'unobtainium' } });
});

// Opening a product normally puts it at the front. From this list that would make the rows jump,
// so Bowl must still be last after going back.
test('a recently viewed product keeps its place in the list when it is opened from there', async () => {
  await renderApp();
  for (const title of ['Bowl', 'Vase', 'Mug']) {
    ShopSearchHistoryStore.getState().addRecentlyViewedProducts(sampleShopProduct({ id: title, title }));
  }
  await navigate(RootRoutes.ShopRecentlyViewedProductsScreen, undefined);
  // The pattern matches whole titles only, which makes the children of each match a plain string
  // in the order shown.
  const titles = async () => (await screen.findAllByText(/^(Bowl|Vase|Mug)$/)).map(({ props }) => props.children);
  expect(await titles()).toEqual(['Mug', 'Vase', 'Bowl']);
  await press(/Bowl/);
  await waitFor(() => expect(currentRoute()?.name).toBe(RootRoutes.ViewCatalogProduct));
  await goBack();
  expect(await titles()).toEqual(['Mug', 'Vase', 'Bowl']);
});
