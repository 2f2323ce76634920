import type { AddMode } from '@/navigation/routes/shopParameters';

type Props = {
  addMode?: AddMode;
  /** What is typed into the search field of the screen around it. Without it the catalogue has a search bar of its own. */
  query?: string;
  /** The search bar opens the search screen. */
  enableSearchScreenNavigation?: boolean;
};

/** The catalogue: its sections, or the results of a search. */
export function CatalogContainer(_props: Props) {
  return null;
}
