import { GetUserDocument } from '@/api/generated/operations';
import type { User } from '@/core/user/User';
import { platform } from '@/platform/device';
import { ApolloClientInstance } from '../graphql/ApolloClient';

/** Loads the user into the cache before anything renders. `useUserState` joins the request, or finds its result. */
export async function prefetchUser(): Promise<User | undefined> {
  const { data } = await ApolloClientInstance.query({ query: GetUserDocument, variables: { platform } });
  return data?.currentUser ?? undefined;
}
