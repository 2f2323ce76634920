/*
 * Checks how saved changes, refetches and the queues work together when responses are lost,
 * refused, delayed or held back. Each test signs in against a controllable service, plans what
 * goes wrong there, and then renames a link. It judges the outcome by the title in the cache, the
 * toasts and the number of requests that were sent. The plan has to be in place before the request
 * it is meant for, so the order of the steps within a test matters.
 */
import { addEventListener, fetch as readNetInfo } from '@react-native-community/netinfo';
import { waitFor } from '@testing-library/react-native';
import type { Subscription } from 'rxjs';
import { GetLinksDocument, GetUserDocument, UpdateLinkDocument } from '@/api/generated/operations';
import type { UpdateLinkMutation, UpdateLinkMutationVariables } from '@/api/generated/types';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { startSignedIn } from '@test/renderSignedIn';
import type { Controls } from '../../../service/controls';
import { ApolloClientInstance as client } from './ApolloClient';
import { createQueue } from './queue';
import { refetchQuery } from './refetch';
import { quietIf, saveChange, type Change } from './saveChange';

const list = { query: GetLinksDocument, variables: { numberOfLinks: 1, skip: 0 } };
const operation = 'updateLink';
/**
 * Includes optimistic layers, so while a change is pending this is its new title, not the saved
 * one.
 */
const shown = () => client.readQuery({ ...list, optimistic: true })?.getLinks?.items[0];

let subscription: Subscription;

afterEach(() => subscription.unsubscribe());

/** A feature with one query, mounted twice, and a change that names neither a queue nor a refetch. */
async function mountFeature() {
  const { service, toasts } = await startSignedIn();
  const queryErrors: unknown[] = [];
  // Collects error states of the watched query, which a failing background refetch must not cause.
  subscription = client.watchQuery(list).subscribe(({ error }) => error && queryErrors.push(error));
  subscription.add(client.watchQuery(list).subscribe({}));
  await waitFor(() => expect(shown()).toBeDefined());
  const id = shown()?.id ?? 0;
  type Rename = Change<UpdateLinkMutation, UpdateLinkMutationVariables>;
  const rename = (title: string, options?: Partial<Rename>) =>
    saveChange(client, {
      mutation: UpdateLinkDocument,
      variables: { id, input: { title } },
      optimisticUpdate: (cache) => cache.modify({ id: `Link:${id}`, fields: { title: () => title } }),
      ...options,
    });
  /** A change that builds on the cached title. */
  const appendToTitle = (text: string, options?: Partial<Rename>) =>
    rename(text, { variables: () => ({ id, input: { title: `${shown()?.title} ${text}` } }), ...options });
  // Leaves out the request that loaded the list at the start. The two watchers account for just
  // one, so three `getLinks` requests mean two refetches.
  const refetches = () => service.controls.sent({ operation: 'getLinks' }).length - 1;
  return { controls: service.controls, toasts, queryErrors, rename, appendToTitle, refetches };
}

// The last column is the number of refetches: one where the change may have been saved or the
// cached record may be outdated, none where the service has plainly refused.
test.each<[failure: string, plan: (controls: Controls) => void, refetches: number]>([
  ['a broken connection', (controls) => controls.refuse({ operation, network: true }), 1],
  ['a gateway error', (controls) => controls.refuse({ operation, status: 502 }), 1],
  ['an unreadable response', (controls) => controls.refuse({ operation, status: 200, body: 'Please log in' }), 1],
  ['a missing record', (controls) => controls.refuse({ operation, message: 'Gone', code: 'NOT_FOUND' }), 1],
  ['a refusal by status', (controls) => controls.refuse({ operation, status: 400 }), 0],
  ['a GraphQL error', (controls) => controls.refuse({ operation, message: 'Not today' }), 0],
])('%s is refetched only if it leaves the outcome unknown', async (_, plan, expected) => {
  const { controls, toasts, rename, refetches } = await mountFeature();
  plan(controls);
  // A failed change resolves without data instead of rejecting, so callers need no `catch` for it.
  expect((await rename('New')).data).toBeUndefined();
  expect(refetches()).toBe(expected);
  expect(toasts).toMatchObject([{ type: 'error' }]);
});

test('by default, a lost response refetches the mounted queries', async () => {
  const { controls, rename } = await mountFeature();
  // The service saves the change but its answer never arrives, so the refetch has to bring the new
  // title.
  controls.loseResponse({ operation });
  await rename('New');
  expect(shown()?.title).toBe('New');
});

