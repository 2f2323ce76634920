/*
 * Shows the creator's products as a screen of the add flow and holds the search text, which the
 * field changes and the list receives. The mode from the route goes to the frame, the list and the
 * closing alike, so they agree on where products are added.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { AddProductsFrame } from '../addFlow/AddProductsFrame';
import { AddProductsMyProductsTab } from '../addFlow/allSources/AddProductsMyProductsTab';
import { useCloseAddFlow } from '../addFlow/useCloseAddFlow';
import { useProducts } from '../products/useProducts';
import { MyProductsSearch } from './MyProductsSearch';

/** Adds products that the creator already has to the storefront, a collection or a post. */
export default function AddFromMyProductsView({ route }: ScreenProps<typeof RootRoutes.AddFromMyProducts>) {
  const { addMode } = route.params;
  // Read here just to decide whether there is anything to search: the field stays away while the
  // products load.
  const { products = [] } = useProducts();
  const [query, setQuery] = useState('');
  return (
    <AddProductsFrame addMode={addMode} fromMyProducts close={useCloseAddFlow(addMode)}>
      {products.length > 0 && <MyProductsSearch searchTerm={query} setSearchTerm={setQuery} />}
      <AddProductsMyProductsTab addMode={addMode} query={query} />
    </AddProductsFrame>
  );
}
