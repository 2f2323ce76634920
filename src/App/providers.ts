import type { ComponentType, PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { LocaleProvider } from '../core/locale';
import { LoggingProvider } from '../core/monitoring/Logger';
import { I18nProvider } from '../i18n/I18nProvider';
import { ApolloProvider } from '../services/graphql/ApolloClient';

/** Outermost first. Each may use only those before it. */
export const providers: ComponentType<PropsWithChildren>[] = [
  SafeAreaProvider,
  ApolloProvider,
  LocaleProvider,
  I18nProvider,
  LoggingProvider,
];
