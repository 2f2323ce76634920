import { ApolloClient } from '@apollo/client';
import { ApolloProvider as ClientProvider } from '@apollo/client/react';
import type { PropsWithChildren } from 'react';
import { cache } from '@/api/cache';
import { accountChanged, sessionEnded } from '@/core/session/events';
import { DefaultApolloLink } from './chain';

export const ApolloClientInstance = new ApolloClient({
  cache,
  link: DefaultApolloLink,
  enhancedClientAwareness: { transport: false },
  defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
});

sessionEnded.register(async () => {
  await ApolloClientInstance.clearStore();
});

/**
 * The same queries return other data for another account, and mounted ones refetch what the cache has lost. Apollo's own
 * `resetStore` would also make queries fail that are loading in that moment.
 */
accountChanged.register(() => cache.reset());

export const ApolloProvider = ({ children }: PropsWithChildren) => (
  <ClientProvider client={ApolloClientInstance}>{children}</ClientProvider>
);
