/*
 * Drives the whole builder through the rendered app and checks the requests sent, the toasts and
 * the route. The service's controls refuse or hold chosen operations, so that failures happen at a
 * known point. The helpers open the builder and pick items by pressing checkboxes, and the tests
 * build on the state they leave.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { musician } from '@test/creators';
import { currentRoute, goBack, navigate, renderApp, type AppOptions } from '@test/renderApp';
import { trackedEvents } from '@test/trackedEvents';
import { press } from '@test/userActions';

const operation = 'addCommerceStoreProduct';

/**
 * Starts from a shop with no items and terms not yet accepted. The caller's prepare runs after
 * that setup, so it can change it. The returned sent reads the request log on each call, which
 * lets waitFor poll it.
 */
async function openBuilder(prepare?: AppOptions['prepare']) {
  const app = await renderApp({
    user: musician,
    prepare(service) {
      service.controls.setShop({ items: 'none', termsAccepted: false });
      prepare?.(service);
    },
  });
  await navigate(RootRoutes.ShopGuidedBuilder, undefined);
  await screen.findByText('Select a few retailers you love');
  const sent = (name: string) => app.service.controls.sent({ operation: name }).map(({ body }) => body);
  return { ...app, sent };
}

/** Long enough for what must not happen. */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 350)));

/**
 * Presses the first checkboxes one after the other. They are toggles, so running it again on the
 * same list would unpick them.
 */
async function pick(count: number) {
  const choices = await screen.findAllByRole('checkbox');
  for (const choice of choices.slice(0, count)) await fireEvent.press(choice);
}

/**
 * Picks 2 retailers and 3 products and ends on the collection step.
 */
async function pickProducts() {
  await pick(2);
  await press('Select Retailers');
  await pick(3);
  await press('Select Products');
}

test('the products that were accepted are published as a collection', async () => {
  const { service, sent, toasts } = await openBuilder();
  await pickProducts();
  // Refuses one of the three additions. The other two get through, hence the 2 products in the
  // collection and in the tracked event.
  service.controls.refuse({ operation });
  await fireEvent.changeText(screen.getByLabelText('Collection title'), 'Studio');
  await press('Publish Collection');

  expect(await screen.findByText('Studio')).toBeOnTheScreen();
  expect(currentRoute()?.name).toBe(HomeTabRoutes.Shop);
  expect(screen.getByText('2 Products')).toBeOnTheScreen();
  const input = { active: true, addedStandalone: false };
  expect(sent(operation)).toMatchObject([{ input }, { input }, { input }]);
  // One toast of each type, in either order; the length check rules out more.
  expect(toasts).toEqual(expect.arrayContaining(['error', 'success'].map((type) => expect.objectContaining({ type }))));
  expect(toasts).toHaveLength(2);
  await waitFor(() => expect(sent('AcceptCommerceMonetizationTerms')).toHaveLength(1));
  expect(trackedEvents(service)).toContainEqual(
    expect.objectContaining({ eventType: 'ShopProductAddFlowCompleted', numberProductsAdded: 2 }),
  );
});

test('what is refused is kept, with one error, and can be published again', async () => {
  const { service, sent, toasts } = await openBuilder();
  await pickProducts();
  // With all three additions refused there is nothing to put in a collection, so fillShop stops
  // before it asks for one.
  service.controls.refuse({ operation, times: 3 });
  await fireEvent.changeText(screen.getByLabelText('Collection title'), 'Studio');
  await press('Publish Collection');
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  // Gives a second error the time to appear, as the wait above ends with the first.
  await settle();
  expect(toasts).toHaveLength(1);
  expect(sent('AddCommerceCollection')).toEqual([]);

  // This time the products are added and only the collection fails, so the next press finds them
  // already in the shop.
  service.controls.refuse({ operation: 'AddCommerceCollection' });
  await press('Publish Collection');
  await waitFor(() => expect(toasts).toHaveLength(2));
  expect(screen.getByLabelText('Collection title')).toHaveDisplayValue('Studio');
  await press('Back');
  await press('Select Products');
  expect(screen.getByLabelText('Collection title')).toHaveDisplayValue('Studio');
  await press('Just add Products');
  await waitFor(() => expect(currentRoute()?.name).toBe(HomeTabRoutes.Shop));
  // Three refused additions and three accepted ones. The last press adds none: it edits the three
  // existing products to be standalone.
  expect(sent(operation)).toHaveLength(6);
  const input = { addedStandalone: true };
  expect(sent('EditCommerceStoreProduct')).toMatchObject([{ input }, { input }, { input }]);
});

test('a double tap adds the products once', async () => {
  const { sent } = await openBuilder();
  await pick(1);
  await press('Select Retailers');
  await pick(1);
  await press('Select Products');
  const add = screen.getByRole('button', { name: 'Just add Products' });
  // Both calls happen in one act, before a render could come between them, so the second one has
  // to be stopped inside the handler.
  await act(() => {
    add.props.onClick();
    add.props.onClick();
  });
  await waitFor(() => expect(sent(operation)).toMatchObject([{ input: { addedStandalone: true } }]));
  await settle();
  expect(sent(operation)).toHaveLength(1);
});

test('a page of retailers that fails can be loaded again, and going back keeps what was picked', async () => {
  const retailers = 'CommerceVendors';
  // The first request is held so that the refusal can be set before it is answered.
  const { service, sent } = await openBuilder(({ controls }) => controls.hold({ operation: retailers }));
  await waitFor(() => expect(sent(retailers)).toHaveLength(1));
  service.controls.refuse({ operation: retailers });
  service.controls.release();
  await press('Try Again');
  await waitFor(() => expect(sent(retailers)).toHaveLength(4));
  expect(screen.queryByText('Try Again')).toBeNull();

  await pickProducts();
  expect(screen.getByText('3 Products')).toBeOnTheScreen();
  await press('Back');
  // The products are still picked after the header's button, and the retailers after the app's own
  // way back, so both ways are covered.
  await waitFor(() => expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(3));
  await goBack();
  await waitFor(() => expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2));
});
