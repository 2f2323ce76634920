import Fuse from 'fuse.js';
import { useMemo, useState } from 'react';
import { useSocialIcons } from './useSocialIcons';

const options = { keys: ['name'], threshold: 0.2, ignoreLocation: true };

/** Searches the platforms by name, and forgives a typing error. */
export function useSearchSocialIcons() {
  const { platforms, ...icons } = useSocialIcons();
  const [searchTerm, setSearchTerm] = useState('');
  const index = useMemo(() => new Fuse(platforms, options), [platforms]);
  // Keyboards put a space after a suggested word.
  const term = searchTerm.trim();
  const searchResults = useMemo(
    () => (term === '' ? platforms : index.search(term).map(({ item }) => item)),
    [platforms, index, term],
  );
  return { ...icons, searchTerm, setSearchTerm, searchResults };
}
