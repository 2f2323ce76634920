import type { AddMode } from '@/navigation/routes/shopParameters';

type Props = {
  query: string;
  addMode?: AddMode;
};

/** What the catalogue has for a search, with the filters of `ShopSearchFilterStore`. */
export function SearchResults(_props: Props) {
  return null;
}
