import { useLayoutEffect } from 'react';
import { LinkStatus } from '@/api/generated/enumerations';
import { PlainScreen, type ScreenProps } from '@/modules/common';
import { useLinkStore } from '@/modules/links/shared/store/LinkStore';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { RestoreArchivedLinkButton } from './buttons/RestoreArchivedLinkButton';

/** Holds the place of the editor. Its header is where an archived link is restored. */
export default function EditLinkDetailsView({ route, navigation }: ScreenProps<typeof RootRoutes.EditLinkDetails>) {
  const id = Number(route.params.id);
  const isArchived = useLinkStore((state) => state.getLink(id)?.status === LinkStatus.Archived);

  useLayoutEffect(() => {
    const restore = <RestoreArchivedLinkButton link={{ id }} onRestore={() => navigation.goBack()} />;
    navigation.setOptions({ headerRight: () => (isArchived ? restore : null) });
  }, [id, isArchived, navigation]);

  return <PlainScreen title="Global:link" />;
}
