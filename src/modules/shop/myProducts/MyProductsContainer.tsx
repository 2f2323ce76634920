import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ShopProduct } from '@/navigation/routes/shopParameters';

type Props = {
  renderItem: (product: ShopProduct) => ReactElement;
  /** What is typed into the search field of the screen around it. Without it the list has a search field of its own. */
  query?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** All of the creator's products, with a search. */
export function MyProductsContainer(_props: Props) {
  return null;
}
