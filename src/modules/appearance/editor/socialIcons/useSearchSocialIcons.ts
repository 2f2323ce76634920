import { useFuzzySearch } from '@/modules/common';
import { useSocialIcons } from './useSocialIcons';

const options = { keys: ['name'], threshold: 0.2 };

/** Searches the platforms by name. */
export function useSearchSocialIcons() {
  const { platforms, ...icons } = useSocialIcons();
  return { ...icons, ...useFuzzySearch(platforms, options) };
}
