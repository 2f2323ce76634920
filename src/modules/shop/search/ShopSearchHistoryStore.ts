import { createStore } from 'zustand';
import { hookFor } from '@/core/stores';
import type { ShopProduct } from '@/navigation/routes/shopParameters';

type State = {
  recentSearches: readonly string[];
  recentlyViewedProducts: readonly ShopProduct[];
  addRecentSearch: (text: string) => void;
  addRecentlyViewedProducts: (product: ShopProduct) => void;
};

/** What the user has searched for and looked at. */
export const ShopSearchHistoryStore = createStore<State>(() => ({
  recentSearches: [],
  recentlyViewedProducts: [],
  addRecentSearch: () => undefined,
  addRecentlyViewedProducts: () => undefined,
}));

export const useShopSearchHistoryStore = hookFor(ShopSearchHistoryStore);