test('a refetch that fails puts no query into an error state, and is made up for by a change that builds on it', async () => {
  const { controls, queryErrors, rename, appendToTitle } = await mountFeature();
  controls.loseResponse({ operation });
  controls.refuse({ operation: 'getLinks', network: true });
  await rename('New');
  expect(queryErrors).toEqual([]);
  // Without the optimistic update, the title can't come from a guess. The variables are a
  // function, so they are worked out from the cache after the stale list has been read again:
  // "New" plus "and improved".
  await appendToTitle('and improved', { optimisticUpdate: undefined });
  expect(shown()?.title).toBe('New and improved');
});

test('a refetch that keeps failing holds back only the changes that build on it', async () => {
  const { controls, rename, appendToTitle } = await mountFeature();
  const broken = { refetch: refetchQuery({ ...list, variables: { numberOfLinks: 1, skip: -1 } }) };
  controls.loseResponse({ operation });
  await rename('New', broken);
  // This change builds on the cache and names the broken refetch, which makes that refetch
  // required: its failure stops the change.
  expect((await appendToTitle('Related', broken)).data).toBeUndefined();
  // Fixed variables don't depend on what is cached, so the same broken refetch doesn't stop this
  // one.
  expect((await rename('Independent', broken)).data).toBeTruthy();
  expect((await appendToTitle('Unrelated')).data).toBeTruthy();

  controls.loseResponse({ operation });
  await rename('Lost');
  // The broken refetch is still stale in the shared queue, yet its failure is swallowed there, and
  // the default refetch brings the saved title.
  expect(shown()?.title).toBe('Lost');
});

test('what a lost response left stale is refetched when the connection returns', async () => {
  const { controls, rename } = await mountFeature();
  controls.loseResponse({ operation });
  controls.refuse({ operation: 'getLinks', network: true });
  await rename('New');
  // Both the response and the refetch failed, so the optimistic title is gone and the list is
  // still stale.
  expect(shown()?.title).not.toBe('New');

  const connected = await readNetInfo();
  // Plays the return of the connection by calling the registered listeners, which makes the queues
  // read what is stale.
  for (const [listener] of jest.mocked(addEventListener).mock.calls) listener(connected);
  await waitFor(() => expect(shown()?.title).toBe('New'));
});

test('it is also refetched after a while', async () => {
  const { controls, rename } = await mountFeature();
  jest.useFakeTimers({ advanceTimers: true });
  controls.loseResponse({ operation });
  // Two failures cover the refetch right after the change and the first retry, so only a further
  // retry can succeed.
  controls.refuse({ operation: 'getLinks', status: 500, times: 2 });
  await rename('New');
  jest.advanceTimersByTime(5000);
  // Three requests: the initial load and the two that fail.
  await waitFor(() => expect(controls.sent({ operation: 'getLinks' })).toHaveLength(3));
  await waitFor(() => {
    jest.advanceTimersByTime(1000);
    expect(shown()?.title).toBe('New');
  });
  jest.useRealTimers();
});

test('after a long outage it isn’t refetched without a pause', async () => {
  await mountFeature();
  const refetch = jest.fn(() => Promise.reject(new Error('offline')));
  const queue = createQueue({ refetch });
  queue.markStale(client, refetch);
  // The failing refetch is the queue's own, so each read rejects, and the refetch stays stale for
  // the next one. That gives one call per visit.
  for (let visit = 0; visit < 30; visit += 1) await queue.read(() => Promise.resolve()).catch(() => undefined);
  await new Promise((resolve) => setTimeout(resolve, 100));
  // Still 30 after the wait: the scheduled retry hasn't fired within 100 ms, however many failures
  // came before it.
  expect(refetch).toHaveBeenCalledTimes(30);
});

test('a late response to another feature does not overwrite a change', async () => {
  const { controls, rename, refetches } = await mountFeature();
  controls.delay({ operation: 'getLinks', milliseconds: 300 });
  // A queue of its own, so the rename doesn't abort this read. What protects the new title is
  // `fetchQuery`, which asks again when a write has ended in the meantime.
  const reading = createQueue({ refetch: refetchQuery(list) }).refresh(client);
  // The request must be on its way before the rename starts, or it would have nothing outdated to
  // deliver.
  await waitFor(() => expect(refetches()).toBe(1));
  await rename('New');
  await reading;
  expect(shown()?.title).toBe('New');
});

