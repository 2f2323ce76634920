import { useEffect } from 'react';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ShopSearchHistoryStore, useShopSearchHistoryStore } from '../ShopSearchHistoryStore';

const { loadRecentSearches, loadRecentlyViewedProducts } = ShopSearchHistoryStore.getState();

/** What the user has searched for, newest first. */
export function useRecentSearches(): readonly string[] {
  useEffect(loadRecentSearches, []);
  return useShopSearchHistoryStore(({ recentSearches }) => recentSearches);
}

/** The products that the user has opened or picked, newest first. */
export function useRecentlyViewedProducts(): readonly ShopProduct[] {
  useEffect(loadRecentlyViewedProducts, []);
  return useShopSearchHistoryStore(({ recentlyViewedProducts }) => recentlyViewedProducts);
}
