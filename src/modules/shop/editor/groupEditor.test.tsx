/*
 * Drives the editors through the whole rendered app, against a service whose requests can be
 * refused, held back and read afterwards. `openNew` and `openSaved` render the app, open an editor
 * and return what a test needs to compare: toasts, sent input and stored groups. `readGroups` goes
 * past the app's cache, so what was saved can be told from what is merely shown. A fault has to be
 * set before the action whose request it should hit.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  DeleteCommerceCollectionDocument,
  DeleteCommerceStoreProductDocument,
  GetCommerceStoreItemsForAccountDocument,
} from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { currentRoute, goBack, navigate, renderApp } from '@test/renderApp';
import { returnToApp } from '@test/returnToApp';
import { trackedEvents } from '@test/trackedEvents';
import { enter, press } from '@test/userActions';
import { openGroup } from '../groups/openGroup';
import { openProductDetails } from '../products/openProductDetails';
import { toShopProducts } from '../products/shopProduct';
import type { GroupKind } from '../shared/GroupKind';
import { shopQueue } from '../storefront/shopQueue';
import type { ProductGroup } from '../storefront/storefrontCache';
import { NewGroupStore, readNewGroup } from '../stores/NewGroupStore';
import { ShopBottomSheetStore } from '../stores/ShopBottomSheetStore';

/** The groups as the service holds them. The app's cache learns nothing of them. */
async function readGroups(kind: GroupKind): Promise<readonly ProductGroup[]> {
  const { data } = await client.query({
    query: GetCommerceStoreItemsForAccountDocument,
    variables: { accountUuid: selectedAccountUuid() },
    fetchPolicy: 'no-cache',
  });
  // A response without data gives an empty list, so a test then fails on its own expectation and
  // not in here.
  const { items, posts } = data?.getCommerceStoreItemsForAccount ?? {};
  if (kind === 'post') return posts ?? [];
  // `items` mixes collections with other store items, while posts come in a list of their own.
  return (items ?? []).filter((item) => item.__typename === 'CommerceCollection');
}

/**
 * A group that was not found counts as one without products, which lets callers pass the result of
 * `find` directly.
 */
const productsOf = (group: ProductGroup | undefined) => group?.storeProducts ?? [];
const shownSheet = () => ShopBottomSheetStore.getState().currentScreen;

/** Opens the editor of a new one, with two products and, for a post, a photo. */
async function openNew(kind: GroupKind) {
  const { service, toasts } = await renderApp();
  // Borrows two products of an existing collection, so that the service knows the ids sent with
  // the new group.
  const [one, two] = productsOf((await readGroups('collection')).find((group) => productsOf(group).length > 1));
  const products = toShopProducts([one!, two!]);
  // The contents travel as route params, the same way in which the app opens an editor that is
  // already filled.
  await navigate(kind === 'post' ? RootRoutes.ShopPost : RootRoutes.ShopCollection, {
    contents: { products, media: kind === 'post' ? [{ contentId: 'photo' }] : [] },
  });
  const operation = kind === 'post' ? 'AddCommerceStorefrontPost' : 'AddCommerceCollection';
  return {
    service,
    toasts,
    titles: products.map(({ details }) => details.title),
    products: products.map(({ accountProductId }) => accountProductId),
    // A function, so that it reads the requests at the time of the call. `Object` turns a missing
    // body into an empty object, whose `input` is undefined.
    sent: () => service.controls.sent({ operation }).map(({ body }) => Object(body).input),
  };
}

/** Opens the editor of an existing one that has a title and several products. */
async function openSaved(kind: GroupKind, isPublished = true) {
  const { service, toasts } = await renderApp();
  // Takes the first group that fits. If the test data had none, the test would fail at `group.id`
  // below.
  const group = (await readGroups(kind)).find((one) => {
    return one.active === isPublished && one.title && productsOf(one).length > 1;
  })!;
  await act(() => openGroup(kind, group.id));
  // Asks the service again at each call and gives undefined once the group is deleted. `group`
  // stays as it was at the start, for comparison.
  const stored = async () => (await readGroups(kind)).find(({ id }) => id === group.id);
  return { service, toasts, group, stored };
}

/**
 * With 'no-cache' the app's own cache does not notice the deletion, just as if it had happened on
 * another device.
 */
const deleteElsewhere = (id: string) =>
  client.mutate({
    mutation: DeleteCommerceStoreProductDocument,
    variables: { accountUuid: selectedAccountUuid(), id },
    fetchPolicy: 'no-cache',
  });

/**
 * Deletes through the app's own screens, so in contrast to `deleteElsewhere` the app knows of it
 * at once.
 */
