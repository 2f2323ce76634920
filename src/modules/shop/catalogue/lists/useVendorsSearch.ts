import type { VendorFragment } from '@/api/generated/types';
import { useFuzzySearch } from '@/modules/common';

const options = { keys: ['id', 'label'], threshold: 0.3 };

/** Searches the retailers that have loaded. */
export const useVendorsSearch = (vendors: readonly VendorFragment[]) => useFuzzySearch(vendors, options);
