import { createAccountStore, hookFor } from '@/core/stores';
import { emptySearchFilters, type SearchFilters } from './searchFilters';

type State = {
  filters: SearchFilters;
  setFilters: (filters: SearchFilters) => void;
  resetAllFilters: () => void;
};

/** The filters of the catalogue search, which the results follow. */
export const ShopSearchFilterStore = createAccountStore<State>((set) => ({
  filters: emptySearchFilters,
  setFilters: (filters) => set({ filters }),
  resetAllFilters: () => set({ filters: emptySearchFilters }),
}));

export const useShopSearchFilterStore = hookFor(ShopSearchFilterStore);
