import type { ProductFragment } from '@/api/generated/types';
import type { LoadState } from '@/modules/common';
import type { AddMode } from '@/navigation/routes/shopParameters';

type Props = {
  products: readonly ProductFragment[] | undefined;
  load: LoadState;
  addMode?: AddMode;
};

/** Catalogue products: cards to look at, or rows to pick from. */
export function ProductList(_props: Props) {
  return null;
}
