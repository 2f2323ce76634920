import type { ComponentType, PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { FlagsProvider, UserFlagsProvider } from '@/core/flags/FlagProviders';
import { LocaleProvider } from '@/core/locale';
import { LoggingProvider } from '@/core/monitoring/Logger';
import { I18nProvider } from '@/i18n/I18nProvider';
import { DialogProvider, PictureCropperProvider, ToastProvider } from '@/modules/common';
import { KeyboardProvider } from '@/platform/keyboard';
import { ApolloProvider } from '@/services/graphql/ApolloClient';
import { OnboardingContextProvider } from '@/services/user/OnboardingContext';
import { UserContextProvider } from '@/services/user/UserContext';
import { LoadingOverlayProvider } from './LoadingOverlayProvider';

/** Outermost first. Each may use only those before it. */
export const providers: ComponentType<PropsWithChildren>[] = [
  SafeAreaProvider,
  KeyboardProvider,
  ApolloProvider,
  LocaleProvider,
  UserFlagsProvider,
  UserContextProvider,
  FlagsProvider,
  I18nProvider,
  OnboardingContextProvider,
  ToastProvider,
  LoadingOverlayProvider,
  LoggingProvider,
  DialogProvider,
  PictureCropperProvider,
];
