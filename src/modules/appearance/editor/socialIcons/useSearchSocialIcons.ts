import Fuse from 'fuse.js/basic';
import { useMemo, useState } from 'react';
import { useSocialIcons } from './useSocialIcons';

/** Searches the platforms by name, and tolerates a typing error. */
export function useSearchSocialIcons() {
  const { platforms, ...icons } = useSocialIcons();
  const [searchTerm, setSearchTerm] = useState('');
  const index = useMemo(
    () => new Fuse(platforms, { keys: ['name'], ignoreLocation: true, threshold: 0.2 }),
    [platforms],
  );
  const searchResults = useMemo(
    () => (searchTerm === '' ? platforms : index.search(searchTerm).map(({ item }) => item)),
    [platforms, index, searchTerm],
  );
  return { ...icons, searchTerm, setSearchTerm, searchResults };
}