async function deleteFromDetails(id: string) {
  await act(() => openProductDetails(id, true));
  await press('More');
  await press('Delete', 'menuitem');
  await press('Delete product');
}

test('a collection is published under the title in its field, and shared instead of created again', async () => {
  const { service, toasts, products, sent } = await openNew('collection');
  await press('Publish');
  await screen.findByText('Enter a title to publish this collection.');
  // The missing title is caught in the editor, before any request.
  expect(sent()).toEqual([]);

  await fireEvent.changeText(await screen.findByLabelText('Collection title'), 'Winter');
  // Refuses the next attempt to create. The editor has to stay open with its title, so that the
  // same button can be pressed again.
  service.controls.refuse({ operation: 'AddCommerceCollection' });
  await press('Publish');
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  expect(await screen.findByLabelText('Collection title')).toHaveDisplayValue('Winter');

  await press('Publish');
  await screen.findByText('Share your collection!');
  // The refused request counts too: it is at index 0, and the accepted one at index 1.
  expect(sent()[1]).toMatchObject({ title: 'Winter', active: true, accountProductIds: products });
  await waitFor(() =>
    expect(trackedEvents(service)).toContainEqual(
      expect.objectContaining({ eventType: 'ShopProductAddFlowCompleted', numberProductsAdded: 2 }),
    ),
  );

  // The service lists the newest collection first, so this is the one just created.
  const [created] = await readGroups('collection');
  // The share screen has replaced the editor. Going back therefore ends at the tabs, with the
  // sheet open, and not in an editor that could create the collection again.
  await goBack();
  expect(currentRoute()?.name).toBe('Corvessa.LinkEditorList');
  expect(shownSheet()).toMatchObject({ type: 'collectionAdded', collectionId: created?.id, published: true });
  // The editor removes its entry when it unmounts, so nothing of the saved collection is left
  // behind.
  expect(NewGroupStore.getState()).toEqual({});
});

test('a double tap saves one draft of a post, with its photo and the caption that is still being typed', async () => {
  const { service, products, sent } = await openNew('post');
  // Only changes the text, without a blur, so the caption has to be saved from what is in the
  // field.
  await fireEvent.changeText(await screen.findByLabelText('Add a caption...'), 'Look');
  expect(screen.queryByText(/^Enter a title/)).toBeNull();
  const saveDraft = await screen.findByRole('button', { name: 'Save draft' });
  // Holds the response back, so that the second tap comes while the first request is still under
  // way.
  const respond = service.controls.hold({ operation: 'AddCommerceStorefrontPost' });
  await fireEvent.press(saveDraft);
  await fireEvent.press(saveDraft);
  respond();
  await screen.findByText('Share your post!');
  // An array matches only at the same length, so this also proves that there was a single request.
  expect(sent()).toMatchObject([
    { title: 'Look', active: false, accountProductIds: products, ugcContent: [{ contentId: 'photo' }] },
  ]);
  // The description is for published posts only, and this one is a draft.
  expect(screen.queryByText(/^Promote this shoppable post/)).toBeNull();
  await press('Close');
  expect(shownSheet()).toMatchObject({ type: 'postAdded', published: false });
  expect(NewGroupStore.getState()).toEqual({});
});

test('leaving a new collection asks before its products are lost', async () => {
  await openNew('collection');
  await screen.findByText('Products');
  await goBack();
  // The number comes from the two products that `openNew` put in.
  await screen.findByText('You have 2 selected products that will be discarded.');
  await press('Cancel');
  // Cancelling keeps both the editor and its store entry, so the next attempt to leave asks again.
  expect(readNewGroup(currentRoute()?.key).products).toHaveLength(2);
  await goBack();
  await press('Discard');
  await waitFor(() => expect(NewGroupStore.getState()).toEqual({}));
});

// Each row deletes the first product in another way: the app does it itself, learns of it on
// returning to the foreground, or learns of it only from a refused request.
test.each<[GroupKind, way: string, remove: (id: string) => Promise<unknown>]>([
  ['collection', 'from its details', deleteFromDetails],
  ['post', 'on the web before the return', (id) => deleteElsewhere(id).then(() => returnToApp())],
  ['collection', 'on the web meanwhile, once the service has refused it', deleteElsewhere],
])('a new %s is published without a product that was deleted %s', async (kind, _, remove) => {
  const { products, titles, sent } = await openNew(kind);
  await enter(kind === 'post' ? 'Add a caption...' : 'Collection title', 'Winter');
  await screen.findByText(titles[0]!);
  await remove(products[0]!);
  // Only in the last row is the app still unaware, so the first press is refused and makes the
  // product disappear. The comparison is by function, so the second row, which wraps
  // `deleteElsewhere` in another one, is not matched.
  if (remove === deleteElsewhere) await press('Publish');
  await waitFor(() => expect(screen.queryByText(titles[0]!)).toBeNull());
  await press('Publish');
  await screen.findByText(`Share your ${kind}!`);
  // Looks at the last request, because the last row sends two and the first of them still has the
  // deleted product.
  expect(sent().at(-1)).toMatchObject({ accountProductIds: [products[1]] });
});

