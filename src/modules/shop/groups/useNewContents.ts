import { useMemo, useState } from 'react';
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
  // A list that was requested before a product was created lacks it too.
  const [known, setKnown] = useState<ReadonlySet<string>>(new Set());
  if (own?.some(({ id }) => !known.has(id))) setKnown(new Set([...known, ...own.map(({ id }) => id)]));

  return useMemo(() => {
    const isDeleted = (id: string) => own && known.has(id) && !own.some((product) => product.id === id);
    return { ...group, products: group.products.filter(({ accountProductId }) => !isDeleted(accountProductId)) };
  }, [group, own, known]);
}
