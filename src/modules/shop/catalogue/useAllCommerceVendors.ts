import { useAllPages } from '@/modules/common';
import { useCommerceVendors } from './useCommerceVendors';

/** The whole list of retailers: each page that arrives asks for the next. A page that fails stops this until a retry. */
export function useAllCommerceVendors(first?: number) {
  const { onNextPage, endCursor, ...retailers } = useCommerceVendors(first);
  return { ...retailers, nextPage: useAllPages({ onNextPage, endCursor }) };
}
