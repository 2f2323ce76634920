import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { GetCommerceCommissionsByAccountUuidDocument, GetCommerceWalletDocument } from '@/api/generated/operations';

const include = [GetCommerceWalletDocument, GetCommerceCommissionsByAccountUuidDocument];

/** Reads the earnings that are on screen again. The components that show them also show a failure. */
export function useRefetchEarnings(): () => Promise<unknown> {
  const client = useApolloClient();
  return useCallback(() => client.refetchQueries({ include }).catch(() => undefined), [client]);
}
