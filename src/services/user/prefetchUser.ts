import type { User } from '@/core/user/User';
import { ApolloClientInstance } from '../graphql/ApolloClient';
import { userRequest } from './refetchUser';

/**
 * Loads the user into the cache before anything renders; `useUserState` joins the request or finds its result.
 * Resolves to null after a failure.
 */
export const prefetchUser = (): Promise<User | null> =>
  ApolloClientInstance.query(userRequest).then(
    ({ data }) => data?.currentUser ?? null,
    () => null,
  );
