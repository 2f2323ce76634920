/*
 * Drives `useAllPages` through a list whose requests stay open until a test ends them. Each test
 * rerenders with a new cursor to stand for an arrived page, then compares the cursors requested so
 * far. This covers the order of pages, failure and retry, a refresh, and pausing.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useAllPages } from './useAllPages';

/** A list of three pages. Like that of a careless caller, its `onNextPage` is a new function at each render. */
async function renderPages() {
  // Holds each request in the order it was sent, so `requests[1]` is the second one sent,
  // whichever page it was for.
  const requests: { cursor: string; respond: () => void; fail: () => void }[] = [];
  const request = (cursor: string) =>
    new Promise<void>((resolve, reject) =>
      requests.push({ cursor, respond: resolve, fail: () => reject(new Error('offline')) }),
    );
  // The cursor `end` leaves `onNextPage` undefined, which marks the last page. `isNeeded` is left
  // out at first, so the hook's default of true applies.
  const { result, rerender } = await renderHook(
    ({ endCursor, isNeeded }: { endCursor: string; isNeeded?: boolean }) =>
      useAllPages({ endCursor, isNeeded, onNextPage: endCursor === 'end' ? undefined : () => request(endCursor) }),
    { initialProps: { endCursor: 'one' } },
  );
  return { result, rerender, requests, sent: () => requests.map(({ cursor }) => cursor) };
}

test('each page is requested once, after the one before it, however often the list renders', async () => {
  const { result, rerender, requests, sent } = await renderPages();
  // One rerender for each of the three letters, with the cursor unchanged.
  for (const _letter of 'mug') await rerender({ endCursor: 'one' });
  await act(async () => requests[0]?.respond());
  // The response renders a moment after the request has ended.
  await rerender({ endCursor: 'one' });
  // The request is no longer pending here. What prevents a second one is that neither `isLoading`
  // nor the cursor has changed, so the effect doesn't run again.
  expect(sent()).toEqual(['one']);

  await rerender({ endCursor: 'two' });
  expect(sent()).toEqual(['one', 'two']);
  await rerender({ endCursor: 'end' });
  expect(sent()).toEqual(['one', 'two']);
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: false });
});

test('a failure stops the pages until a retry', async () => {
  const { result, rerender, requests, sent } = await renderPages();
  await act(async () => requests[0]?.fail());
  await rerender({ endCursor: 'one' });
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: true });
  expect(sent()).toEqual(['one']);
  // Clearing the failure turns `isLoading` from false to true, and that change runs the effect
  // again for the same cursor.
  await act(async () => result.current.onRetry());
  expect(result.current).toMatchObject({ isLoading: true, hasFailed: false });
  expect(sent()).toEqual(['one', 'one']);
});

test('after a refresh, the page that had failed is requested again', async () => {
  const { result, rerender, requests, sent } = await renderPages();
  await act(async () => requests[0]?.respond());
  await rerender({ endCursor: 'two' });
  await act(async () => requests[1]?.fail());
  // Going back to the first cursor stands for the refresh. It clears the failure kept for `two`,
  // and `one` can be sent again because its earlier request has ended.
  await rerender({ endCursor: 'one' });
  await act(async () => requests[2]?.respond());
  await rerender({ endCursor: 'two' });
  expect(sent()).toEqual(['one', 'two', 'one', 'two']);
  expect(result.current).toMatchObject({ isLoading: true, hasFailed: false });
});

test('pages load only while they are needed, and a pending one isn’t requested again', async () => {
  const { rerender, sent } = await renderPages();
  await rerender({ endCursor: 'one', isNeeded: false });
  // The effect does run again here, but `one` is still in the pending set, so `load` returns
  // early.
  await rerender({ endCursor: 'one', isNeeded: true });
  expect(sent()).toEqual(['one']);
  // A new cursor alone sends nothing while `isNeeded` is false; the request for `two` follows once
  // it is true again.
  await rerender({ endCursor: 'two', isNeeded: false });
  expect(sent()).toEqual(['one']);
  await rerender({ endCursor: 'two', isNeeded: true });
  expect(sent()).toEqual(['one', 'two']);
});
