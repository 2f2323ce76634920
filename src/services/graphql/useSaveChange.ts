import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { saveChange, type Change } from './saveChange';

/** `saveChange` for components. What it starts goes on when the component has left the screen. */
export function useSaveChange() {
  const client = useApolloClient();
  return useCallback(<Data, Variables>(change: Change<Data, Variables>) => saveChange(client, change), [client]);
}
