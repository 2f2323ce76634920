import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef } from 'react';
import { defaultErrorHandler } from '../http/errorToasts';
import type { Queue } from './queue';

/** Reads a queue's records again when a screen opens that finds them cached: they can have changed on the web since. */
export function useRefreshOnOpen(queue: Queue, isLoaded: boolean): void {
  const client = useApolloClient();
  const isCached = useRef(isLoaded);
  useEffect(() => {
    if (isCached.current) queue.refresh(client).catch(defaultErrorHandler);
  }, [client, queue]);
}
