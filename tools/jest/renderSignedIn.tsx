import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { registerToastLayer, type ToastOptions } from '@/core/handles/toast';
import { LoggingProvider } from '@/core/monitoring/Logger';
import { UserStore } from '@/core/user/UserStore';
import { Authentication } from '@/services/authentication/Authentication';
import { ApolloProvider } from '@/services/graphql/ApolloClient';
import { UserContextProvider } from '@/services/user/UserContext';
import { signIn, startService } from './service';

/** The providers that a signed-in creator's screens need. */
export const SignedIn = ({ children }: PropsWithChildren) => (
  <LoggingProvider>
    <ApolloProvider>
      <UserContextProvider>{children}</UserContextProvider>
    </ApolloProvider>
  </LoggingProvider>
);

/** Signs a creator in against a fresh service, and records the toasts that are shown. */
export async function startSignedIn(user?: string) {
  const service = startService();
  await Authentication.logout();
  UserStore.setState({ user: null, isAccountAvailable: false });
  await signIn(service, user);
  const toasts: ToastOptions[] = [];
  registerToastLayer({ show: (toast) => toasts.push(toast), hide: () => undefined });
  return { service, toasts };
}

/** Renders a hook inside `SignedIn`, with a creator signed in. */
export async function renderSignedIn<Result>(hook: () => Result, user?: string) {
  const started = await startSignedIn(user);
  const { result } = await renderHook(hook, { wrapper: SignedIn });
  return { ...started, result };
}
