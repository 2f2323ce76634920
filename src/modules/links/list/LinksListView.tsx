import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import { closeOpenRow } from '@/modules/common';
import { isArchiveCachedOrLoading } from '../shared/loading/loadLinks';
import { ArchiveLinkView } from './ArchiveLinkView';
import { DefaultLinksListView } from './DefaultLinksListView';

/** The Links tab. It switches between the active links and the archive. */
export default function LinksListView() {
  const { cache } = useApolloClient();
  const [isArchiveShown, setIsArchiveShown] = useState(false);
  // A change of tab layout remounts this component, possibly with the archive still cached or loading.
  const [wasArchiveShown, setWasArchiveShown] = useState(() => isArchiveCachedOrLoading(cache));

  const showArchive = useCallback(() => {
    closeOpenRow();
    setIsArchiveShown(true);
    setWasArchiveShown(true);
  }, []);

  if (isArchiveShown) return <ArchiveLinkView onBackPress={() => setIsArchiveShown(false)} />;
  return <DefaultLinksListView shouldRefetch={wasArchiveShown} onArchiveButtonPress={showArchive} />;
}