describe('another one that is made from one of its products', () => {
  /** Opens the second editor, and returns what the first one contains. */
  async function openSecond(kind: GroupKind) {
    const { titles } = await openNew(kind);
    // Remembers the first editor's route. Its key is needed later to read the first entry while
    // the second editor is on top.
    const first = currentRoute();
    await press(new RegExp(`^${titles[0]}`));
    if (kind === 'post') await press('Posts', 'tab');
    await press(`Add to ${kind}`);
    await press(`New ${kind}`);
    // Both editors have the same route name, so the name shows only that an editor is open. The
    // keys tell the two apart.
    await waitFor(() => expect(currentRoute()?.name).toBe(first?.name));
    const titlesIn = (key?: string) => readNewGroup(key).products.map(({ details }) => details.title);
    // The second editor starts with just the product it was opened from. If both shared one entry,
    // the other product would show up here too.
    expect(titlesIn(currentRoute()?.key)).toEqual([titles[0]]);
    return { titles, titlesInFirst: () => titlesIn(first?.key) };
  }

  test.each(['collection', 'post'] as const)('leaves a new %s as it is when it is discarded', async (kind) => {
    const { titles, titlesInFirst } = await openSecond(kind);
    await goBack();
    await press('Discard');
    // Discarding closes only the second editor and ends at the product's details, from where it
    // was opened. The first editor still lies beneath.
    await waitFor(() => expect(currentRoute()?.name).toBe(RootRoutes.ShopProductDetails));
    expect(titlesInFirst()).toEqual(titles);
  });

  test('returns to the first one after it is saved', async () => {
    const { titles, titlesInFirst } = await openSecond('collection');
    await press('Save draft');
    await screen.findByText('Share your collection!');
    await press('Close');
    // The share screen goes back to the details as well, and not to the tabs, because the first
    // editor is still open below with unsaved products.
    await waitFor(() => expect(currentRoute()?.name).toBe(RootRoutes.ShopProductDetails));
    expect(titlesInFirst()).toEqual(titles);
  });
});

test.each<[GroupKind, label: string, operation: string]>([
  ['collection', 'Collection title', 'EditCommerceCollection'],
  ['post', 'Add a caption...', 'EditCommerceStorefrontPost'],
])('a %s is renamed and hidden by one request', async (kind, label, operation) => {
  const { service, stored } = await openSaved(kind);
  // The field keeps the focus, so the new title is not saved yet when the menu is opened.
  await fireEvent.changeText(await screen.findByLabelText(label), 'Renamed');
  await press('More');
  await press('Hide collection', 'menuitem');
  await waitFor(async () => expect(await stored()).toMatchObject({ title: 'Renamed', active: false }));
  // Title and visibility go out together. Two requests would mean that the rename was sent on its
  // own as well.
  expect(service.controls.sent({ operation })).toHaveLength(1);
  // The sheet is for groups that were created or published, so hiding one must not open it.
  expect(shownSheet()).toBeNull();
});

test('deleting a collection whose title was refused, and is being typed again, reports no error', async () => {
  const { service, toasts, stored } = await openSaved('collection');
  service.controls.refuse({ operation: 'EditCommerceCollection', status: 422 });
  await enter('Collection title', 'Refused');
  // `splice(0)` empties the list of toasts as it reads it, so that the last expectation sees only
  // what comes after this error.
  await waitFor(() => expect(toasts.splice(0)).toMatchObject([{ type: 'error' }]));
  // Leaves a second title unsaved in the field at the moment the collection is deleted.
  await fireEvent.changeText(await screen.findByLabelText('Collection title'), 'Renamed');
  await press('More');
  await press('Delete collection', 'menuitem');
  await waitFor(() => expect(service.controls.sent({ operation: 'DeleteCommerceCollection' })).toHaveLength(1));
  expect(await stored()).toBeUndefined();
  // Waits for an empty write in the same queue, so that a late rename of the deleted collection
  // would have had its turn before the toasts are checked.
  await act(() => shopQueue.write(() => Promise.resolve()));
  expect(toasts).toEqual([]);
});

