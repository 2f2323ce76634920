import { GetUserDocument } from '@/api/generated/operations';
import type { User } from '@/core/user/User';
import { platform } from '@/platform/device';
import { ApolloClientInstance } from '../graphql/ApolloClient';

/**
 * Loads the user into the cache before anything renders; `useUserState` joins the request or finds its result.
 * Resolves to null after a failure.
 */
export const prefetchUser = (): Promise<User | null> =>
  ApolloClientInstance.query({ query: GetUserDocument, variables: { platform } }).then(
    ({ data }) => data?.currentUser ?? null,
    () => null,
  );
