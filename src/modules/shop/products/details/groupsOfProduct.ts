import { containsProduct } from '../../storefront/storefrontCache';
import { useStoreItems } from '../../storefront/useStoreItems';

/** The collections that contain a product, undefined until they have loaded. Those without a title aren't listed. */
export function useGetProductCollections(accountProductId: string) {
  const { collections, load } = useStoreItems();
  const productCollections = collections?.filter((group) => group.title && containsProduct(group, accountProductId));
  return { productCollections, load };
}

/** The posts that contain a product, undefined until they have loaded. */
export function useGetProductPosts(accountProductId: string) {
  const { posts, load } = useStoreItems();
  return { productPosts: posts?.filter((post) => containsProduct(post, accountProductId)), load };
}
