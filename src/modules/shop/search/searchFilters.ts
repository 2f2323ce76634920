export type SearchFilters = {
  brands: string[];
  /** In cents, as `minPrice`. 0 is no bound. */
  maxPrice: number;
  minPrice: number;
  query: string;
  tags: string[];
  /** Ids of retailers. */
  vendors: string[];
};

export const emptySearchFilters: SearchFilters = {
  brands: [],
  maxPrice: 0,
  minPrice: 0,
  query: '',
  tags: [],
  vendors: [],
};
