/*
 * Checks that a context change appears before the service answers, and that the answer then alters
 * nothing. Each test renders the hooks for a signed-in creator, finds a link by its title and
 * starts a change without waiting for its end. Holding the service opens a gap in which the
 * optimistic state can be seen. The last tests lose the response instead and count the error
 * toasts.
 */
import { act, waitFor } from '@testing-library/react-native';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { musician, potter } from '@test/creators';
import { renderSignedIn } from '@test/renderSignedIn';
import { LinkConfig } from '../constants';
import { useLinks } from '../loading/useLinks';
import { LinkStore } from '../store/LinkStore';
import { useSetLinkContext, type LinkContextChange } from './useSetLinkContext';

async function setUp(title: string, user: string, { hasContext = true } = {}) {
  const { result, ...started } = await renderSignedIn(() => ({ ...useLinks(), ...useSetLinkContext() }), user);
  const find = () => result.current.links?.find((link) => link.title === title);
  await waitFor(() => expect(find()).toBeDefined());
  const id = find()?.id ?? 0;
  // Nulls the context in the cache only, after the list has loaded, so the change finds no earlier
  // fields to build on.
  if (!hasContext) {
    await act(() => ApolloClientInstance.cache.modify({ id: `Link:${id}`, fields: { context: () => null } }));
  }
  const start = async (change: Omit<LinkContextChange<LinkConfig>, 'id'>) => {
    // The pending save is kept in an array because an async function that returned the promise
    // itself would wait for it. `start` can thus resolve while the save is still running, and
    // `end` waits for the result.
    const saving: ReturnType<typeof result.current.setLinkContext>[] = [];
    await act(async () => void saving.push(result.current.setLinkContext({ ...change, id })));
    return { end: () => act(async () => (await Promise.all(saving))[0]) };
  };
  return { ...started, id, start, context: () => find()?.context };
}

const request = 'A plate with your name on it';
const video = { config: LinkConfig.youtubeLink, context: { embedOption: 'LINK_OFF', subscribe: true } } as const;

test.each<[string, string, string, Omit<LinkContextChange<LinkConfig>, 'id'>]>([
  ['a field, beside one that is never read back', 'How a mug is made', potter, video],
  [
    'a shorter list',
    request,
    potter,
    { config: LinkConfig.request, context: { options: [{ title: 'Bowl', amount: 900 }] } },
  ],
  [
    'rows with missing fields',
    'Window Seat',
    musician,
    { config: LinkConfig.musicLink, context: { options: [{ type: 'tidal', visible: true }] } },
  ],
])('%s shows at once as the service will return it, and reaches the store', async (_, title, user, change) => {
  const { service, id, start, context } = await setUp(title, user);
  const before = context();
  // Held before the change starts. Otherwise the answer could arrive first, and the comparison
  // below would set the final state against itself.
  const release = service.controls.hold({ operation: '*' });
  const saving = await start(change);
  await waitFor(() => expect(context()).not.toEqual(before));
  const optimistic = context();
  release();
  await saving.end();
  // The expected value is the optimistic snapshot, not the input, so a difference in any field
  // between the guess and the answer fails the test, in the cached list as well as in the store.
  expect([context(), LinkStore.getState().getLink(id)?.context]).toEqual([optimistic, optimistic]);
});

test('a link without a context gets a complete one', async () => {
  const { service, start, context } = await setUp('How a mug is made', potter, { hasContext: false });
  service.controls.hold({ operation: 'setYoutubeLinkContext' });
  const saving = await start(video);
  // `mute` isn't part of the change, so its null shows that missing fields are filled in rather
  // than left out.
  await waitFor(() =>
    expect(context()).toMatchObject({ __typename: 'YoutubeVideoLinkContext', embedOption: 'LINK_OFF', mute: null }),
  );
  service.controls.release();
  await saving.end();
});

// The number is the count of toasts: 0 when the refetched options match the request and the save
// is recovered, 1 when the change can't be confirmed.
test.each([
  ['counts as saved if the refetch shows it', { options: [{ title: 'Bowl', amount: 900 }] }, 0],
  ['is reported if the refetch can’t show it', { helpCoverFees: true }, 1],
])('a change whose response was lost %s', async (_, context, errors) => {
  const { service, start, toasts } = await setUp(request, potter);
  service.controls.loseResponse({ operation: 'setRequestLinkContext' });
  await (await start({ config: LinkConfig.request, context })).end();
  expect(toasts).toHaveLength(errors);
});