test('a draft is published from the header, and the sheet tells only of what was accepted', async () => {
  const { service, toasts, group, stored } = await openSaved('collection', false);
  service.controls.refuse({ operation: 'EditCommerceCollection' });
  await press('Publish');
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  // The editor is left although the publishing was refused. Only the sheet depends on the answer.
  expect(currentRoute()?.name).toBe('Corvessa.LinkEditorList');
  expect(shownSheet()).toBeNull();

  // The refusal applied to one request, so the second attempt from a reopened editor goes through.
  await act(() => openGroup('collection', group.id));
  await press('Publish');
  await waitFor(() => expect(shownSheet()).toMatchObject({ collectionId: group.id, published: true }));
  expect(await stored()).toMatchObject({ active: true });
});

test('an emptied title is not saved, and does not keep a collection from being hidden', async () => {
  const { group, stored } = await openSaved('collection');
  const field = await screen.findByLabelText('Collection title');
  await fireEvent.changeText(field, '');
  await screen.findByText('Enter a title to publish this collection.');
  // Leaving an empty field puts the saved title back.
  await fireEvent(field, 'blur');
  expect(field).toHaveDisplayValue(group.title!);

  // This time the field is still empty when the menu opens. Hiding has to work all the same, and
  // to leave the stored title alone.
  await fireEvent.changeText(field, '');
  await press('More');
  await press('Hide collection', 'menuitem');
  await waitFor(async () => expect(await stored()).toMatchObject({ title: group.title, active: false }));
});

test('a collection that was deleted elsewhere can only be left', async () => {
  const { group } = await openSaved('collection');
  await screen.findByRole('button', { name: 'More' });
  const input = { accountUuid: selectedAccountUuid(), collectionId: group.id };
  await client.mutate({ mutation: DeleteCommerceCollectionDocument, variables: { input }, fetchPolicy: 'no-cache' });
  // The mutation has gone past the cache, so only this refetch tells the app that the collection
  // is gone.
  await act(() => client.refetchQueries({ include: [GetCommerceStoreItemsForAccountDocument] }));
  await screen.findByText('This collection no longer exists.');
  // The button was there before the deletion, which shows that the header set by the loaded editor
  // has been cleared.
  expect(screen.queryByRole('button', { name: 'More' })).toBeNull();
  await press('Back');
  expect(currentRoute()?.name).toBe('Corvessa.LinkEditorList');
});

test('a saved post loads by itself, and shows its old order when a new one is refused', async () => {
  const { service, toasts } = await renderApp();
  // Has to be read before the faults are set, since `readGroups` uses the very operation that is
  // refused next.
  const post = (await readGroups('post')).find((one) => productsOf(one).length > 1)!;
  // Refuses repeated attempts too, so that the error screen appears even if the request is tried
  // again automatically.
  service.controls.refuse({ operation: 'GetCommerceStoreItemsForAccount', status: 500, times: 9 });
  await act(() => openGroup('post', post.id));
  await screen.findByRole('button', { name: 'Try Again' });
  // Drops the refusals that are left over, so that the retry by hand succeeds.
  service.controls.clearFaults();
  await press('Try Again');

  const titles = productsOf(post).map(({ title }) => title!);
  const gripOf = (title: string) => screen.getByLabelText(`Drag to reorder: ${title}`);
  // The grips tell their positions counted from 1, so the product at index 0 has the value '1'.
  const expectOrder = (order: string[]) =>
    order.forEach((title, index) => expect(gripOf(title)).toHaveAccessibilityValue({ text: `${index + 1}` }));
  await waitFor(() => expectOrder(titles));
  const [first, second, ...others] = titles;
  // Held and refused together: the new order can be seen while the request is under way, and the
  // refusal comes only after `release`.
  const release = service.controls.hold({ operation: 'ReorderCommerceStoreProductsInStorefrontPost' });
  service.controls.refuse({ operation: 'ReorderCommerceStoreProductsInStorefrontPost' });
  // Moves the first product down by one place through the accessibility action of its grip, which
  // needs no drag gesture: A, B, C becomes B, A, C.
  await fireEvent(gripOf(first!), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await waitFor(() => expectOrder([second!, first!, ...others]));
  release();
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  // The old order is back by the time the error is reported.
  expectOrder(titles);
});

test('of a long collection only the rows near the screen are rendered', async () => {
  await renderApp();
  const [product] = toShopProducts(productsOf((await readGroups('collection')).find((group) => productsOf(group)[0])));
  // Copies one product 300 times with the ids '0' to '299', because the keys of the rows come from
  // `id` and must differ.
  const products = Array.from({ length: 300 }, (_, index) => ({ ...product!, id: `${index}` }));
  await navigate(RootRoutes.ShopCollection, { contents: { products, media: [] } });
  // Each rendered row brings an adjustable grip, so counting these counts the rows. Fewer than 30
  // of 300 means that the rest are not mounted.
  expect((await screen.findAllByRole('adjustable')).length).toBeLessThan(30);
});
