/*
 * Drives the picker through the whole rendered app against a test service, whose `controls` hold,
 * refuse or lose the responses of a named operation. The first group edits a saved post and
 * compares what the service stores with what the cache shows. The other tests cover paging,
 * retries, the way to the editor and connecting an account.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import {
  AddCommerceUgcContentToStorefrontPostDocument,
  GetCommerceStoreItemsForAccountDocument,
} from '@/api/generated/operations';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { currentRoute, navigate, renderApp } from '@test/renderApp';
import { press } from '@test/userActions';
import { readNewGroup } from '../stores/NewGroupStore';

/**
 * Numbers start again with each account, so several tiles can have the same name. This takes the
 * first, once at least one is there.
 */
const tile = (name: string) => screen.findAllByRole('checkbox', { name }).then(([first]) => first!);
const pressTile = async (name: string) => userEvent.press(await tile(name));
const pressText = async (text: string) => userEvent.press(await screen.findByText(text));
/** The header, which comes later, has a “Done” too. */
const pressFooter = async () => userEvent.press((await screen.findAllByText('Done'))[0]!);

describe('the media of a saved post', () => {
  // 'no-cache' asks the service and leaves the cache alone, 'cache-only' reads what the app has
  // without a request, and 'network-only' asks the service and fills the cache.
  const readPosts = async (fetchPolicy: 'network-only' | 'no-cache' | 'cache-only') => {
    const variables = { accountUuid: selectedAccountUuid() };
    const { data } = await client.query({ query: GetCommerceStoreItemsForAccountDocument, variables, fetchPolicy });
    return data?.getCommerceStoreItemsForAccount?.posts ?? [];
  };

  /** Replaces the first of a post's two pictures, while another one arrives from the web. */
  async function replaceFirst() {
    const { service, toasts } = await renderApp();
    const post = (await readPosts('network-only')).find(({ ugcContent }) => ugcContent?.length === 2);
    if (!post) throw new Error('The seeds lack a post with two pictures');
    await navigate(RootRoutes.AddNewUgc, { postId: post.id });
    const input = { accountUuid: selectedAccountUuid(), postId: post.id, ugcContent: [{ contentId: 'from the web' }] };
    const mutation = AddCommerceUgcContentToStorefrontPostDocument;
    // 'no-cache' keeps the response out of the cache, so the app doesn't know of this third
    // picture yet.
    await client.mutate({ mutation, variables: { input }, fetchPolicy: 'no-cache' });

    // One picture is deselected and another selected, so saving has one to remove and one to add.
    const [first] = await screen.findAllByRole('checkbox', { checked: true });
    await userEvent.press(first!);
    await pressTile('Instagram 1');
    // Reads the post's content ids from the service or from the cache, depending on the policy.
    // `before`, in contrast, dates from before the web's picture and has two ids.
    const shown = async (fetchPolicy: 'no-cache' | 'cache-only') =>
      (await readPosts(fetchPolicy)).find(({ id }) => id === post.id)?.ugcContent?.map(({ contentId }) => contentId);
    return { service, toasts, before: post.ugcContent?.map(({ contentId }) => contentId) ?? [], shown };
  }

  test('shows at once, keeps what arrived meanwhile, and leaves the post without media at no time', async () => {
    const { service, toasts, before, shown } = await replaceFirst();
    // Both requests are held, so that each state in between can be checked. Calling the returned
    // function lets that request go on.
    const add = service.controls.hold({ operation: 'AddCommerceUgcContentToStorefrontPost' });
    const remove = service.controls.hold({ operation: 'DeleteCommerceUgcContentFromStorefrontPost' });
    await fireEvent.press(screen.getByTestId('HeaderDone'));
    const [, kept] = before;
    const added = expect.stringMatching(/-0$/);
    // Neither request has been answered, yet the cache shows the result. “from the web” is
    // missing, as the cache hasn't seen it.
    expect(await shown('cache-only')).toEqual([kept, added]);
    add();
    // Now the service has four pictures: the removal comes after the addition. In the opposite
    // order, a post whose pictures are all replaced would be empty for a moment.
    await waitFor(async () => expect(await shown('no-cache')).toEqual([...before, 'from the web', added]));
    remove();
    await waitFor(async () => expect(await shown('no-cache')).toEqual([kept, 'from the web', added]));
    // The cache has caught up with the service, including the picture that arrived meanwhile.
    expect(await shown('cache-only')).toEqual([kept, 'from the web', added]);
    expect(toasts).toEqual([]);
  });

  test('stays if the new ones are refused', async () => {
    const { service, toasts, before, shown } = await replaceFirst();
    service.controls.refuse({ operation: 'AddCommerceUgcContentToStorefrontPost' });
    await fireEvent.press(screen.getByTestId('HeaderDone'));
    await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
    // A refused addition must not cost the old picture: it comes back in the cache, and the
    // service still has all three.
    await waitFor(async () => expect(await shown('cache-only')).toEqual([...before, 'from the web']));
    expect(await shown('no-cache')).toEqual([...before, 'from the web']);
  });

  test('is saved if only the responses are lost', async () => {
    const { service, toasts, before, shown } = await replaceFirst();
    // The service carries out both changes, but the app gets no answer. That must not count as a
    // failure, so no toast is expected.
    service.controls.loseResponse({ operation: 'DeleteCommerceUgcContentFromStorefrontPost' });
    service.controls.loseResponse({ operation: 'AddCommerceUgcContentToStorefrontPost' });
    await fireEvent.press(screen.getByTestId('HeaderDone'));
    // Two pictures at first, one from the web, one removed and one added: 2 + 1 - 1 + 1 = 3.
    await waitFor(async () => expect(await shown('cache-only')).toHaveLength(3));
    expect(await shown('no-cache')).not.toContain(before[0]);
    expect(toasts).toEqual([]);
  });
});

