import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { saveChange, type Change } from './saveChange';

/** `saveChange` for components. A change goes on after its component has unmounted. */
export function useSaveChange() {
  const client = useApolloClient();
  return useCallback(<Data, Variables>(change: Change<Data, Variables>) => saveChange(client, change), [client]);
}
