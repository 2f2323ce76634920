import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import { closeOpenRow } from '@/modules/common';
import { isArchiveCachedOrLoading } from '../shared/loading/loadLinks';
import { ArchiveLinkView } from './ArchiveLinkView';
import { DefaultLinksListView } from './DefaultLinksListView';

/** The links tab: the links of the page, or the archive in their place. */
export default function LinksListView() {
  const { cache } = useApolloClient();
  const [isArchiveShown, setIsArchiveShown] = useState(false);
  // A change of tab layout remounts this while the archive shows or loads, and the cache outlives that.
  const [wasArchiveShown, setWasArchiveShown] = useState(() => isArchiveCachedOrLoading(cache));

  const showArchive = useCallback(() => {
    closeOpenRow();
    setIsArchiveShown(true);
    setWasArchiveShown(true);
  }, []);

  if (isArchiveShown) return <ArchiveLinkView onBackPress={() => setIsArchiveShown(false)} />;
  return <DefaultLinksListView shouldRefetch={wasArchiveShown} onArchiveButtonPress={showArchive} />;
}
