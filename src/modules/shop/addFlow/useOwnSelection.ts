import { useLayoutEffect } from 'react';
import { ProductSelectorStore } from '../stores/ProductSelectorStore';
import { ShopProductStore } from '../stores/ShopProductStore';

const read = () => ({ picked: ProductSelectorStore.getState(), edited: ShopProductStore.getState() });

const nothing = { picked: ProductSelectorStore.getInitialState(), edited: ShopProductStore.getInitialState() };

function write({ picked, edited }: typeof nothing): void {
  ProductSelectorStore.setState(picked);
  ShopProductStore.setState(edited);
}

/** The open add flows, the latest last, with what was picked and edited in each when the next one covered it. */
const flows: { left: typeof nothing }[] = [];

/**
 * For each screen that an add flow can start from: no flow may find what another has picked or edited. A product's details
 * lead to the editor of a new collection, so another flow can start above this one, which then goes on as it was left.
 */
export function useOwnSelection(): void {
  useLayoutEffect(() => {
    const flow = { left: nothing };
    const below = flows.at(-1);
    if (below) {
      below.left = read();
      write(nothing);
    }
    flows.push(flow);
    return () => {
      const isCovered = flows.at(-1) !== flow;
      flows.splice(flows.indexOf(flow), 1);
      if (!isCovered) write(flows.at(-1)?.left ?? nothing);
    };
  }, []);
}
