import type { CommerceCatalogSearchFilterInput, FilterFragment } from '@/api/generated/types';
import { emptySearchFilters } from '../../search/searchFilters';

/** The filters of a section or a retailer as the search takes them. A section has a null for each one that it doesn't set. */
export function sectionFilters(filters: Partial<FilterFragment> | null | undefined): CommerceCatalogSearchFilterInput {
  if (!filters) return emptySearchFilters;
  const { __typename, ...fields } = filters;
  return withoutNulls(fields);
}

function withoutNulls<Fields extends object>(fields: Fields): Partial<Fields> {
  const set = { ...fields };
  for (const name in set) if (set[name] === null) delete set[name];
  return set;
}
