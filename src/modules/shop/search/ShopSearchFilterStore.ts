/*
 * Keeps the chosen search filters per account, apart from the screens that set them, so the filter
 * screens and the results share one state.
 */
import { createAccountStore, hookFor } from '@/core/stores';
import { emptySearchFilters, type SearchFilters } from './searchFilters';

type State = {
  filters: SearchFilters;
  setFilters: (filters: SearchFilters) => void;
  resetFilter: (key: keyof SearchFilters) => void;
  resetAllFilters: () => void;
};

/** The filters of the catalogue search, which the results follow. */
export const ShopSearchFilterStore = createAccountStore<State>((set) => ({
  filters: emptySearchFilters,
  setFilters: (filters) => set({ filters }),
  // Takes the single value back from emptySearchFilters and leaves the other filters as they are.
  resetFilter: (key) => set(({ filters }) => ({ filters: { ...filters, [key]: emptySearchFilters[key] } })),
  resetAllFilters: () => set({ filters: emptySearchFilters }),
}));

export const useShopSearchFilterStore = hookFor(ShopSearchFilterStore);
