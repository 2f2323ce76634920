import { useLanguageStore } from './language';
import type { Lookup } from './translate';

/** The texts of the language in use: `const { t } = useTranslation()`. */
export function useTranslation(): Lookup {
  return useLanguageStore((state) => state.lookup);
}
