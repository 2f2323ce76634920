/*
 * Tests how appearance changes travel from the hooks through the write queue to the service and
 * back into the store. Each test opens a signed-in page, waits until its settings have loaded, and
 * then has the service hold, refuse or lose chosen requests. The outcome is read in several
 * places: the hooks' result, the store, the requests sent, the toasts and the tracked events.
 */
import { act, waitFor } from '@testing-library/react-native';
import { AvatarMode } from '@/api/generated/enumerations';
import { musician } from '@test/creators';
import { renderSignedIn } from '@test/renderSignedIn';
import { selectedAccount, switchAccount } from '@test/switchAccount';
import { trackedEvents } from '@test/trackedEvents';
import { usePageChangedAt } from './pageChanges';
import { useAppearance } from './useAppearance';
import { useAppearanceSettings } from './useAppearanceSettings';
import { AppearanceStore } from './useAppearanceStore';

const SETTINGS = 'AppearanceSettings';
/**
 * An answer that succeeds but holds no settings, unlike a refusal with an error status.
 */
const noRecord = { operation: SETTINGS, status: 200, body: { data: { appearanceSettings: null } } };
const payload = { appearanceFeature: 'theme', appearanceAttributePrimary: 'lake-black' };

const usePage = () => ({ ...useAppearance(), ...useAppearanceSettings(), changedAt: usePageChangedAt() });
/**
 * Returns the stored object itself. Both `update` and `refresh` put a new object in its place, so
 * a `toBe` on it proves that neither has run.
 */
const page = () => AppearanceStore.getState().state;

/**
 * The key in `update` is built once, from the account selected at opening. After a switch it still
 * names the first account.
 */
async function openPage() {
  const { service, toasts, result } = await renderSignedIn(usePage, musician);
  await waitFor(() => expect(result.current.status).toBe('loaded'));
  const { controls } = service;
  const update = `PUT /rest/account/${selectedAccount()?.id}`;
  const results: boolean[] = [];
  return {
    results,
    /** Starts a write without waiting for it. */
    rename: (title: string) =>
      act(async () => void result.current.update('pageTitle', title, payload).then((isSaved) => results.push(isSaved))),
    controls,
    toasts,
    result,
    update,
    writes: () => controls.sent({ operation: update }).map(({ body }) => body),
    // Opening the page has already read the settings once, so a count of 2 means one re-read.
    reads: () => controls.sent({ operation: SETTINGS }).length,
    events: () => trackedEvents(service),
  };
}

test('writes go in turn, and a re-read that was overtaken replaces nothing', async () => {
  const { controls, results, rename, update, writes, reads } = await openPage();
  const titles: string[] = [];
  // Notes a title only when it differs from the last one noted. A late re-read that put an older
  // title back would therefore add a fourth entry.
  AppearanceStore.subscribe(({ state }) => state.pageTitle !== titles.at(-1) && titles.push(state.pageTitle));

  controls.hold({ operation: update });
  await rename('First');
  await rename('Second');
  // "Second" has been chosen too, but stays unsent as long as the answer to "First" is held.
  await waitFor(() => expect(writes()).toEqual([{ account: { page_title: 'First' } }]));
  controls.hold({ operation: SETTINGS, times: 2 });
  controls.release();
  // A re-read is now under way, so "Third" is chosen while its answer is still to come.
  await waitFor(() => expect(reads()).toBe(2));
  await rename('Third');
  controls.release();

  await waitFor(() => expect(selectedAccount()?.pageTitle).toBe('Third'));
  expect([titles, results]).toEqual([
    ['First', 'Second', 'Third'],
    [true, true, true],
  ]);
});

test('a refused change says so once, and leaves everything as it was', async () => {
  const { controls, toasts, result, update, events } = await openPage();
  const before = page();
  controls.refuse({ operation: update, status: 422 });
  // Resolves to false instead of rejecting, so a caller needs no catch.
  await act(async () => expect(await result.current.update('theme', 'lake-black', payload)).toBe(false));
  expect(toasts).toMatchObject([{ type: 'error', message: 'Error updating account, please try again later.' }]);
  expect(page()).toBe(before);
  // `loading` is false only if the count of pending writes went back to 0 after the refusal too.
  expect(result.current).toMatchObject({ loading: false, changedAt: 0 });
  expect(events()).toEqual([]);
});

test('a change whose response was lost counts as saved', async () => {
  const { controls, toasts, result, update, writes } = await openPage();
  controls.loseResponse({ operation: update });
  // With a background colour among the changes, the luminance isn't compared when the store is
  // checked for the change. "dark" on white thus can't make a saved change look lost.
  const changes = { avatarMode: AvatarMode.Hero, luminance: 'dark', backgroundColor: '#FFFFFF' };
  await act(async () => expect(await result.current.updateMulti(changes)).toBe(true));
  // One write means that the change was found in the refreshed settings and not sent a second
  // time.
  expect([toasts, writes().length]).toEqual([[], 1]);
});

test('a change whose response was lost counts as saved although the user’s record can’t be read', async () => {
  const { controls, toasts, result, update } = await openPage();
  controls.loseResponse({ operation: update });
  // Whether the change was made is judged by the appearance store alone, so failing reads of the
  // user must not turn the result into false.
  controls.refuse({ operation: 'GetUser', status: 500, times: 9 });
  await act(async () => expect(await result.current.update('theme', 'lake-black')).toBe(true));
  expect([toasts, page().theme]).toEqual([[], 'lake-black']);
});

test('a write that ends after a switch of accounts changes nothing of the next account', async () => {
  const { controls, toasts, result, results, rename, update, events } = await openPage();
  // One write is now on its way and one is queued behind it, so the switch meets both cases.
  const release = controls.hold({ operation: update });
  await rename('Sent');
  await rename('Waiting');
  await switchAccount();
  await waitFor(() => expect(result.current.status).toBe('loaded'));
  // Taken only after the next account has loaded, because that load replaces the state itself.
  const next = page();
  release();
  await waitFor(() => expect(results).toEqual([false, false]));
  expect(page()).toBe(next);
  expect([toasts, events(), result.current.changedAt]).toEqual([[], [], 0]);
  // Counts the PUT requests to whichever account, so the waiting write went neither to the old
  // account nor to the new one.
  expect(controls.sent().filter(({ operation }) => operation.startsWith('PUT'))).toHaveLength(1);
});

test('the page reloads although the settings can’t be read again, and no empty answer replaces them', async () => {
  const { controls, result, events } = await openPage();
  // Meets the re-read that follows the write, as the page's own first read is already over.
  controls.refuse(noRecord);
  await act(() => result.current.update('theme', 'lake-black', payload));
  await waitFor(() => expect(result.current.changedAt).toBeGreaterThan(0));
  // The title shows that the other settings are still there: a state built from an empty record
  // would have '' for it.
  expect(page()).toMatchObject({ theme: 'lake-black', pageTitle: selectedAccount()?.pageTitle });
  await waitFor(() => expect(events()).toMatchObject([{ eventType: 'AppearanceUpdatedMobile', ...payload }]));
});
