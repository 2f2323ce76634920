import { DeleteLinkDocument } from '@/api/generated/operations';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';

/** Deletes a link past the app's cache. */
export const deleteOnWeb = (id: number) =>
  ApolloClientInstance.mutate({ mutation: DeleteLinkDocument, variables: { id, input: {} }, fetchPolicy: 'no-cache' });
