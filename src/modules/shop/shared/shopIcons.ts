import Bookmark from 'lucide-react-native/icons/bookmark';
import Compass from 'lucide-react-native/icons/compass';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';

/** Icons that only the shop uses, for the kit's `Icon`. */
export const shopIcons = {
  collection: LayoutGrid,
  explore: Compass,
  myProducts: Bookmark,
  product: ShoppingBag,
};
