import type { AddMode } from '@/navigation/routes/shopParameters';

type Props = {
  /** Without one, the user is only browsing, and there is no footer. */
  addMode: AddMode | undefined;
  /** Closes the screen, or the flow, when the user is done. */
  close: () => void;
  /** The picked products already belong to the creator. */
  fromMyProducts?: boolean;
  /** The URL that the products were found by. */
  url?: string;
};

/** Says what has been picked, and adds it. Place it last in a view that fills the screen. */
export function AddedProductsFooter(_props: Props) {
  return null;
}
