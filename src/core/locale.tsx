/*
 * Keeps the app's language in React state and shares it, with its setter, through a context.
 */
import { createContext, useContext, useMemo, useState, type PropsWithChildren } from 'react';
import { deviceLocale } from '@/platform/locale';

export type LocaleContextValue = {
  /** The app's current language tag, which can differ from the device's. */
  locale: string;
  setLocale: (locale: string) => void;
};

/**
 * Undefined marks a missing provider, which `useLocale` turns into an error.
 */
const LocaleContext = createContext<LocaleContextValue | undefined>(undefined);

export function LocaleProvider({ children }: PropsWithChildren) {
  const [locale, setLocale] = useState(deviceLocale);
  // Memoised so that consumers don't re-render whenever the provider does.
  const value = useMemo(() => ({ locale, setLocale }), [locale]);
  return <LocaleContext value={value}>{children}</LocaleContext>;
}

export function useLocale(): LocaleContextValue {
  const value = useContext(LocaleContext);
  if (!value) throw new Error('useLocale must be used within a LocaleProvider');
  return value;
}
