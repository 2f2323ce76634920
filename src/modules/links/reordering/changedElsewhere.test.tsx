/*
 * Plays through what happens to the list when links change on the service while the user is away.
 * Each test opens the list signed in, mostly changes links past the cache, returns to the app, and
 * then compares the shown ids with a fresh reading of the service. Held responses and a simulated
 * finger fix the order in which reading, touching and saving meet.
 */
import { act, waitFor } from '@testing-library/react-native';
import { LinkType } from '@/api/generated/enumerations';
import { AddLinkDocument, GetLinksDocument } from '@/api/generated/operations';
import { touchObserver } from '@/platform/touches';
import { ApolloClientInstance as client } from '@/services/graphql/ApolloClient';
import { deleteOnWeb } from '@test/deleteOnWeb';
import { renderSignedIn } from '@test/renderSignedIn';
import { returnToApp } from '@test/returnToApp';
import { useUpdateLink } from '../shared/changes/useUpdateLink';
import { useLinks } from '../shared/loading/useLinks';
import { useReorderLinks } from './useReorderLinks';

const idsOf = (links: readonly { id: number }[] = []) => links.map(({ id }) => id);

async function readService() {
  // Twenty is more than the ten links shown at first, so callers compare only the part of this
  // answer that the list shows.
  const variables = { numberOfLinks: 20, skip: 0 };
  const { data } = await client.query({ query: GetLinksDocument, variables, fetchPolicy: 'no-cache' });
  return idsOf(data?.getLinks?.items);
}

/** Adds two links and deletes one, past the app's cache, while the user is away. */
async function changeOnWeb(deletedId: number) {
  const elsewhere = { fetchPolicy: 'no-cache' } as const;
  for (const url of ['https://one.example', 'https://two.example']) {
    await client.mutate({
      mutation: AddLinkDocument,
      variables: { type: LinkType.Classic, input: { url } },
      ...elsewhere,
    });
  }
  await deleteOnWeb(deletedId);
}

async function openList() {
  const { service, toasts, result } = await renderSignedIn(() => ({
    ...useLinks(),
    ...useReorderLinks(),
    ...useUpdateLink(),
  }));
  await waitFor(() => expect(result.current.links).toHaveLength(10));
  return { controls: service.controls, toasts, result, shown: () => idsOf(result.current.links) };
}

/** Returns the timer that keeps the finger moving. */
function touch() {
  touchObserver.onTouchMove();
  // Whoever calls this must clear the timer, or the touches go on after the test.
  return setInterval(touchObserver.onTouchMove, 50);
}

test('after a return, a drop lands where it was made among the links that the web has now', async () => {
  const { controls, result, shown } = await openList();
  const [first = 0, second = 0, third = 0, fourth = 0, fifth = 0] = shown();
  await changeOnWeb(third);
  const respond = controls.hold({ operation: 'getLinks' });
  await returnToApp();
  // Not awaited yet: the drop is made on the old rows while the new list is still held back. The
  // response is released only afterwards.
  const saving = act(() => result.current.reorderLinks({ id: first, source: 0, destination: 3 }));
  respond();
  expect((await saving).data).toBeDefined();
  const stored = await readService();
  // Say the rows were 1, 2, 3, 4, 5. The web deletes 3 and puts two links on top, and link 1 is
  // dropped below 4. The service then holds new, new, 2, 4, 1, 5, so the slice from 2 to 6 is 2,
  // 4, 1, 5.
  expect(stored.slice(2, 6)).toEqual([second, fourth, first, fifth]);
  await waitFor(() => expect(shown()).toEqual(stored.slice(0, shown().length)));
});

test('after a return, no change waits for a finger, and a switch not even for the list that is read again', async () => {
  const { controls, result, shown } = await openList();
  const [first = 0, second = 0] = shown();
  const finger = touch();
  const respond = controls.hold({ operation: 'getLinks' });
  await returnToApp();
  // Awaited while the list's response is still held, so this would hang if the switch waited for
  // the reading.
  expect((await act(() => result.current.updateLink(second, { active: false }))).data).toBeDefined();
  respond();
  const move = { id: first, source: 0, destination: 3 };
  expect((await act(() => result.current.reorderLinks(move))).data).toBeDefined();
  clearInterval(finger);
});

test('the list changes without a loader, and not under a finger', async () => {
  const { controls, result, shown } = await openList();
  const before = shown();
  await changeOnWeb(before[2] ?? 0);
  const finger = touch();
  await returnToApp();
  // An unchanged list proves nothing until the new reading was sent, so the requests are counted
  // first. The pause after it gives the response time to arrive and be held off by the finger.
  await waitFor(() => expect(controls.sent({ operation: 'getLinks' })).toHaveLength(3));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect([shown(), result.current.isLoadingLinks]).toEqual([before, false]);
  clearInterval(finger);
  // With the finger gone, the held-off change may show. The service is read anew on each attempt.
  await waitFor(async () => expect(shown()).toEqual((await readService()).slice(0, shown().length)));
});

test('a drop of a link that was deleted on the web says so, and leaves no trace', async () => {
  const { toasts, result, shown } = await openList();
  const [first = 0, second = 0] = shown();
  await deleteOnWeb(first);
  await returnToApp();
  await act(() => result.current.reorderLinks({ id: first, source: 0, destination: 3 }));
  expect(toasts).toEqual([{ type: 'error', title: 'This link no longer exists.' }]);
  await waitFor(async () => expect(shown()).toEqual((await readService()).slice(0, shown().length)));
  // The link that was second has moved up, so the failed drop didn't put the deleted one back.
  expect(shown()[0]).toBe(second);
});
