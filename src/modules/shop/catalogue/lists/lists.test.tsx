/*
 * Drives the catalogue's list and banner screens through the whole app, with a service whose
 * answers the tests control. A test renders the app, navigates to a route with chosen parameters,
 * and then checks the screen, the current route or the requests that were sent. Faults and delays
 * are set through `service.controls`, and have to be in place before the request that they are
 * meant for.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CommerceVendorsDocument } from '@/api/generated/operations';
import type { FilterFragment } from '@/api/generated/types';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import type { RootParameters } from '@/navigation/routes/RootParameters';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { currentRoute, navigate, renderApp } from '@test/renderApp';
import { press } from '@test/userActions';
import { sampleShopProduct } from '../../cards/sampleRecords';
import { emptySearchFilters } from '../../search/searchFilters';
import { changeNewGroup } from '../../stores/NewGroupStore';

type List = RootParameters[typeof RootRoutes.ShopProductCatalogProductList];

/**
 * Has a null for each filter that isn't set. The test for 'another section' expects just
 * `category` and `maxPrice` in the request, so a null or the `__typename` left among the filters
 * would make it fail.
 */
const sectionFilters: FilterFragment = {
  __typename: 'CommerceCatalogSearchFilter',
  brands: null,
  category: 'wear',
  createdAfter: null,
  createdBefore: null,
  maxPrice: 4000,
  minPrice: null,
  query: null,
  tags: null,
  vendors: null,
};

// A row holds the name for the test, the route's parameters without the title, the operation that
// has to be sent, and the part of its input that matters.
test.each<[string, Omit<List, 'title'>, string, object]>([
  ['the trending section', { id: 'trending' }, 'GetCommerceTrendingProducts', {}],
  ['the recommended section', { id: 'recommended' }, 'GetCommerceProductRecommendations', { numberOfRecs: 50 }],
  [
    'another section',
    { id: 'wear', filters: sectionFilters },
    'SearchCommerceProducts',
    { pageSize: 50, filters: { category: 'wear', maxPrice: 4000 } },
  ],
  ['a section without filters', { id: 'all' }, 'SearchCommerceProducts', { pageSize: 50, filters: emptySearchFilters }],
  [
    'a retailer',
    { id: 'vendors', filters: { vendors: ['loaf'] } },
    'SearchCommerceProducts',
    { pageSize: 120, filters: { vendors: ['loaf'], query: '' } },
  ],
])('the products of %s load, also at the second try', async (_, params, operation, input) => {
  // Refused from the start, so that the list's first request fails and 'Try Again' is there to
  // press.
  const { service } = await renderApp({ prepare: ({ controls }) => controls.refuse({ operation, status: 500 }) });
  await navigate(RootRoutes.ShopProductCatalogProductList, { ...params, title: 'Products' });
  await press('Try Again');
  await screen.findAllByText(/\$\d/);
  // The last request is the one made by the retry. Some operations have their values in `input`
  // and others at the top level, so the body itself is used when there is no `input`.
  const { body } = service.controls.sent({ operation }).at(-1)!;
  expect(Object(body).input ?? body).toEqual(expect.objectContaining(input));
});

test('a search within a retailer keeps the products until the results are there', async () => {
  const { service } = await renderApp();
  const retailer = { id: 'vendors', title: 'Botanist', filters: { vendors: ['botanist'] } };
  await navigate(RootRoutes.ShopProductCatalogProductList, retailer);
  await screen.findByText('Sunday Planter');
  // Keeps the answer back, so that the screen can be checked between typing and results. The first
  // products come from the same operation, so they have to be on the screen before this.
  const release = service.controls.hold({ operation: 'SearchCommerceProducts' });
  await fireEvent.changeText(await screen.findByRole('searchbox', { name: 'Search products' }), 'candle');
  expect(screen.getByText('Sunday Planter')).toBeOnTheScreen();
  release();
  // The old products must also go once the answer is there; keeping them for good would be as
  // wrong as dropping them early.
  await waitFor(() => expect(screen.queryByText('Sunday Planter')).toBeNull());
  expect(await screen.findByText('Midnight Candle')).toBeOnTheScreen();
});

test('while adding, a list shows which products are in the new collection already', async () => {
  await renderApp();
  // Has to be the catalogue id of one product in the list below, as exactly one 'Already added' is
  // expected.
  const inCollection = { catalogInstanceId: 'catalogue-loaf-kitchen-pan-1', accountProductId: 'own' };
  // Stored under the key that the route passes as `editorKey`, which ties the list's add mode to
  // this collection.
  changeNewGroup('editor', { products: [sampleShopProduct(inCollection)] });
  await navigate(RootRoutes.ShopProductCatalogProductList, {
    id: 'kitchen',
    title: 'Loaf',
    filters: { vendors: ['loaf'] },
    addMode: { type: 'collection', isPost: false, editorKey: 'editor' },
  });
  // Waiting for several 'Add' buttons makes sure that the list has loaded before the added
  // products are counted.
  await waitFor(() => expect(screen.getAllByRole('button', { name: 'Add' }).length).toBeGreaterThan(1));
  expect(screen.getAllByText('Already added')).toHaveLength(1);
});

test('a search finds retailers that haven’t loaded yet, and says if it can’t', async () => {
  const { service } = await renderApp();
  // The same variables as in the screen's own query, page size included. Otherwise the cached page
  // wouldn't be found, and the screen would run into the refusal below before it showed a search
  // field.
  const firstPage = { accountUuid: selectedAccountUuid(), first: 28 };
  await client.query({ query: CommerceVendorsDocument, variables: firstPage });
  // Comes after the first page has been fetched, so that only later requests fail, and goes on
  // until `clearFaults`.
  service.controls.refuse({ operation: 'CommerceVendors', status: 500, times: 9 });
  await navigate(RootRoutes.ShopProductCatalogVendorsList, { id: 'vendors' });
  const field = await screen.findByRole('searchbox', { name: 'Search for a retailer' });
  // Matches no retailer of the first page, so the others are needed and their failure shows. The
  // message for no results may only appear after the retry has loaded them.
  await fireEvent.changeText(field, 'no such shop');
  await screen.findByText('Try Again');
  service.controls.clearFaults();
  await press('Try Again');
  await screen.findByText("Can't find what you're looking for?");
  await fireEvent.changeText(field, 'workbench');
  await press(/^Workbench/);
  expect(currentRoute()).toMatchObject({ params: { title: 'Workbench', filters: { vendors: ['workbench'] } } });
});

test('a banner stays while the collections below it fail to load, and passes on the add flow', async () => {
  const addMode = { type: 'myProducts' } as const;
  const { service } = await renderApp();
  service.controls.refuse({ operation: 'CommerceCatalogLayout', status: 500 });
  await navigate(RootRoutes.ShopCatalogBannerList, {
    section: {
      __typename: 'CommerceCatalogLayoutBannerSection',
      id: 'banner',
      title: 'A studio to love',
      subtitle: 'Everything for your corner of clay',
      backgroundColor: null,
      imageAsset: null,
      nextLayout: 'studio',
    },
    addMode,
  });
  // The banner's texts come from the route's `section`, so they don't depend on the request that
  // was refused.
  await screen.findByText('Everything for your corner of clay');
  await press('Try Again');
  await press('See collection, At the wheel', 'link');
  // The same `addMode` has to arrive at the collection, two steps on from where it was passed in.
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({
      name: RootRoutes.ShopCollectionTemplate,
      params: { title: 'At the wheel', addMode },
    }),
  );
});
