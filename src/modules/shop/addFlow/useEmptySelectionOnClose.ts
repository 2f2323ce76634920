import { useEffect } from 'react';
import { ProductSelectorStore } from '../stores/ProductSelectorStore';
import { ShopProductStore } from '../stores/ShopProductStore';

/** For each screen that an add flow can start from: the next flow must not find what this one picked or edited. */
export function useEmptySelectionOnClose(): void {
  useEffect(
    () => () => {
      ProductSelectorStore.getState().resetStore();
      ShopProductStore.getState().reset();
    },
    [],
  );
}
