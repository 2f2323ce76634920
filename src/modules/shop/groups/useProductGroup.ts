import { useFragment } from '@apollo/client/react';
import { useMemo } from 'react';
import { CollectionFragmentDoc, PostFragmentDoc } from '@/api/generated/operations';
import { toShopProducts } from '../products/shopProduct';
import type { GroupKind } from '../shared/GroupKind';
import type { ShopProduct } from '../shared/ShopProduct';
import type { ProductGroup } from '../storefront/storefrontCache';
import { useNewContents } from './useNewContents';

/** The cached collection or post. Undefined for one that doesn't exist yet, and until the storefront has loaded. */
export function useProductGroup(kind: GroupKind, id: string | undefined): ProductGroup | undefined {
  const collection = useFragment({
    fragment: CollectionFragmentDoc,
    fragmentName: 'Collection',
    from: kind === 'collection' && id ? `CommerceCollection:${id}` : null,
  });
  const post = useFragment({
    fragment: PostFragmentDoc,
    fragmentName: 'Post',
    from: kind === 'post' && id ? `CommerceStorefrontPost:${id}` : null,
  });
  const { complete, data } = kind === 'post' ? post : collection;
  return complete ? data : undefined;
}

/** The products of a collection or post, or those chosen for a new one, which is known by the key of its editor's route. */
export function useProductsInGroup(
  kind: GroupKind,
  id: string | undefined,
  editorKey: string | undefined,
): readonly ShopProduct[] {
  const stored = useProductGroup(kind, id)?.storeProducts;
  const chosen = useNewContents(editorKey).products;
  const existing = useMemo(() => stored && toShopProducts(stored), [stored]);
  return id ? (existing ?? []) : chosen;
}
