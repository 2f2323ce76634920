/*
 * Holds the recent searches and the recently viewed products, and ties each list to its place in
 * the device's storage. An action hands a function from the old list to the new one to its stored
 * list, which reads and updates this store through the get and set it was given. It is built with
 * a plain createStore, not createAccountStore, so switching accounts doesn't reset it.
 */
import { createStore } from 'zustand';
import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';
import { hookFor } from '@/core/stores';
import type { ShopProduct } from '../shared/ShopProduct';
import { createStoredList } from './history/storedList';

const MAX_ENTRIES = 100;

type State = {
  /** Newest first, like the products. */
  recentSearches: readonly string[];
  recentlyViewedProducts: readonly ShopProduct[];
  addRecentSearch: (text: string) => void;
  removeRecentSearch: (text: string) => void;
  loadRecentSearches: () => void;
  resetRecentSearches: () => void;
  addRecentlyViewedProducts: (product: ShopProduct) => void;
  removeRecentlyViewedProducts: (product: ShopProduct) => void;
  loadRecentlyViewedProducts: () => void;
  resetRecentlyViewedProducts: () => void;
  resetAllSearchHistory: () => void;
};

/** What the user has searched for and looked at, on this device. It outlives account switches, but not the sign-out. */
export const ShopSearchHistoryStore = createStore<State>((set, get) => {
  // The getter must not run before this initializer has returned, as the store has no state until
  // then.
  const searches = createStoredList<string>({
    key: AsyncStorageKeys.ShopRecentSearches,
    get: () => get().recentSearches,
    set: (recentSearches) => set({ recentSearches }),
  });
  const products = createStoredList<ShopProduct>({
    key: AsyncStorageKeys.ShopRecentlyViewed,
    get: () => get().recentlyViewedProducts,
    set: (recentlyViewedProducts) => set({ recentlyViewedProducts }),
  });

  return {
    recentSearches: [],
    // Adding mug to vase, mug gives mug, vase. The function should depend on its argument alone,
    // since it may have to be applied to entries that are read later.
    addRecentSearch: (text) =>
      searches.change((list) => [text, ...list.filter((other) => other !== text)].slice(0, MAX_ENTRIES)),
    removeRecentSearch: (text) => searches.change((list) => list.filter((other) => other !== text)),
    loadRecentSearches: searches.load,
    resetRecentSearches: searches.clear,

    recentlyViewedProducts: [],
    // Products are compared by id, so a newer copy replaces the older one even if its details
    // differ.
    addRecentlyViewedProducts: (product) =>
      products.change((list) => [product, ...list.filter(({ id }) => id !== product.id)].slice(0, MAX_ENTRIES)),
    removeRecentlyViewedProducts: ({ id }) => products.change((list) => list.filter((other) => other.id !== id)),
    loadRecentlyViewedProducts: products.load,
    resetRecentlyViewedProducts: products.clear,

    resetAllSearchHistory() {
      searches.clear();
      products.clear();
    },
  };
});

export const useShopSearchHistoryStore = hookFor(ShopSearchHistoryStore);
