import { useEffect } from 'react';
import { useShopSearchHistoryStore } from '../ShopSearchHistoryStore';

/** What the user has searched for, newest first. */
export function useRecentSearches(): readonly string[] {
  const { recentSearches, loadRecentSearches } = useShopSearchHistoryStore();
  useEffect(loadRecentSearches, [loadRecentSearches]);
  return recentSearches;
}

/** The products that the user has opened or picked, newest first. */
export function useRecentlyViewedProducts() {
  const { recentlyViewedProducts, loadRecentlyViewedProducts } = useShopSearchHistoryStore();
  useEffect(loadRecentlyViewedProducts, [loadRecentlyViewedProducts]);
  return recentlyViewedProducts;
}