test('a failure that its caller keeps quiet is shown by the change that depended on it', async () => {
  const { controls, toasts, rename } = await mountFeature();
  const capture = jest.spyOn(CrashReporting, 'captureError');
  controls.refuse({ operation, message: 'Invalid key: 1234' });
  const first = quietIf(
    () => true,
    () => rename('New'),
  );
  await first;
  expect(toasts).toEqual([]);
  // The quiet failure is still reported, but without the value that the service put into its
  // message.
  expect(capture.mock.calls.map(([error]) => String(error))).toEqual([expect.not.stringContaining('1234')]);
  await rename('Newer', { dependsOn: first });
  // One toast and one request: the second change was never sent, because the one it depends on had
  // failed.
  expect([toasts.length, controls.sent({ operation }).length]).toEqual([1, 1]);
});

describe('refetchOnSuccess', () => {
  // As for a mutation whose response doesn't carry the record.
  const options = { fetchPolicy: 'no-cache', refetch: refetchQuery(list), refetchOnSuccess: true } as const;

  test('a change whose refetch fails is still saved, stays on screen, and blocks no other', async () => {
    const { controls, toasts, rename } = await mountFeature();
    controls.refuse({ operation: 'getLinks', times: 2 });
    const { data, refetched } = await rename('New', options);
    // The change counts as saved even though `refetched` resolves to false, and the new title
    // stays.
    expect([Boolean(data), await refetched, shown()?.title]).toEqual([true, false, 'New']);
    await rename('Newer');
    expect(toasts).toEqual([]);
  });

  test('a slow refetch neither delays a later change nor replaces its value', async () => {
    const { controls, rename, refetches } = await mountFeature();
    // Nothing here releases the hold, so the first refetch can't finish by itself. The second
    // change aborts it, and the read starts over afterwards.
    controls.hold({ operation: 'getLinks' });
    const first = await rename('New', options);
    await waitFor(() => expect(refetches()).toBe(1));
    const second = await rename('Newer', options);
    expect([await first.refetched, await second.refetched]).toEqual([true, true]);
    // Two refetches in all: the aborted one, and one that serves both changes.
    expect([shown()?.title, refetches()]).toEqual(['Newer', 2]);
  });

  test('the refetch after a lost response is the only one', async () => {
    const { controls, rename, refetches } = await mountFeature();
    controls.loseResponse({ operation });
    // `recoverResponse` supplies the data that the lost response would have carried, so the change
    // succeeds. Recovery and `refetchOnSuccess` both call for a refetch, and one has to do for
    // both.
    const { data, refetched } = await rename('New', { ...options, recoverResponse: () => ({ updateLink: null }) });
    expect([Boolean(data), await refetched, refetches()]).toEqual([true, true, 1]);
  });
});

test('after a lost response, the refetch waits for the rest of the batch', async () => {
  const { controls, rename } = await mountFeature();
  const steps: string[] = [];
  const batch = {};
  const respond = controls.hold({ operation });
  controls.loseResponse({ operation });
  const lost = rename('Lost', { batch, refetch: async () => void steps.push('refetched') });
  // The delay below is meant for the second change, so the first must have been sent already.
  await waitFor(() => expect(controls.sent({ operation })).toHaveLength(1));
  controls.delay({ operation, milliseconds: 100 });
  const slow = rename('Slow', { batch, onSaved: () => steps.push('saved') });
  await waitFor(() => expect(controls.sent({ operation })).toHaveLength(2));
  respond();
  await Promise.all([lost, slow]);
  // A refetch during the slow request could read the record before it is changed, so it has to
  // come after "saved".
  expect(steps).toEqual(['saved', 'refetched']);
});

test('a list that changes while other changes are pending shows so once they are saved', async () => {
  const { controls, rename } = await mountFeature();
  // Puts `currentUser` into the cache, as the second change's optimistic update modifies that
  // field.
  await client.query({ query: GetUserDocument, variables: { platform: 'ios' } });
  let count: number | undefined;
  const watching = client.watchQuery(list).subscribe(({ data }) => (count = data?.getLinks?.items?.length));
  const respond = controls.hold({ operation });
  const saved = [
    rename('One', { fetchPolicy: 'no-cache', optimisticUpdate: () => undefined }),
    rename('Two', {
      fetchPolicy: 'no-cache',
      optimisticUpdate: (cache) => cache.modify({ fields: { currentUser: (user: object) => ({ ...user }) } }),
    }),
  ];
  // Empties the list beneath both pending optimistic layers. The watcher must report the zero
  // items once those layers are gone.
  client.cache.modify({ fields: { getLinks: (links: object) => ({ ...links, items: [] }) } });
  respond();
  await Promise.all(saved);
  await waitFor(() => expect(count).toBe(0));
  watching.unsubscribe();
});
