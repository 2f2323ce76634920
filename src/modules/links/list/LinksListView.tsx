import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { closeOpenRow } from '@/modules/common';
import { readListStatus } from '../shared/cache/linkCache';
import { ArchiveLinkView } from './ArchiveLinkView';
import { DefaultLinksListView } from './DefaultLinksListView';

/** The links tab: the links of the page, or the archive in their place. */
export default function LinksListView() {
  const { cache } = useApolloClient();
  const [isArchiveShown, setIsArchiveShown] = useState(false);
  // The tabs can be made anew while the archive shows, and the cache outlives them.
  const [wasArchiveShown, setWasArchiveShown] = useState(() => readListStatus(cache) === LinkStatus.Archived);

  const showArchive = useCallback(() => {
    closeOpenRow();
    setIsArchiveShown(true);
    setWasArchiveShown(true);
  }, []);

  if (isArchiveShown) return <ArchiveLinkView onBackPress={() => setIsArchiveShown(false)} />;
  return <DefaultLinksListView shouldRefetch={wasArchiveShown} onArchiveButtonPress={showArchive} />;
}
