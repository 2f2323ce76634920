/*
 * Stacks a product's summary, its figures and one panel with the groups that contain it, with the
 * short link as the footer. The flag decides whether there are tabs to choose the panel with;
 * without them it is the collections. The two panels are different components, so switching tabs
 * unmounts one and mounts the other.
 */
import { useState } from 'react';
import { useFlag } from '@/core/flags/useFlag';
import { QueryScreen } from '@/modules/common';
import type { ShopProduct } from '../../shared/ShopProduct';
import { ShortLinkRow } from '../../shortLinks/ShortLinkRow';
import { useStoreItems } from '../../storefront/useStoreItems';
import { TopTabNavigation } from '../../TopTabNavigation';
import { CollectionsPanel } from './CollectionsPanel';
import { PostsPanel } from './PostsPanel';
import { ProductFigures } from './ProductFigures';
import { ProductSummary } from './ProductSummary';

const collectionsTab = {
  id: 'collections',
  label: 'Shop:productDetailsScreen.collectionsTab',
  Panel: CollectionsPanel,
} as const;
const postsTab = { id: 'posts', label: 'Shop:productDetailsScreen.postsTab', Panel: PostsPanel } as const;
/**
 * The state below holds one of these objects itself, so a tab's label and panel can't get out of
 * step.
 */
const tabs = [collectionsTab, postsTab];

/** A product with its figures, the collections and posts that contain it, and its short link. */
export function ProductOverview({ product }: { product: ShopProduct }) {
  const { load } = useStoreItems();
  const hasTabs = useFlag('mobile_store_enabled');
  const [selected, setSelected] = useState<(typeof tabs)[number]>(collectionsTab);
  // The flag is checked here as well as at the tabs, so a posts tab chosen earlier can't remain
  // without a way back if the flag goes off.
  const { Panel } = hasTabs ? selected : collectionsTab;
  return (
    <QueryScreen
      // The product is there. Each panel shows how its own list loads.
      load={{ ...load, isLoading: false, hasFailed: false }}
      footer={<ShortLinkRow target="product" id={product.accountProductId} />}
      hasFooterDivider
    >
      <ProductSummary product={product} />
      <ProductFigures product={product} />
      {hasTabs && <TopTabNavigation tabs={tabs} selectedTab={selected} onPress={setSelected} />}
      <Panel product={product} />
    </QueryScreen>
  );
}
