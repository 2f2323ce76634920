import type { ApolloCache } from '@apollo/client';
import { GetSocialIntegrationsDocument } from '@/api/generated/operations';
import { createQueue } from '@/services/graphql/queue';
import { refetchQuery } from '@/services/graphql/refetch';

/** `limit` is that of each account's posts. */
export const socialIntegrationVariables = { limit: 24 };

/** Orders the reads and writes of connected accounts, so that no late response brings a deleted one back. */
export const socialIntegrationQueue = createQueue({
  refetch: refetchQuery({
    query: GetSocialIntegrationsDocument,
    variables: socialIntegrationVariables,
    // An expired connection can fail to list its posts.
    errorPolicy: 'all',
  }),
});

/** The selected account with its connected accounts, if they have loaded. */
export const cachedAccount = (cache: ApolloCache) =>
  cache.readQuery({ query: GetSocialIntegrationsDocument, variables: socialIntegrationVariables })?.currentUser
    ?.selectedAccount;
