import type { CollectionFragment, PostFragment } from '@/api/generated/types';
import { useStoreItems } from '../../storefront/useStoreItems';

const contains = (accountProductId: string) => (group: CollectionFragment | PostFragment) =>
  group.storeProducts?.some((product) => product.accountProductId === accountProductId) ?? false;

/** The collections that contain a product, undefined until they have loaded. Those without a title aren't listed. */
export function useGetProductCollections(accountProductId: string) {
  const { items, load } = useStoreItems();
  const collections = items?.filter((item) => item.__typename === 'CommerceCollection');
  const productCollections = collections?.filter(({ title }) => title).filter(contains(accountProductId));
  return { productCollections, load };
}

/** The posts that contain a product, undefined until they have loaded. */
export function useGetProductPosts(accountProductId: string) {
  const { posts, load } = useStoreItems();
  return { productPosts: posts?.filter(contains(accountProductId)), load };
}
