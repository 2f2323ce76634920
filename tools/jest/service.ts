import { GetUserDocument } from '@/api/generated/operations';
import type { User } from '@/core/user/User';
import { AuthTokenStore } from '@/services/authentication/AuthTokenStore';
import { ApolloClientInstance } from '@/services/graphql/ApolloClient';
import { createService, type Service } from '../../service/service';

/** Starts the local service in the test's process and routes the global `fetch` to it. */
export function startService(): Service {
  const service = createService();
  globalThis.fetch = (input, init) => {
    const request = new Request(input, init);
    return Promise.race([service.fetch(request), abortOf(request.signal)]);
  };
  return service;
}

const abortOf = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)));

/** Signs a creator in without the log-in page. */
export async function signIn({ controls }: Service, user = 'maya@example.com'): Promise<void> {
  const { accessToken, refreshToken } = controls.signIn({ user });
  await AuthTokenStore.setTokens({ accessToken, refreshToken: refreshToken ?? '' });
}

/** Signs a creator in and returns the record that the app would keep in its user store. */
export async function signedInUser(service: Service, email?: string): Promise<User> {
  await signIn(service, email);
  const { data } = await ApolloClientInstance.query({ query: GetUserDocument, variables: { platform: 'ios' } });
  if (!data?.currentUser) throw new Error('Nobody is signed in');
  return data.currentUser;
}
