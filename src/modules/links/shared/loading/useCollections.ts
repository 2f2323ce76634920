import { useMemo } from 'react';
import { collectionsIn } from '../cache/readCollections';
import { useActiveLinks } from './useActiveLinks';

/** Every active collection. The loaded ones are returned at once, and the others as the remaining pages arrive. */
export function useCollections() {
  const { links, ...loading } = useActiveLinks();
  return { ...loading, collections: useMemo(() => collectionsIn(links), [links]) };
}
