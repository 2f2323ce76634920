import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { onAppForegrounded } from '@/core/appState';
import type { Queue } from './queue';

/**
 * For the hook that reads a queue's records. Once `isLoaded`, they are read again in the background when the user returns to
 * the app, or opens the screen after that: they may have been changed on the web. Only changes that build on them wait for it.
 */
export function useRereadOnReturn(queue: Queue, isLoaded: boolean): void {
  const client = useApolloClient();
  useEffect(() => {
    if (!isLoaded) return;
    queue.reread(client);
    const subscription = onAppForegrounded(() => queue.reread(client));
    return () => subscription.remove();
  }, [client, isLoaded, queue]);
}