test('each Instagram account continues with its own posts', async () => {
  const { service, toasts } = await renderApp();
  await navigate(RootRoutes.AddNewUgc, undefined);
  await tile('Instagram 24');
  // Refused only after the first page is there, so the failure hits “Show more”. The second press
  // goes through.
  service.controls.refuse({ operation: 'GetSocialIntegrations' });
  await pressText('Show more');
  await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
  expect(screen.queryByRole('checkbox', { name: 'Instagram 25' })).toBeNull();
  await pressText('Show more');
  await tile('Instagram 25');
});

test('what fails to load can be loaded again', async () => {
  // Refused before the picker opens, so that its first load is the one that fails.
  await renderApp({ prepare: (service) => service.controls.refuse({ operation: 'GetSocialIntegrations' }) });
  await navigate(RootRoutes.AddNewUgc, undefined);
  await pressText('Try Again');
  expect(await tile('Instagram 1')).toBeTruthy();
});

test('the footer leads to the editor of the new post, and opens no second one', async () => {
  await renderApp();
  await navigate(RootRoutes.AddNewUgc, undefined);
  await pressTile('Instagram 1');
  await pressFooter();
  // Kept for its key: going back to the same screen keeps the key, while a second editor would
  // have another.
  const editor = currentRoute();
  expect(editor).toMatchObject({ name: RootRoutes.ShopPost });

  await press('Add content');
  await pressTile('Instagram 2');
  await pressFooter();
  expect(currentRoute()?.key).toBe(editor?.key);
  // The second visit adds to the first choice instead of replacing it.
  expect(readNewGroup(editor?.key).media).toHaveLength(2);
});

describe('connecting an account', () => {
  // Looked up on each call, so that `request` uses the handler of the current render.
  const page = () => screen.container.queryAll(({ type }) => type === 'WebView')[0];

  /** Opens the platform's page, and returns the URL that it would go to after “Allow”. */
  async function openConnection() {
    await AsyncStorage.setItem(AsyncStorageKeys.ShopOnboardingPostCompleted, 'true');
    const { service, toasts } = await renderApp({ user: 'ines@example.com' });
    await navigate(RootRoutes.AddNewUgc, undefined);
    await pressText('Add from Instagram');
    const { source } = (await waitFor(() => page() ?? Promise.reject(new Error('No page is open')))).props;
    // Nothing renders the web page here, so its HTML is fetched and searched for the link with a
    // code. Ampersands are escaped in HTML and have to be restored.
    const html = await (await service.fetch(source.uri)).text();
    const answer = /href="([^"]+code=[^"]+)"/.exec(html)?.[1]?.replaceAll('&amp;', '&') ?? '';
    const request = (url: string) =>
      act(() => page()?.props.onShouldStartLoadWithRequest({ url, isTopFrame: true, canGoBack: false }));
    return { service, toasts, answer, request };
  }

  test('shows its posts', async () => {
    const { toasts, answer, request } = await openConnection();
    await request(answer);
    await tile('Instagram 1');
    expect(toasts).toMatchObject([{ type: 'success' }]);
  });

  test('shows its posts later if they fail to load', async () => {
    const { service, answer, request } = await openConnection();
    // Connecting succeeds; only reading the accounts is refused, twice, before “Try Again” gets
    // through.
    service.controls.refuse({ operation: 'GetSocialIntegrations', times: 2 });
    await request(answer);
    await pressText('Try Again');
    expect(await tile('Instagram 1')).toBeTruthy();
  });

  test('says so if it is refused', async () => {
    const { service, toasts, answer, request } = await openConnection();
    service.controls.refuse({ operation: 'CreateSocialIntegration' });
    await request(answer);
    await waitFor(() => expect(toasts).toMatchObject([{ type: 'error' }]));
    // The offer to connect is back, so the picker doesn't take the account for connected.
    await screen.findByText('Add from Instagram');
  });
});
