/*
 * Checks how the search history behaves in memory and in storage together. The first group drives
 * createStoredList on its own with a plain object as memory, which allows a fresh list per test,
 * as after a restart. The last two tests use the real store, which lives on between them, so both
 * reset it first.
 */
import { waitFor } from '@testing-library/react-native';
import { registerUserReactions } from '@/App/userReactions';
import { accountChanged, sessionEnded } from '@/core/session/events';
import { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { createStoredList } from './history/storedList';
import { ShopSearchHistoryStore } from './ShopSearchHistoryStore';

const key = AsyncStorageKeys.ShopRecentSearches;
/**
 * With nothing stored, the fallback text 'null' is parsed to null, which is what a cleared list is
 * expected to leave.
 */
const stored = async () => JSON.parse(await AsyncStorage.getItem(key, 'null'));

describe('a list that was stored in an earlier run', () => {
  async function start(text: string) {
    await AsyncStorage.setItem(key, text);
    const memory: { list: readonly string[] } = { list: [] };
    const history = createStoredList<string>({ key, get: () => memory.list, set: (list) => (memory.list = list) });
    return { memory, history };
  }
  const add = (text: string) => (list: readonly string[]) => [text, ...list];

  test.each([
    ['keeps its entries', '["vase","mug"]', ['bowl', 'plate', 'vase', 'mug']],
    ['starts anew if it is unreadable', '["vase"', ['bowl', 'plate']],
  ])('%s when others are added before it is read', async (_, text, expected) => {
    // Nothing has been loaded yet, so both changes happen before the stored entries are known.
    // Memory shows bowl and plate at once, and the same changes then have to end up in front of
    // vase and mug.
    const { memory, history } = await start(text);
    history.change(add('plate'));
    history.change(add('bowl'));
    expect(memory.list).toEqual(['bowl', 'plate']);
    await waitFor(async () => expect(await stored()).toEqual(expected));
    expect(memory.list).toEqual(expected);
  });

  test('stays empty if it is cleared while it is being read', async () => {
    const { memory, history } = await start('["vase"]');
    history.load();
    // The read started by load is still under way. Its result must not bring vase back afterwards.
    history.clear();
    await waitFor(async () => expect(await stored()).toBeNull());
    expect(memory.list).toEqual([]);
  });

  test('is read again after a failure, and is not overwritten until then', async () => {
    const { memory, history } = await start('["vase"]');
    // Only the next read fails, and later ones reach the storage again. Bowl must stay out of the
    // storage meanwhile, or it would overwrite the unread vase. The second load then joins the
    // two.
    jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('Storage is locked'));
    history.change(add('bowl'));
    await waitFor(async () => expect(await stored()).toEqual(['vase']));
    history.load();
    await waitFor(() => expect(memory.list).toEqual(['bowl', 'vase']));
  });
});

test('a search is listed once, the newest first, and the 101st drops the oldest', () => {
  const { addRecentSearch, removeRecentSearch, resetRecentSearches } = ShopSearchHistoryStore.getState();
  const searches = () => ShopSearchHistoryStore.getState().recentSearches;
  resetRecentSearches();
  // Upper and lower case count as different texts, so Mug and mug both stay, while the second vase
  // moves to the front.
  for (const text of ['Mug', 'vase', 'mug', 'vase']) addRecentSearch(text);
  expect(searches()).toEqual(['vase', 'mug', 'Mug']);
  removeRecentSearch('mug');
  // Without mug, two entries are left: vase and Mug. 99 more make 101, so Mug falls off the end
  // and vase is the last of 100.
  for (let count = 0; count < 99; count += 1) addRecentSearch(`bowl ${count}`);
  expect([searches().length, searches().at(-1)]).toEqual([100, 'vase']);
});

test('the history outlives an account switch, but not the sign-out', async () => {
  registerUserReactions();
  ShopSearchHistoryStore.getState().resetAllSearchHistory();
  ShopSearchHistoryStore.getState().addRecentSearch('vase');
  await accountChanged.emit();
  expect(await stored()).toEqual(['vase']);
  await sessionEnded.emit();
  expect([ShopSearchHistoryStore.getState().recentSearches, await stored()]).toEqual([[], null]);
});
