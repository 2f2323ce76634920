/*
 * Keeps a search term, matches it loosely against the platforms' names and passes on the other
 * results of useSocialIcons as they are.
 */
import { useState } from 'react';
import { useFuzzySearch } from '@/modules/common';
import { useSocialIcons } from './useSocialIcons';

/**
 * Outside the hook, so that each render passes the same object.
 */
const options = { keys: ['name'], threshold: 0.2 };

/** Searches the platforms by name. */
export function useSearchSocialIcons() {
  const { platforms, ...icons } = useSocialIcons();
  const [searchTerm, setSearchTerm] = useState('');
  return { ...icons, searchTerm, setSearchTerm, searchResults: useFuzzySearch(platforms, searchTerm, options) };
}
