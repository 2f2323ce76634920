/*
 * Runs the whole app against a test service and checks that moves, visibility switches and
 * deletions show at once, and are taken back with an error toast when the service refuses them.
 * Each test starts with `openShop` and finds its row by title. Where a refusal is tested, `hold`
 * keeps the answer back so that the early state can be checked, and `release` then lets the
 * refusal arrive. The later attempts in the same test are expected to succeed.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { renderApp } from '@test/renderApp';
import { trackedEvents } from '@test/trackedEvents';

const [plate, record, bottle] = ['Studio Plate', 'Sunday Record', 'Linen Oil Bottle'];
const collection = 'Favourites, part 1';

/** Opens a shop with seven products and, at the end, a collection. */
async function openShop() {
  // Stored before the app renders, so that it already counts as completed when the shop opens.
  await AsyncStorage.setItem(AsyncStorageKeys.ShopShareTooltipCompleted, 'true');
  const { service, toasts } = await renderApp({
    prepare: ({ controls }) => controls.setShop({ items: 8, bannerUserGroups: [] }),
  });
  await fireEvent.press(screen.getByRole('tab', { name: 'Shop' }));
  await screen.findByText(plate);
  return { service, toasts, controls: service.controls };
}

/**
 * Queried anew on each call, because rows move, vanish and return during a test.
 */
const rows = () => screen.getAllByTestId('item-row');

/**
 * Throws when the row is missing, so that a failure names the title. Use `isShown` where the
 * absence itself is being tested.
 */
function rowOf(title: string) {
  const row = rows().find((one) => within(one).queryByText(title));
  if (!row) throw new Error(`No row "${title}"`);
  return within(row);
}

const isShown = (title: string) => rows().some((row) => within(row).queryByText(title));
const gripOf = (title: string) => rowOf(title).getByRole('adjustable');
/**
 * Reads the position from the value of each grip, which counts from 1. `expectOrder(record,
 * bottle, plate)` wants "1", "2" and "3" in turn, and says nothing about the rows after those.
 */
const expectOrder = (...titles: string[]) =>
  titles.forEach((title, index) => expect(gripOf(title)).toHaveAccessibilityValue({ text: `${index + 1}` }));
async function moveDown(title: string) {
  await fireEvent(gripOf(title), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  // The list takes the next move once this one is in the cache.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
}

test('a refused move takes the moves that build on it back as well', async () => {
  const { controls, toasts } = await openShop();
  const operation = 'ReorderCommerceStorefrontItem';
  const release = controls.hold({ operation });
  controls.refuse({ operation });
  // The plate starts first. One step gives record, plate, bottle, and the second gives record,
  // bottle, plate, all while the first request is still held.
  await moveDown(plate);
  await moveDown(plate);
  expectOrder(record, bottle, plate);
  release();
  await waitFor(() => expectOrder(plate, record, bottle));
  // The second move was never sent: it waited for the first and was dropped with it. That is also
  // why there is a single toast.
  expect(controls.sent({ operation })).toHaveLength(1);
  expect(toasts).toMatchObject([{ type: 'error' }]);
});

// The last column is the number of `productVisibilityToggled` events expected at the end: one for
// a product, none for a collection.
test.each([
  [plate, 'EditCommerceStoreProduct', 1],
  [collection, 'EditCommerceCollection', 0],
])(
  'the switch of "%s" sends the value asked for, and returns when that is refused',
  async (title, operation, events) => {
    const { service, controls, toasts } = await openShop();
    const visibility = () => rowOf(title).getByRole('switch');
    // Splitting at the name gives one piece more than there are occurrences, hence the
    // subtraction.
    const toggled = () => JSON.stringify(trackedEvents(service)).split('productVisibilityToggled').length - 1;
    const release = controls.hold({ operation });
    controls.refuse({ operation });
    await fireEvent(visibility(), 'valueChange', false);
    expect(visibility()).not.toBeChecked();
    release();
    await waitFor(() => expect(visibility()).toBeChecked());
    expect(toasts).toMatchObject([{ type: 'error' }]);

    await fireEvent(visibility(), 'valueChange', false);
    await waitFor(() => expect(controls.sent({ operation })).toHaveLength(2));
    // Index 1 is the second attempt. It has to carry `false` again, not the opposite of what was
    // sent before.
    expect(controls.sent({ operation })[1]).toMatchObject({ body: { input: { active: false } } });
    await waitFor(() => expect(toggled()).toBe(events));
    expect(visibility()).not.toBeChecked();
  },
);

test('a collection whose products are all hidden shows as hidden, and switching it on never hides it', async () => {
  const { controls } = await openShop();
  const toggle = (title: string, isVisible: boolean) =>
    fireEvent(rowOf(title).getByRole('switch'), 'valueChange', isVisible);
  // With these four hidden, the collection has no visible product left, so its own switch reads as
  // off without having been touched.
  for (const member of ['Orchard Table Lamp', 'Linen Tote Bag', 'Harbour Teapot', 'Speckled Table Lamp']) {
    await toggle(member, false);
  }
  expect(rowOf(collection).getByRole('switch')).not.toBeChecked();

  await toggle(collection, true);
  const sent = () => controls.sent({ operation: 'EditCommerceCollection' });
  // The switch showed off and still does afterwards, since the products stay hidden. The request
  // must nevertheless say `active: true`.
  await waitFor(() => expect(sent()).toMatchObject([{ body: { input: { active: true } } }]));
  await waitFor(() => expect(rowOf(collection).getByRole('switch')).not.toBeChecked());
});

test.each([
  [plate, 'product', 'Delete product', 'EditCommerceStoreProduct'],
  [collection, 'collection', 'Delete', 'DeleteCommerceCollection'],
])('"%s" is deleted by its swiped row, and comes back if that is refused', async (title, kind, button, operation) => {
  const { service, controls, toasts } = await openShop();
  // Two presses: the button behind the row, labelled for example "Delete product: Studio Plate",
  // and then the one that confirms.
  const remove = async () => {
    await fireEvent.press(rowOf(title).getByRole('button', { name: `${button}: ${title}` }));
    await fireEvent.press(await screen.findByText(button));
  };
  // The quotes make this match the whole title of the event, such as "SwipeToDeleteproduct".
  const deletions = () => JSON.stringify(trackedEvents(service)).includes(`"SwipeToDelete${kind}"`);

  const release = controls.hold({ operation });
  controls.refuse({ operation });
  await remove();
  await waitFor(() => expect(isShown(title)).toBe(false));
  release();
  await waitFor(() => expect(isShown(title)).toBe(true));
  expect(toasts).toMatchObject([{ type: 'error' }]);
  // A refused deletion must not be counted, so the event may appear only after the second attempt.
  expect(deletions()).toBe(false);

  await remove();
  await waitFor(() => expect(deletions()).toBe(true));
  expect(isShown(title)).toBe(false);
});
