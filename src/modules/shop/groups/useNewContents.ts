import { useMemo } from 'react';
import { useGetCommerceStoreProductsForAccountQuery } from '@/api/generated/operations';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import type { NewGroup } from '../shared/NewGroup';
import { useNewGroup } from '../stores/NewGroupStore';

/**
 * What a collection or post contains that doesn't exist yet, without the products that have been deleted since they were
 * chosen, here or on the web: the service would refuse it.
 */
export function useNewContents(editorKey: string | undefined, initial?: NewGroup): NewGroup {
  const group = useNewGroup(editorKey, initial);
  const { accountUuid } = useSelectedAccount();
  const { data } = useGetCommerceStoreProductsForAccountQuery({
    variables: { accountUuid },
    skip: !accountUuid || group.products.length === 0,
  });
  const own = data?.getCommerceStoreProductsForAccount?.storeProducts;
  return useMemo(() => {
    if (!own) return group;
    const ids = new Set(own.map(({ id }) => id));
    return { ...group, products: group.products.filter(({ accountProductId }) => ids.has(accountProductId)) };
  }, [group, own]);
}
