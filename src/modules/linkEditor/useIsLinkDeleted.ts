import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { isListed, readLink } from '@/modules/links/shared/cache/linkCache';
import { watchAccount } from '@/services/graphql/watchAccount';

/** Returns a function that says whether the link is deleted or about to be. For the `isObsolete` of its forms. */
export function useIsLinkDeleted(id: number): () => boolean {
  const { cache } = useApolloClient();
  const [isAccountLeft] = useState(watchAccount);
  return () => {
    // The cache is empty then, but the link still exists.
    if (isAccountLeft()) return false;
    const link = readLink(cache, id, { optimistic: true });
    const isLeavingList = isListed(cache, id) && !isListed(cache, id, { optimistic: true });
    return !link || (isLeavingList && link.status !== LinkStatus.Archived);
  };
}
