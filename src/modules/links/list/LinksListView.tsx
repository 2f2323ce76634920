import { useState } from 'react';
import { ArchiveLinkView } from './ArchiveLinkView';
import { DefaultLinksListView } from './DefaultLinksListView';

/** The links tab: the links of the page, or the archive in their place. */
export default function LinksListView() {
  const [isArchiveShown, setIsArchiveShown] = useState(false);
  const [wasArchiveShown, setWasArchiveShown] = useState(false);

  function showArchive() {
    setIsArchiveShown(true);
    setWasArchiveShown(true);
  }

  if (isArchiveShown) return <ArchiveLinkView onBackPress={() => setIsArchiveShown(false)} />;
  return <DefaultLinksListView shouldRefetch={wasArchiveShown} onArchiveButtonPress={showArchive} />;
}
