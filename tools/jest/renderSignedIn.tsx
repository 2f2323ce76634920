import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { registerToastLayer, type ToastOptions } from '../../src/core/handles/toast';
import { UserStore } from '../../src/core/user/UserStore';
import { Authentication } from '../../src/services/authentication/Authentication';
import { ApolloProvider } from '../../src/services/graphql/ApolloClient';
import { UserContextProvider } from '../../src/services/user/UserContext';
import { signIn, startService } from './service';

const Providers = ({ children }: PropsWithChildren) => (
  <ApolloProvider>
    <UserContextProvider>{children}</UserContextProvider>
  </ApolloProvider>
);

/** A hook as a signed-in creator's screen would use it, with a service of its own and the toasts that were shown. */
export async function renderSignedIn<Result>(hook: () => Result, user?: string) {
  const service = startService();
  await Authentication.logout();
  UserStore.setState({ user: null, isAccountAvailable: false });
  await signIn(service, user);
  const toasts: ToastOptions[] = [];
  registerToastLayer({ show: (toast) => toasts.push(toast), hide: () => undefined });
  const { result } = await renderHook(hook, { wrapper: Providers });
  return { service, toasts, result };
}
