import { useAllPages } from './lists/useAllPages';
import { useCommerceVendors } from './useCommerceVendors';

/** The whole list of retailers: each page that arrives asks for the next. A page that fails stops this until a retry. */
export function useAllCommerceVendors(first?: number) {
  const { onNextPage, ...retailers } = useCommerceVendors(first);
  return { ...retailers, nextPage: useAllPages(onNextPage) };
}
