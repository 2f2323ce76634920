import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { GetCommerceStoreItemsForAccountDocument } from '@/api/generated/operations';
import { selectedAccountUuid } from '@/core/user/selectedAccount';

/**
 * A change makes Apollo compare what shows with what the service has confirmed, which it then reads for the first time.
 * With hundreds of items this takes several frames, so it happens before the first drop instead of in the middle of it.
 */
export function usePrepareFirstMove(isLoaded: boolean): void {
  const client = useApolloClient();
  useEffect(() => {
    const accountUuid = selectedAccountUuid();
    if (isLoaded) client.readQuery({ query: GetCommerceStoreItemsForAccountDocument, variables: { accountUuid } });
  }, [isLoaded, client]);
}
